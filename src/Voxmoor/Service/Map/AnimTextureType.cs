namespace Voxmoor.Service.Map;

/// <summary>What moves. The pictures of each lie in a folder of its name.</summary>
public enum AnimTextureType
{
    Water = 0,
    WaterFlow = 1,
    Lava = 2,
    LavaFlow = 3,
    Fire = 4,
}
