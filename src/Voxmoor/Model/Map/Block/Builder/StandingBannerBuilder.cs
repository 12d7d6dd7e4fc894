/*
 * Builds a banner from three fixed boxes, turned together by the metadata. Build goes through the
 * parts in order, sets the colour for each, and adds a quad and light per face. Faces are not
 * tested for visibility; only a covered block is skipped as a whole. The boxes reach 29.5
 * sixteenths up, well into the next cell.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A cloth at a crossbar on a pole, which reach into the cell above.</summary>
public class StandingBannerBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IStandingBannerBuilder
{
    private const float StepOfTurn = 22.5f;

    /// <summary>The pole has no top: the crossbar lies on it.</summary>
    private static readonly (BannerPartType Type, Vector3[][] Faces)[] Parts =
    [
        (BannerPartType.Column, Box(7, 0, 7, 9, 27.5f, 9)),
        (BannerPartType.Crossbar, Box(1.5f, 27.5f, 7, 14.5f, 29.5f, 9)),
        (BannerPartType.Banner, Box(1.5f, 4.5f, 6.5f, 14.5f, 29.5f, 7)),
    ];

    /// <summary>
    /// Sixteen steps of 22.5° make a full circle; metadata 4 turns by 90°.
    /// </summary>
    private static readonly Matrix4x4[] TurnsByStep = [.. Enumerable.Range(0, 16).Select(step => Turns.Yaw(step * StepOfTurn))];

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        foreach (var (type, faces) in Parts)
        {
            // Must be set before the part's quads, which are added from data. Only the cloth is
            // dyed; white leaves the pole and the bar as they are.
            data.Color = type == BannerPartType.Banner ? (Color32)data.Block.GetColor(data.Metadata) : Color32.White;
            for (var i = 0; i < FacesCount; i++)
            {
                if (type == BannerPartType.Column && (CubeFace)i == CubeFace.Top)
                    continue;
                if (!data.OnlyLight)
                {
                    // The part type goes where metadata is usually passed, so the block picks the
                    // picture by part.
                    AddQuad(
                        data, faces[i], TurnsByStep[data.Metadata & 15],
                        data.Block.GetFace((CubeFace)i, CardinalDirections.North, (byte)type));
                }

                BuildFaceLight(data, (CubeFace)i);
            }
        }

        return true;
    }
}
