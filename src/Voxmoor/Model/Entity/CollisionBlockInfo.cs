namespace Voxmoor.Model.Entity;

/// <summary>A cell that isn't empty and that a body reaches into.</summary>
public record struct CollisionBlockInfo(Vector3i BlockPosition, short BlockId, byte Metadata, BlockMaterial Material)
{
    /// <summary>The body overlaps what can be pointed at.</summary>
    public bool SelectedBBHit { get; set; }

    /// <summary>The body overlaps what should have stopped it.</summary>
    public bool CollisionBBHit { get; set; }
}
