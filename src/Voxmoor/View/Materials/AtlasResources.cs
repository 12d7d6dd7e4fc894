using GameEngine.Resources;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates;

namespace Voxmoor.View.Materials;

/// <summary>The interface's atlases, loaded when they are first needed.</summary>
public static class AtlasResources
{
    public static Atlas? AchievementAtlas => Load("Achievements/Achievements");

    // These three are drawn by the program itself, unless someone puts files in their place.

    public static Atlas PlatformAtlas => Load("Platform/Platform") ?? ThemeArt.Atlas;

    public static Atlas SharedAtlas => Load("Shared/Shared") ?? ThemeArt.Atlas;

    public static Atlas SpinnerAtlas => SpinnerArt.Atlas;

    /// <summary>The landscapes on which rooms are built, by their ids.</summary>
    public static Atlas? TemplateAtlas => Load("Templates/Templates");

    public static Atlas? SkinIcons => Load("SkinIcons/SkinIcons");

    // The library keeps what is loaded and loads anew what was destroyed.
    private static Atlas? Load(string path) => ResourceLibrary.Load<Atlas>("Atlases/" + path);
}
