namespace Voxmoor.Enums;

/// <summary>In which shape chunks around the player are requested.</summary>
public enum RequestChunksAlgorithm
{
    Simple = 0,
    Extended = 1,
}
