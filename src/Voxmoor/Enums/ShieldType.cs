namespace Voxmoor.Enums;

/// <summary>The looks of a shield.</summary>
public enum ShieldType
{
    Default = 0,
    Obsidian = 1,
    Mars = 2,
    DeepSea = 3,
    Imhotep = 4,
    Medieval = 5,
    Frost = 6,
    Egyptian = 7,
    Captain = 8,
}
