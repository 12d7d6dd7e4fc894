namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Players neither see nor touch it.</summary>
public class CommandBlock : Block
{
    public CommandBlock(short id) : base(id, BlockMaterial.Air) => IsCube = false;
}
