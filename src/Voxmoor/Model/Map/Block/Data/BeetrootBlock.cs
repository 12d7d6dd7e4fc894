namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Grows in four steps, not in eight.</summary>
public class BeetrootBlock(short id) : CropsBlock(id, "beetroot_", 0.22f, 0.38f, 0.55f, 0.78f)
{
    public override int GetStateIndex(byte metaData) => Math.Min((int)metaData, 3);
}
