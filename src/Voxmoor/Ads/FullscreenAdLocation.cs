namespace Voxmoor.Ads;

/// <summary>Where a full-screen advertisement may appear.</summary>
public enum FullscreenAdLocation
{
    None = 0,
    MainMenu = 1,
    Teleport = 2,
    Loading = 3,
}
