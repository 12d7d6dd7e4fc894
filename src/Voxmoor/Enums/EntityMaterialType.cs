namespace Voxmoor.Enums;

/// <summary>The material families of entities.</summary>
public enum EntityMaterialType
{
    Empty = 0,
    Opaque = 1,
    Transparent = 2,
    Transparent2Side = 3,
    Translucent = 4,
    Translucent2Side = 5,
    TranslucentZPrePass = 6,
    Outline = 7,
    OutlineTransparent = 8,
}
