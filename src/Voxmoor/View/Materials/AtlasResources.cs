using GameEngine.Resources;
using GameEngine.Ui;

namespace Voxmoor.View.Materials;

/// <summary>The interface's atlases, loaded when they are first needed.</summary>
public static class AtlasResources
{
    public static Atlas? AchievementAtlas => Load("Achievements/Achievements");

    public static Atlas? PlatformAtlas => Load("Platform/Platform");

    public static Atlas? SharedAtlas => Load("Shared/Shared");

    public static Atlas? SpinnerAtlas => Load("Spinner/Spinner");

    public static Atlas? SkinIcons => Load("SkinIcons/SkinIcons");

    // The library keeps what is loaded and loads anew what was destroyed.
    private static Atlas? Load(string path) => ResourceLibrary.Load<Atlas>("Atlases/" + path);
}
