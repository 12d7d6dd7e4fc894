namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A plain cube that holds something, but opens no window.</summary>
public class ContainerBlock(short id, BlockMaterial material) : Block(id, material);
