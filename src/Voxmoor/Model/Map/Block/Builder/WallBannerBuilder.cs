/*
 * Draws a wall banner from two boxes, crossbar and cloth, laid out in Parts for the direction
 * north. Build turns both to the block's direction and hands the part's number to GetFace in place
 * of the metadata, which picks the tile. With OnlyLight set, the quads are skipped and just the
 * light is added.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A crossbar on a wall; the cloth leans a little and hangs down into the cell below.</summary>
public class WallBannerBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IWallBannerBuilder
{
    private const float Lean = 2;

    /// <summary>
    /// The upper edge where cloth and crossbar touch, 13.5 sixteenths in y and z. Leaning about it
    /// keeps the cloth joined to the bar.
    /// </summary>
    private static readonly Vector3 TopEdge = new(0, 27 / 32f, 27 / 32f);

    private static readonly (BannerPartType Type, Vector3[][] Faces, Matrix4x4 Placement)[] Parts =
    [
        (BannerPartType.Crossbar, Box(1.5f, 11.5f, 13.5f, 14.5f, 13.5f, 15.5f), Matrix4x4.Identity),
        (BannerPartType.Banner, Box(1.5f, -11.5f, 13, 14.5f, 13.5f, 13.5f), Turns.Pitch(Lean, TopEdge)),
    ];

    public override Vector3[][] Vertices => Parts[0].Faces;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var block = (WallBannerBlock)data.Block;
        var direction = block.GetDirection(data.Metadata);
        var turn = Turns.About(block.DirectionToRotation(direction, data.Metadata), Turns.Middle);
        foreach (var (type, faces, placement) in Parts)
        {
            data.Color = type == BannerPartType.Banner ? (Color32)block.GetColor(data.Metadata) : Color32.White;
            for (var i = 0; i < FacesCount; i++)
            {
                if (!data.OnlyLight)
                {
                    // Lean first, in the model's own axes, then turn. The other way round, the
                    // cloth would lean to the same side of the world for all directions.
                    AddQuad(
                        data, faces[i], placement * turn, block.GetFace((CubeFace)i, CardinalDirections.North, (byte)type));
                }

                // Light is taken for the side on which the face ends up after the turn.
                BuildFaceLight(data, block.TransformFace((CubeFace)i, direction));
            }
        }

        return true;
    }
}
