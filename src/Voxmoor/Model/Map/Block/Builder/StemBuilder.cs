/*
 * Builds a stem in one of two ways. While the block's state is Straight, the base draws the usual
 * cross; otherwise a bent sheet is turned by the state and the cross is sunk by half a cell. The
 * biome's grass colour is applied first, so it tints both forms.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Stems of melons and pumpkins. A ripe one lies down towards its fruit.</summary>
public class StemBuilder(
    IMaterialResources materialResources, IMeshDataFactory meshDataFactory, IBiomeColorService biomeColorService)
    : CrossBuilder(materialResources, meshDataFactory), IStemBuilder
{
    private const int Straight = -1;

    private static readonly Vector3[] BentSheet = [new(0, 0, 0.5f), new(0, 1, 0.5f), new(1, 1, 0.5f), new(1, 0, 0.5f)];

    private static readonly Vector3[] LoweredSheets = [.. Sheets.Select(corner => corner with { Y = corner.Y - 0.5f })];

    /// <summary>
    /// One quarter turn per state: 0, −90, −180 and −270 degrees. A state other than these four and
    /// Straight would be out of range.
    /// </summary>
    private static readonly Matrix4x4[] TurnsByState = [.. Enumerable.Range(0, 4).Select(state => Turns.Yaw(-90 * state))];

    public override bool Build(BuildingData data)
    {
        data.MultiplyColor(biomeColorService.GetGrassColor(Map, data.WorldPos));
        var state = ((StemBlock)data.Block).GetState(data.WorldPos.X, data.WorldPos.Y, data.WorldPos.Z);
        if (state == Straight)
            return base.Build(data);
        if (!data.OnlyLight)
            AddQuad(data, BentSheet, TurnsByState[state], data.Block.GetFace(CubeFace.Top, CardinalDirections.North, 0));
        BuildFaceLight(data, CubeFace.Top);
        BuildCross(data, LoweredSheets);
        // The cross has its own light call with its own corner count, after the bent sheet's, in
        // the order in which the shapes are added.
        BuildFaceLight(data, CubeFace.Top, LoweredSheets.Length);
        return true;
    }
}
