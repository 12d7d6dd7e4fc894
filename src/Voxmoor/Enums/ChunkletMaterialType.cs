namespace Voxmoor.Enums;

/// <summary>The draw passes of a chunklet's mesh.</summary>
public enum ChunkletMaterialType
{
    None = 0,
    Opaque = 1,
    Transparent = 2,
    Translucent = 3,
    Water = 4,
    WaterFlow = 5,
    Lava = 6,
    LavaFlow = 7,
    Transparent2Side = 8,
    Fire = 9,
    Transparent1Side = 10,
}
