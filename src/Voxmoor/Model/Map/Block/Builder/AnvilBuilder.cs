/*
 * Builds an anvil from four stacked boxes, numbered from 1 because the kind tells their pictures
 * apart by that number. Build adds the quads that can be seen and a flat light for each, while
 * BuildSimple adds all of them without light. Both go through BuildFace, which turns the box by
 * the metadata.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Four boxes on top of each other, from the foot to the face.</summary>
public class AnvilBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IAnvilBuilder
{
    private const int Face = 4;

    /// <summary>Without the faces that lie between them.</summary>
    private static readonly Vector3[][][] Parts =
        [Box(2, 0, 2, 14, 4, 14), Box(3, 4, 4, 13, 5, 12)[..5], Box(4, 5, 6, 12, 10, 10)[..4], Box(0, 10, 3, 16, 16, 13)];

    /// <summary>
    /// Picked by the low two bits of the metadata: 2 leaves the boxes as they are, 0 turns them
    /// halfway round.
    /// </summary>
    private static readonly Matrix4x4[] TurnsByDirection = [Turns.Yaw(180), Turns.Yaw(90), Matrix4x4.Identity, Turns.Yaw(-90)];

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        for (var number = 1; number <= Parts.Length; number++)
        {
            // Shortened boxes have 5 or 4 faces; as the bottom is last and the top before it, the
            // index still matches the CubeFace.
            for (var i = 0; i < Parts[number - 1].Length; i++)
            {
                // Only the foot's floor and the rest of the anvil's face can be covered by neighbours.
                var isInside = ((CubeFace)i == CubeFace.Bottom) == (number == Face);
                if (!isInside && !data.IsVisible(i))
                    continue;
                BuildFace(data, (CubeFace)i, number, data.Metadata);
                // Runs when only the light changes too, so that the light values keep the order of
                // the quads.
                BuildFaceLight(data, (CubeFace)i);
            }
        }

        return true;
    }

    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        var data = StartSimple(block, metadata);
        for (var number = 1; number <= Parts.Length; number++)
        {
            for (var i = 0; i < Parts[number - 1].Length; i++)
                BuildFace(data, (CubeFace)i, number, metadata);
        }

        return data.Mesh;
    }

    private void BuildFace(in BuildingData data, CubeFace face, int part, byte metadata)
    {
        if (!data.OnlyLight)
        {
            AddQuad(
                data, Parts[part - 1][(int)face], TurnsByDirection[metadata & 3],
                data.Block.GetFace(face, (CardinalDirections)part, metadata));
        }
    }
}
