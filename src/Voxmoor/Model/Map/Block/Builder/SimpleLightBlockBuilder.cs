/*
 * Routes the soft-light step of the inherited build to BuildFaceLight, so faces that would get
 * soft light get plain face light instead.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Cubes without soft shadows.</summary>
public class SimpleLightBlockBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ISimpleLightBlockBuilder
{
    protected override void BuildFaceSoftLight(in BuildingData data, CubeFace face) => BuildFaceLight(data, face);
}
