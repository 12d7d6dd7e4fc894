namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A cage: what lies behind it is seen.</summary>
public class MobSpawnerBlock : Block
{
    public MobSpawnerBlock(short id, BlockMaterial material) : base(id, material) => IsTransparent = true;

    public override bool IsFullyOpaque => false;
}
