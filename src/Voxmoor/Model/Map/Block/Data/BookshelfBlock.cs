/*
 * A plain wooden block that takes all its behaviour from Block.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class BookshelfBlock(short id) : Block(id, BlockMaterial.Wood);
