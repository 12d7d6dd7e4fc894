/*
 * Carries a block through the map: it starts as block 0, and Initialize unpacks the real block and
 * its metadata from one number.
 */
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Protobuf.Elements;

namespace Voxmoor.Model.Entity;

public class FallingBlockEntity(IMap map) : MapEntity(map), IFallingBlockEntity
{
    public Map.Block.Block Block { get; private set; } = map.GetBlock(0);
    public byte Metadata { get; private set; }

    public void Initialize(int blockTdl)
    {
        Block = Map.GetBlock(TDLBlockParser.ExtractType(blockTdl));
        Metadata = TDLBlockParser.ExtractData(blockTdl);
    }
}
