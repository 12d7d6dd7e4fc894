namespace Voxmoor.Tools;

/// <summary>Downloads outside the game's own connection. Each consumer has its own.</summary>
public interface IDownloader
{
    /// <summary>The text of the document; empty after any failure. Comes exactly once for each download.</summary>
    event Action<string>? ConfigurationDownloaded;

    void DownloadConfiguration(string uri);
}
