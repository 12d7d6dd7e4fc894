namespace Voxmoor.Enums;

/// <summary>How dangerous it is to stand on a chunk.</summary>
public enum ChunkDangerType
{
    Safe = 0,
    Warn = 1,
    Dangerous = 2,
}
