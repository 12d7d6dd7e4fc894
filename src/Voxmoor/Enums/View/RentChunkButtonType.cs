namespace Voxmoor.Enums.View;

/// <summary>The entries of the chunk-renting drop-down.</summary>
public enum RentChunkButtonType
{
    HighlightMyChunks = 0,
    HideHighlightingMyChunks = 1,
    RentChunk = 2,
    ChunkList = 3,
    AutohideMyChunks = 4,
}
