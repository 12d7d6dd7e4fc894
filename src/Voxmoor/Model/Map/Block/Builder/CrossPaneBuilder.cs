/*
 * Builds panes from flat sheets whose extent depends on the joined sides. Build asks the block for
 * its neighbours once; then, for each visible slot, SetCorners fills one shared stack buffer and
 * AddSheet uses it before the next slot overwrites it. A pane with a single neighbour gets one
 * more sheet to close its free end. BuildSimple ignores neighbours and takes the fixed corners of
 * PaneInHand.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Thin sheets through the middle of the cell, towards everything that the pane joins.</summary>
public class CrossPaneBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ICrossPaneBuilder
{
    private const float HalfThickness = 0.0625f;
    /// <summary>
    /// Near and Far come to 0.4375 and 0.5625, which are the 7 and 9 sixteenths of PaneInHand.
    /// </summary>
    private const float Near = 0.5f - HalfThickness;
    private const float Far = 0.5f + HalfThickness;

    /// <summary>The heights of the edges, by slot; a hair apart where both arms cross.</summary>
    private static readonly float[] CapHeights = [0, 0, 0.999f, 0.998f, 0.001f, 0.002f];

    private static readonly Vector3[][] PaneInHand =
    [
        Quad(16, 0, 7, 16, 16, 7, 0, 16, 7, 0, 0, 7),
        Quad(0, 0, 9, 0, 16, 9, 16, 16, 9, 16, 0, 9),
        Quad(16, 0, 9, 16, 16, 9, 16, 16, 7, 16, 0, 7),
        Quad(0, 0, 7, 0, 16, 7, 0, 16, 9, 0, 0, 9),
        Quad(0, 16, 7, 16, 16, 7, 16, 16, 9, 0, 16, 9),
        Quad(0, 0, 9, 16, 0, 9, 16, 0, 7, 0, 0, 7),
    ];

    /// <summary>The mask counts sheets, not faces: two planes and their edges above and below, along x and along z.</summary>
    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var pane = (CrossPaneBlock)data.Block;
        var neighbors = pane.GetNeighbors(data.WorldPos);
        Span<Vector3> corners = stackalloc Vector3[4];
        for (var slot = 0; slot < FacesCount; slot++)
        {
            if (!data.IsVisible(slot))
                continue;
            SetCorners(slot, neighbors, corners);
            AddSheet(data, corners, pane.GetTexture((CubeFace)slot, neighbors), (CubeFace)slot);
        }

        if (neighbors.Count == 1)
        {
            SetEnd(neighbors, corners);
            AddSheet(data, corners, pane.SlimTexture, CubeFace.Front);
        }

        return true;
    }

    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        var data = StartSimple(block, metadata);
        for (var i = 0; i < FacesCount; i++)
            BuildFace(data, (CubeFace)i, PaneInHand[i]);
        return data.Mesh;
    }

    private static void SetCorners(int slot, CrossPaneNeighbors neighbors, Span<Vector3> corners)
    {
        // Even slots run along x and odd ones along z: 0 and 1 are the upright planes, 2 and 3 the
        // upper edges, 4 and 5 the lower ones.
        var isAlongX = (slot & 1) == 0;
        var (startsOutside, endsOutside, isCrossed) = isAlongX
            ? (neighbors.IsWest, neighbors.IsEast, neighbors.IsNorthOrSouth)
            : (neighbors.IsSouth, neighbors.IsNorth, neighbors.IsEastOrWest);
        var isPlane = slot < 2;
        // Joined to the west alone, the plane along x runs from 0 to 0.5625. Joined to west and
        // north, it stops at 0.5, where the plane along z begins. Edges don't stop there but go on
        // to Near or Far, which fills the corner and makes them overlap.
        var from = startsOutside ? 0 : isPlane && isCrossed ? 0.5f : Near;
        var to = endsOutside ? 1 : isPlane && isCrossed ? 0.5f : Far;
        if (isPlane)
        {
            (corners[0], corners[1], corners[2], corners[3]) =
                (At(from, 0, 0.5f), At(from, 1, 0.5f), At(to, 1, 0.5f), At(to, 0, 0.5f));
        }
        else
        {
            var y = CapHeights[slot];
            (corners[0], corners[1], corners[2], corners[3]) = (At(from, y, Near), At(to, y, Near), At(to, y, Far), At(from, y, Far));
        }

        Vector3 At(float along, float y, float across) =>
            isAlongX ? new Vector3(along, y, across) : new Vector3(across, y, along);
    }

    /// <summary>The free end of a single arm.</summary>
    private static void SetEnd(CrossPaneNeighbors neighbors, Span<Vector3> corners)
    {
        // Joined to the east alone, the sheet stands at x = 0.4375 and spans z from 0.4375 to
        // 0.5625. This holds for exactly one neighbour, which Build checks first.
        var (x0, x1) = neighbors.IsEast ? (Near, Near) : neighbors.IsWest ? (Far, Far) : (Near, Far);
        var (z0, z1) = neighbors.IsNorth ? (Near, Near) : neighbors.IsSouth ? (Far, Far) : (Near, Far);
        (corners[0], corners[1], corners[2], corners[3]) =
            (new(x0, 0.001f, z0), new(x0, 0.998f, z0), new(x1, 0.998f, z1), new(x1, 0.001f, z1));
    }

    private void AddSheet(in BuildingData data, ReadOnlySpan<Vector3> corners, Rect picture, CubeFace light)
    {
        AddQuad(
            data, MaterialResources.GetChunkletMaterial(ChunkletMaterialType.Transparent2Side), corners, data.LocalPos,
            picture);
        BuildFaceLight(data, light);
    }
}
