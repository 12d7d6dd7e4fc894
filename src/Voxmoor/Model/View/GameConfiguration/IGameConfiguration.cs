using Voxmoor.Enums.View.GameConfiguration;

namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>The game configuration as most of the client sees it.</summary>
public interface IGameConfiguration
{
    /// <summary>The season whose decorations and texture pack are shown.</summary>
    string? SeasonalResourcesName { get; }

    Color32 AdBackgroundColor { get; }
    GlobalGameType AvailableModes { get; }
    GameConfigurationOrigin GameConfigurationOrigin { get; }
    List<GameConfigurationMode> Modes { get; }
    List<GameConfigurationServer> Servers { get; }
    bool SkipMainMenu { get; set; }
    bool TvBlockDialogEnabled { get; }
    bool LogMeshErrors { get; }
    GlobalSettings GlobalSettings { get; }
    BundleSettings BundleSettings { get; }
    ProfilerConfig ProfilerConfiguration { get; set; }
    bool HasMode(GlobalGameType mode);

    /// <summary>Whether the configuration holds all kinds of at least one of the entries.</summary>
    bool HasType(params GameConfigurationType[] type);
}
