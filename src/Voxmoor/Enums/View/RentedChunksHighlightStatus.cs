namespace Voxmoor.Enums.View;

/// <summary>Whether the player's chunks are marked in the world.</summary>
public enum RentedChunksHighlightStatus
{
    HighlightHide = 0,
    HighlightShow = 1,
}
