/*
 * Computes a tick's motion for swimming in water or lava, rowing a boat and gliding on an elytra.
 * MoveEntityWithHeading picks one of the three, and each changes Player.Motion, moves the player
 * by it and leaves the rest as the start of the next tick. Swimming applies drag after the move
 * and gliding before it, so moving those steps changes the speeds. Speeds are in blocks a tick.
 */
using Voxmoor.Data;
using Voxmoor.Model.Entity;

namespace Voxmoor.View.Entity;

// Swimming, rowing and gliding.
public abstract partial class PlayerView
{
    private const int DepthStrider = 8;
    private const byte MaxDepthStriderLevel = 3;

    private const float WaterDrag = 0.8f;
    private const float LavaDrag = 0.5f;
    private const float FluidAcceleration = 0.02f;
    private const float DivingSpeed = 0.15f;
    private const float HopOntoBank = 0.3f;
    private const float BankHeight = 0.6f;

    private const int BoatSlices = 5;
    private const float FastestBoat = 0.25f;
    private const float SlowestRowing = 0.07f;
    private const float RowingInertia = 35;

    private const float GlidingGravity = -0.08f;
    private const float HarmlessGlide = 3;

    private float _depthStriderLevel;

    /// <param name="forward">Like the strafe input with the push of the water.</param>
    private void ProcessMovementInFluids(float forward, float strafe)
    {
        var before = Player.Position.Y;
        var isInWater = Player.IsInWater;
        var (drag, acceleration) = (isInWater ? WaterDrag : LavaDrag, FluidAcceleration);
        // Off the ground the enchantment counts half, so level 3 works as 1.5.
        var strider = Player.IsGrounded ? _depthStriderLevel : _depthStriderLevel / 2;
        if (isInWater && strider > 0)
        {
            // Blends from water towards land values. At level 3 on the ground the acceleration
            // becomes LandMovementFactor itself and the drag 0.8 - 0.254 = 0.546, the usual
            // friction; at 1.5 the drag is 0.673.
            acceleration += strider * (Player.LandMovementFactor - FluidAcceleration) / MaxDepthStriderLevel;
            drag += (UsualFriction - drag) * strider / MaxDepthStriderLevel;
        }

        MoveFlying(forward, strafe, acceleration, GetForwardMotion);
        MoveByMotion();
        Player.FallDistance = 0;
        // Water is asked for again, because the move may have left it. The vertical drag has no
        // share in the enchantment.
        Player.Motion *= new Vector3(drag, Player.IsInWater ? WaterDrag : LavaDrag, drag);
        if (Player is { IsSwimming: true, IsSprinting: true })
        {
            // Replaces the motion altogether, so a sprinting swimmer goes where the camera looks
            // and neither drag nor sinking matters.
            Player.Motion = LookVector * DivingSpeed;
        }
        else if (Player.IsGravity)
        {
            // Pushing forward with water in the cell above rises; otherwise the player sinks at
            // the same rate.
            AddVertical(forward > MathU.Epsilon && Player.Map.GetBlockMaterial(Player.Position3I + Vector3i.Up) == BlockMaterial.Water
                ? FluidAcceleration
                : -FluidAcceleration);
        }
        else if (Player.IsMoveDown)
        {
            AddVertical(-FluidAcceleration);
        }

        var motion = Player.Motion;
        if (Player.IsCollidedHorizontally &&
            IsOffsetPositionFree(motion.X, motion.Y + BankHeight - (Player.Position.Y - before), motion.Z))
        {
            // A mount's feet are deeper than its rider's, and would never get over the edge with a swimmer's hop.
            Player.Motion = motion with { Y = Player.RidingState == RidingState.None ? HopOntoBank : Player.JumpVelocity };
        }
    }

    /// <summary>
    /// Liquid counts as an obstacle as well, so the hop is given just where the player would come
    /// out of the fluid.
    /// </summary>
    private bool IsOffsetPositionFree(float x, float y, float z)
    {
        var box = Player.BoundingBox.GetOffsetBoundingBox(x, y, z);
        return !Player.Map.CollidedWithBlocks(box) && !Player.Map.IsAnyLiquid(box);
    }

