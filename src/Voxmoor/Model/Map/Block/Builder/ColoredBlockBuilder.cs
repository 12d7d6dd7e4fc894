/*
 * Tints cubes with a dye colour. The world path sets the colour on the building data just before a
 * face's light is built, and SimpleLight picks which of two base routines gets it. The item path
 * only narrows the metadata and leaves the rest to the base class.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.Model.Network.Protobuf.Exceptions;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Cubes and carpets in the colour of a dye.</summary>
public class ColoredBlockBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IColoredBlockBuilder
{
    private const byte ColorMask = 15;

    /// <summary>No soft shadows.</summary>
    protected virtual bool SimpleLight => false;

    public override IMeshData BuildSimple(Block block, byte metadata) => block is ColoredBlock
        ? base.BuildSimple(block, (byte)(metadata & ColorMask))
        : throw new IllegalActionException("don't use ColoredBlockBuilder for non-colored blocks");

    protected override void BuildFaceSoftLight(in BuildingData data, CubeFace face)
    {
        var colored = data;
        // Only the low four bits choose the colour, so metadata 27 gives index 11.
        colored.Color = (Color32)BlockColors.GetColor(data.Metadata & ColorMask);
        if (SimpleLight)
            BuildFaceLight(colored, face);
        else
            base.BuildFaceSoftLight(colored, face);
    }
}
