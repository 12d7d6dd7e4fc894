namespace Voxmoor.Service.Configuration;

using GameConfiguration = Model.View.GameConfiguration.GameConfiguration;

/// <summary>Turns texts into configurations and keeps the last good one on the disk.</summary>
public interface IGameConfigurationProcessor
{
    void DeleteCachedConfiguration();

    /// <summary>Never fails: falls back to the cached copy, then to the one that came with the game.</summary>
    GameConfiguration Deserialize(string rawXML);

    void SaveDownloadedToCachedConfigurationFile(string rawConfigurationText);

    /// <summary>Whether the text is the one that was cached last.</summary>
    bool IsValidConfig(string text);
}