    private void ProcessBoatMovement(float forward)
    {
        if (Player.RidingEntityView?.RidingEntity is not IBoatEntity boat)
            return;
        MoveFlying(forward, 0, GetMovementFactor(), boat.Rotation);
        Float(boat);
        // Taken after the paddling input but before Row, which needs it to tell whether the stroke
        // gained speed. It is also the uncapped speed that the collision test below uses.
        var speedBefore = HorizontalSpeed;
        Row(boat, speedBefore);
        if (boat.IsCollidedHorizontally)
            BreakLilyPads(boat);
        if (Player.IsGrounded && Player.GetBlockStandingOn().Id != Ids.IceId)
            Player.Motion *= 0.5f;
        MoveByMotion();
        // The drag is left out only after hitting something at more than 0.2975.
        if (!Player.IsCollidedHorizontally || speedBefore <= 0.2975f)
            Player.Motion *= new Vector3(0.99f, 0.95f, 0.99f);
    }

    private float HorizontalSpeed => MathF.Sqrt(Player.Motion.X * Player.Motion.X + Player.Motion.Z * Player.Motion.Z);

    private void Float(IBoatEntity boat)
    {
        var (min, max) = (boat.BoundingBox.Min, boat.BoundingBox.Max);
        var height = max.Y - min.Y;
        var wet = 0;
        // Cuts the hull into five layers, each lowered by 0.125, and counts those touching water.
        for (var i = 0; i < BoatSlices; i++)
        {
            if (IsAABBInMaterial(
                    Bounds.FromMinMax(
                        min with { Y = min.Y + height * i / BoatSlices - 0.125f },
                        max with { Y = min.Y + height * (i + 1) / BoatSlices - 0.125f }),
                    BlockMaterial.Water))
            {
                wet++;
            }
        }

        switch (wet)
        {
            // Three wet layers are the balance; the formula below would still give a push of
            // 0.008.
            case 3:
                break;
            case BoatSlices:
                var y = Player.Motion.Y;
                // Fully under water, sinking is halved before a small lift is added, so the boat
                // slows down before it comes up.
                Player.Motion = Player.Motion with { Y = (y < 0 ? y / 2 : y) + 0.007f };
                break;
            default:
                // From -0.04 with no wet layer over -0.008 with two to +0.024 with four.
                AddVertical((2f * wet / BoatSlices - 1) * 0.04f);
                break;
        }
    }

    private void Row(IBoatEntity boat, float speedBefore)
    {
        // Strafing turns the stroke by up to 90 degrees from the bow.
        var angle = (boat.Rotation.Y - Player.MoveStrafing * 90) * MathU.Deg2Rad;
        var stroke = boat.SpeedMultiplier * Player.MoveForward * 0.05f;
        Player.Motion += new Vector3(stroke * MathU.Sin(angle), 0, stroke * MathU.Cos(angle));
        var speed = HorizontalSpeed;
        if (speed > FastestBoat)
        {
            Player.Motion *= new Vector3(FastestBoat / speed, 1, FastestBoat / speed);
            speed = FastestBoat;
        }

        var rowing = boat.SpeedMultiplier;
        // Closes a 35th of the gap each tick: from 0.07 a gaining stroke leads to about 0.0751,
        // while from 0.25 it falls to about 0.2449. The new value counts from the next stroke on.
        boat.SpeedMultiplier = speedBefore < speed && rowing < FastestBoat
            ? MathU.Min(rowing + (FastestBoat - rowing) / RowingInertia, FastestBoat)
            : MathU.Max(rowing - (rowing - SlowestRowing) / RowingInertia, SlowestRowing);
    }

