namespace Voxmoor.Enums;

/// <summary>The kinds of advertisement that a network shows.</summary>
[Flags]
public enum AdsType
{
    Banner = 1,
    Fullscreen = 2,
    Rewarded = 4,
}
