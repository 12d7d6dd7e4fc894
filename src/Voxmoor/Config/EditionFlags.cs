namespace Voxmoor.Config;

/// <summary>Each is switched on by the build property of its name.</summary>
[Flags]
public enum EditionFlags
{
    None = 0,
    CreativeOnly = 1,
    SurvivalOnly = 2,
    AlternativeDesign = 4,
    Premium = 8,
}