    private void BreakLilyPads(IBoatEntity boat)
    {
        // Copied first, so that breaking blocks can't disturb the list being walked.
        foreach (var cell in boat.CollisionInfos.Where(cell => cell.BlockId == Ids.LilyPadId).ToArray())
            Player.Map.GetBlock(cell.BlockId).BreakBlock(cell.BlockPosition, true);
        boat.IsCollidedHorizontally = false;
    }

    private void ProcessElytraMovement()
    {
        var motion = Player.Motion;
        // A slow descent counts as a short fall, however long the glide has lasted.
        if (motion.Y > -0.5f)
            Player.FallDistance = 1;
        var look = LookVector;
        // Brings 0..360 to -180..180, so 350 becomes -10. Negative means looking up.
        var pitch = MathU.DeltaAngle(0, Player.Rotation.X) * MathU.Deg2Rad;
        var lookH = MathF.Sqrt(look.X * look.X + look.Z * look.Z);
        var speedH = HorizontalSpeed;
        // Looking straight up or down gives no direction ahead.
        var ahead = lookH > MathU.Epsilon ? new Vector3(look.X / lookH, 0, look.Z / lookH) : Vector3.Zero;
        var lift = MathU.Cos(pitch) * MathU.Cos(pitch) * MathU.Min(1, look.Length() / 0.4f);
        // Looking level, lift takes 0.06 off the gravity of 0.08 and leaves -0.02; looking
        // straight down leaves all of it.
        motion.Y += GlidingGravity + lift * 0.06f;
        if (lookH > MathU.Epsilon && motion.Y < 0)
        {
            // Trades falling for speed: level and falling at 0.5, the gain is 0.05, which goes
            // ahead and also slows the fall to 0.45.
            var gain = motion.Y * -0.1f * lift;
            motion += ahead * gain + Vector3.UnitY * gain;
        }

        if (pitch < 0)
        {
            // Trades speed for height: at speed 1 and 30 degrees up, 0.02 is lost ahead and 0.064
            // gained upwards.
            var climb = speedH * MathU.Sin(pitch) * -0.04f;
            motion += -ahead * climb + Vector3.UnitY * (climb * 3.2f);
        }

        if (lookH > MathU.Epsilon)
        {
            // Turns a tenth of the way to the heading each tick, aiming at the speed measured at
            // the start.
            motion.X += (ahead.X * speedH - motion.X) * 0.1f;
            motion.Z += (ahead.Z * speedH - motion.Z) * 0.1f;
        }

        if (Player.IsFireworkRocketActivated)
            motion.Y += 0.1f;
        Player.Motion = motion * new Vector3(0.99f, 0.98f, 0.99f);
        MoveByMotion();
        if (!Player.IsCollidedHorizontally)
            return;
        // A crash is passed on as a fall distance; a scaled speed of 5 gives 2, and up to 3 does
        // nothing.
        var damage = Player.HorizontalVelocity / PerFrame.Frames * 10 - HarmlessGlide;
        if (damage > 0)
            Player.SetLastFallDistance(damage);
    }

    /// <summary>Whether a box reaches into a material, which ends at the surface of fluids.</summary>
    private bool IsAABBInMaterial(Bounds box, BlockMaterial material)
    {
        // The added one makes the exclusive ends of the loops take in the cell that holds the
        // upper corner.
        var (min, max) = (Vector3i.Engine2MapPosition(box.Min), Vector3i.Engine2MapPosition(box.Max + Vector3.One));
        for (var x = min.X; x < max.X; x++)
        {
            for (var y = min.Y; y < max.Y; y++)
            {
                for (var z = min.Z; z < max.Z; z++)
                {
                    if (Player.Map.GetBlockMaterial(x, y, z) != material)
                        continue;
                    var level = Player.Map.GetBlockData(x, y, z).Metadata;
                    // Each level below 8 lowers the surface by an eighth; higher ones count as
                    // full. Level 4 in the cell at 62 ends at 62.5, so a box starting at 62.4
                    // touches it and one at 62.6 doesn't.
                    if (y + 1 - (level < 8 ? level * 0.125f : 0) >= box.Min.Y)
                        return true;
                }
            }
        }

        return false;
    }
}
