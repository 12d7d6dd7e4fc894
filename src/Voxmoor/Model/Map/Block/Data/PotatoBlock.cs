/*
 * Only supplies values; all the behaviour comes from CropsBlock.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class PotatoBlock(short id) : CropsBlock(id, "potatoes_", 0.22f, 0.38f, 0.55f, 0.95f);
