using System.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Platform;
using Voxmoor.Config;

namespace Voxmoor.Tools;

/// <summary>Plain web requests, one for each call. Results come on the thread that asked, when that is the main thread.</summary>
public class Downloader : IDownloader
{
    private const int MaxDocumentBytes = 4 << 20;
    private const int MaxImageBytes = 16 << 20;

    private static readonly TimeSpan DocumentTimeout = TimeSpan.FromSeconds(5);
    private static readonly TimeSpan ImageTimeout = TimeSpan.FromSeconds(15);

    public event Action<string>? ConfigurationDownloaded;

    /// <summary>The picture, or null after a failure, and what the caller gave along.</summary>
    public event Action<Texture2D?, object?>? ImageDownloaded;

    private static string GoogleUrl => DeploymentSettings.ProbePage;

    public async void DownloadConfiguration(string uri)
    {
        var text = "";
        try
        {
            if (uri.Length > 0)
                text = System.Text.Encoding.UTF8.GetString(await Web.GetAsync(uri, DocumentTimeout, MaxDocumentBytes)).TrimStart('\uFEFF');
        }
        catch (Exception e)
        {
            Log.Warn($"Downloading configuration {uri} ERROR: {e.Message}");
        }
        ConfigurationDownloaded?.Invoke(text);
    }

    public async void DownloadImage(string uri, object? meta)
    {
        Texture2D? image = null;
        try
        {
            image = Texture2D.FromPng(await Web.GetAsync(uri, ImageTimeout, MaxImageBytes));
        }
        catch (Exception e)
        {
            Log.Warn($"Downloading image {uri} ERROR: {e.Message}");
        }
        ImageDownloaded?.Invoke(image, meta);
    }

    /// <summary>Waits for a picture: not for the main thread. Failures are thrown.</summary>
    public static Texture2D? WaitForImage(string uri) =>
        Texture2D.FromPng(Web.GetAsync(uri, ImageTimeout, MaxImageBytes).GetAwaiter().GetResult(), mipMaps: true);

    /// <summary>Notes in the log whether the internet can be reached at all.</summary>
    public static async void PingGoogle()
    {
        if (GoogleUrl.Length == 0)
            return;
        var watch = Stopwatch.StartNew();
        try
        {
            await Web.GetAsync(GoogleUrl, DocumentTimeout, MaxDocumentBytes);
            Loggers.Tools.Info(() => $"Download {GoogleUrl} by {watch.ElapsedMilliseconds} ms");
        }
        catch (Exception e)
        {
            Loggers.Tools.Info(() => $"Download {GoogleUrl} ERROR: {e.Message}");
        }
    }
}
