namespace Voxmoor.Enums;

/// <summary>What the direction arrow points to.</summary>
public enum DirectionArrowType
{
    FreeChunk = 0,
    SpawnZoneInSurvival = 1,
    SignPost = 2,
}
