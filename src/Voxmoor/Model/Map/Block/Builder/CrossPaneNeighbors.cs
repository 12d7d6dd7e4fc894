namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>The sides on which a pane joins something.</summary>
public readonly record struct CrossPaneNeighbors(bool IsNorth, bool IsSouth, bool IsWest, bool IsEast)
{
    public byte Count => (byte)((IsNorth ? 1 : 0) + (IsSouth ? 1 : 0) + (IsWest ? 1 : 0) + (IsEast ? 1 : 0));

    public bool IsNorthOrSouth => IsNorth || IsSouth;

    public bool IsEastOrWest => IsEast || IsWest;
}
