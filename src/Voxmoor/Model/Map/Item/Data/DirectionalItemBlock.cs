/*
 * Places a block whose metadata comes from the direction of the player's view. Use checks that the
 * place is allowed, picks a direction from the camera's pitch, and lets Placing put the block. The
 * item's own mesh ignores all this and shows one fixed direction.
 */
using GameEngine.Graphics;
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Faces where the player looks, up and down too.</summary>
public class DirectionalItemBlock(short id, IBlockSet blockSet) : ItemBlock(id, blockSet)
{
    /// <summary>How steeply the player must look, in degrees.</summary>
    private const float SteepPitch = 50;

    /// <summary>
    /// The item's metadata isn't used: each one is drawn facing north, and without the enchanted
    /// look.
    /// </summary>
    public override Mesh BuildMesh(short metaData, int? rgb, Renderer? renderer, bool enchanted) =>
        base.BuildMesh(Block.GetMetadata(CardinalDirections.North, Vector3i.Zero, 0).DataLo, rgb, renderer, enchanted: false);

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!Block.CanBePlaced(usage.Side, usage.HitPosition, out result))
            return false;
        // DeltaAngle makes the pitch signed, so 300 counts as -60 and gives Bottom. At exactly 50
        // or -50 the horizontal direction still holds.
        var direction = MathU.DeltaAngle(0, usage.Player.CameraRotation.X) switch
        {
            > SteepPitch => CardinalDirections.Top,
            < -SteepPitch => CardinalDirections.Bottom,
            _ => usage.PlayerDirection,
        };
        // Succeed runs only when Put returns true; otherwise the result stays as Put left it.
        return Placing.Put(Block, Block.GetMetadata(direction, usage.HitPosition, usage.Variant).DataLo, usage, ref result)
            && Succeed(out result);
    }
}
