namespace Voxmoor.Model.Options;

/// <summary>The drawing styles of player skins.</summary>
public enum SkinsStyle
{
    Standard = 0,
    Classic = 1,
}
