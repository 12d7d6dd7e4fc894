/*
 * Takes its whole build from ColoredBlockBuilder and only switches that builder's SimpleLight on.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

public class StainedGlassBlockBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : ColoredBlockBuilder(materialResources, meshDataFactory), IStainedGlassBlockBuilder
{
    protected override bool SimpleLight => true;
}
