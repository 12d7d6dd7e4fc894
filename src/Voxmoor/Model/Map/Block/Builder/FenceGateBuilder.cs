/*
 * Builds a gate from one modelled wing that is placed twice. Build works out the lowering once,
 * then combines it with the placement of each wing and sends two bars and two posts through
 * BuildPart. GetPlacement reads opening, swing direction and axis from metadata flags, so the
 * corner tables never change after they are set up.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Two wings, each of two posts and two bars. They meet in the middle, or swing open about their outer posts.</summary>
public class FenceGateBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IFenceGateBuilder
{
    private const byte AlongZ = 1;
    private const byte OpensBackward = 2;
    /// <summary>
    /// Three sixteenths of a cell.
    /// </summary>
    private const float LoweringNearWall = 0.1875f;

    /// <summary>
    /// In x, the outer post spans 0 to 2, the bars 2 to 6 and the inner post 6 to 8, so a wing
    /// fills half the cell.
    /// </summary>
    private static readonly Vector3[][] OuterPost = Post(0, 5, 16);
    private static readonly Vector3[][] InnerPost = Post(6, 6, 15);
    private static readonly Vector3[][] UpperBar = Bar(12);
    private static readonly Vector3[][] LowerBar = Bar(6);

    public override Vector3[][] Vertices => OuterPost;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var gate = (FenceGateBlock)data.Block;
        var lowering = gate.IsNearWall(data.WorldPos, data.Metadata) ? -LoweringNearWall : 0;
        for (var wing = 0; wing < 2; wing++)
        {
            // The lowering is purely vertical and the turns are about upright axes, so they don't
            // disturb each other.
            var placement = Turns.Shift(0, lowering, 0) * GetPlacement(data.Metadata, wing);
            BuildPart(data, UpperBar, placement);
            BuildPart(data, LowerBar, placement);
            BuildPart(data, OuterPost, placement);
            BuildPart(data, InnerPost, placement);
        }

        return true;
    }

    private static Vector3[][] Post(float x, float bottom, float top)
    {
        var post = Box(x, bottom, 7, x + 2, top, 9);
        post[(int)CubeFace.Top] = Quad(x, top, 7, x + 2, top, 7, x + 2, top, 9, x, top, 9);
        return post;
    }

    private static Vector3[][] Bar(float y) =>
    [
        Quad(2, y + 3, 9, 6, y + 3, 9, 6, y, 9, 2, y, 9),
        Quad(2, y, 7, 6, y, 7, 6, y + 3, 7, 2, y + 3, 7),
        Quad(2, y + 3, 7, 6, y + 3, 7, 6, y + 3, 9, 2, y + 3, 9),
        Quad(2, y, 9, 6, y, 9, 6, y, 7, 2, y, 7),
    ];

    /// <summary>The second wing is the first one turned half round; a gate along z is one along x turned a quarter.</summary>
    private static Matrix4x4 GetPlacement(byte metadata, int wing)
    {
        // With OpensBackward clear, the first wing turns by -90 and the second by 90. The half
        // turn that follows reverses the second wing, so both end up on the same side.
        var swing = Matrix4x4.Identity;
        if (metadata.IsFlagEnabled(BlocksDataValue.Open))
        {
            // About the middle of the outer post, to the same side for both wings.
            var isBackward = metadata.IsFlagEnabled(OpensBackward) != (wing == 1);
            swing = Turns.Yaw(isBackward ? 90 : -90, new Vector3(0.0625f, 0, 0.5f));
        }

        // The swing must come first, as its pivot at x = 1/16 and z = 8/16 is given for the
        // unturned wing.
        return swing * Turns.Yaw(180 * wing) * (metadata.IsFlagEnabled(AlongZ) ? Turns.Yaw(-90) : Matrix4x4.Identity);
    }

    private void BuildPart(in BuildingData data, Vector3[][] part, in Matrix4x4 placement)
    {
        // Bars are told from posts by their length alone: a bar has four quads, a post has six. A
        // new part with four quads would get the bar's texture.
        var isBar = part.Length == UpperBar.Length;
        var gate = (FenceGateBlock)data.Block;
        for (var i = 0; i < part.Length; i++)
        {
            if (!data.IsVisible(i))
                continue;
            // For OnlyLight the quads are left out, but the light of each visible face is still
            // added.
            if (!data.OnlyLight)
            {
                AddQuad(
                    data, part[i], placement,
                    isBar ? gate.SideFenceGateTexture : gate.GetFace((CubeFace)i, CardinalDirections.North, 0));
            }

            BuildFaceLight(data, (CubeFace)i);
        }
    }
}
