using Voxmoor.Model.Particles;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Starts to glow when it is touched; the server lets it go out again.</summary>
public class RedstoneOreBlock(short id, bool glowing) : Block(id, BlockMaterial.Stone)
{
    /// <summary>Wider than the cell, so that a body beside it touches it.</summary>
    private static readonly Vector3 TouchSize = new(1.005f, 1.005f, 1.005f);

    public override bool IsInteractive => true;

    public override ParticleProperty GetParticleProperty(Vector3i pos) => glowing
        ? new ParticleProperty { Type = ParticleType.LitRedstoneOre, Position = (Vector3)pos }
        : ParticleProperty.Empty;

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [Bounds.FromCenterSize((Vector3)position + HalfOne, TouchSize)];

    public override bool OnPlayerCollidedWithBlock(Vector3i position, BlockData blockData) => !glowing;
}
