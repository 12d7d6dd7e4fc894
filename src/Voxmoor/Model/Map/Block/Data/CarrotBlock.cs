/*
 * Carrots are crops with four growth stages, 0.22 to 0.78 high.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class CarrotBlock(short id) : CropsBlock(id, "carrots_", 0.22f, 0.38f, 0.55f, 0.78f);
