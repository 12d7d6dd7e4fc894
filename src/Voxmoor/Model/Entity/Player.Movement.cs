/*
 * Moves the player's box and lets the shown position follow it. MoveEntity moves the box, alone or
 * joined with a mount that the player steers, and then notes what the body touches.
 * ProcessNextPosition queues a place in the interpolator; MoveNext fetches the shown position from
 * there and brings a steered mount along. When something else steers, the player is put on its
 * seat instead, and the interpolator starts again from there.
 */
using Voxmoor.Controller;
using Voxmoor.Data;
using Voxmoor.Model.Common;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.View.Entity;

namespace Voxmoor.Model.Entity;

// Moving, alone or with a mount. The box is ahead of the shown position by up to a tick.
public partial class Player
{
    private const byte OpenTrapDoor = 4;

    private static readonly Vector3 BelowFeet = new(0, -0.1f, 0);

    public override Vector3 Position
    {
        get => base.Position;
        set
        {
            base.Position = value;
            UpdatePosition3I();
        }
    }

    /// <summary>
    /// Goes by the box, not the shown position: its top less EyeOffset.
    /// </summary>
    public Vector3i HeadPosition3I => Vector3i.Engine2MapPosition(
        BoundingBox.Center with { Y = BoundingBox.Center.Y + BoundingBox.Extents.Y - EyeOffset });

    public Vector3 LastCenterPosition => LastSentPosition + new Vector3(0, Height * 0.5f, 0);

    public override Bounds ServerPositionBoundingBox => new(LastCenterPosition, BoundingBox.Extents);

    /// <summary>Dives along the view; or lies because there is no room to stand.</summary>
    public bool IsSwimming
    {
        get
        {
            if (IsInWater && IsHeadInWater && IsGravity && IsMoving && IsSprinting)
                return true;
            // A lowered body counts as lying only while the block one above Position is solid, so
            // this ends once there is room.
            return !IsElytraActivated && RidingState == RidingState.None && _bodyHeight < GameConstants.PlayerHeight &&
                   Map.GetBlock(Vector3i.Engine2MapPosition(Position + Vector3.UnitY)).IsSolid;
        }
    }

    public bool IsOnLadderOrOnVines
    {
        get
        {
            if (RidingState != RidingState.None)
                return false;
            var cell = Map.GetBlockData(Position3I);
            // An open trapdoor can be climbed only right above a ladder. Metadata 6 has the open
            // bit (6 & 4 = 4), 3 has not.
            return cell.Id is Ids.VinesId or Ids.LadderId ||
                   cell.Id is Ids.TrapDoorId or Ids.IronTrapDoorId && (cell.Metadata & OpenTrapDoor) != 0 &&
                   Map.GetBlockData(Position3I + Vector3i.Down).Id == Ids.LadderId;
        }
    }

    /// <summary>No room above for a camera that looks down.</summary>
    public bool IsCameraCollidingWithSurroundingBlocks => Map.CollidedWithBlocks(
        Bounds.FromMinMax(Position + new Vector3(-0.5f, 1, -0.5f), Position + new Vector3(0.5f, 3.5f, 0.5f)));

    /// <summary>
    /// Feet at height 64 look at 63.9, which is in the block below. A rider needs a
    /// RidingEntityView, whose feet count instead of his.
    /// </summary>
    public BlockData GetBlockStandingOn() => Map.GetBlockData(Vector3i.Engine2MapPosition(
        (RidingState == RidingState.None ? Position : RidingEntityView!.Obj.Transform.Position) + BelowFeet));

    public override void UpdatePosition3I()
    {
        base.UpdatePosition3I();
        // The shift divides by 16 and rounds down: 35 gives 2, and -1 gives -1, where a division
        // would give 0.
        ChunkPosition = new Vector2i(Position3I.X >> 4, Position3I.Z >> 4);
    }

    public override void MoveEntity(Vector3 motion)
    {
        if (RidingState is RidingState.ControlledRidingMob or RidingState.ControlledBoat)
            MoveWith(RidingEntityView!.RidingEntity, motion);
        else
            base.MoveEntity(motion);
        // Contacts are read from CollisionInfos, so they come after the move.
        UpdateBodyContactsData();
    }

    /// <summary>Boats are solid, too.</summary>
    public override List<Bounds> GetCollidingBoundingBoxes(Bounds box)
    {
        var boxes = base.GetCollidingBoundingBoxes(box);
        foreach (var view in EntitiesWithinAttackingRange)
        {
            // The last pattern always matches and only names the box, which is the one at the
            // server's position.
            if (view is IBoatEntityView && view.LivingEntity.ServerPositionBoundingBox is var boat && boat.Overlaps(box))
                boxes.Add(boat);
        }

        return boxes;
    }

    public override void UpdateCollisionBlockInfo()
    {
        // A disabled player keeps his old CollisionInfos.
        if (Enabled)
            base.UpdateCollisionBlockInfo();
    }

    public override void ProcessNextPosition(float x, float y, float z) => _movementInterpolator.TryAddMove(new EntityMove(
        new Vector3(x, y, z), Vector3.Zero, _toolsService.TimeController.ServerTimeMilliseconds, TimeController.MillisecondsPerTick, 0));

    public void InitializeInterpolator()
    {
        _nextMapPosition = new MapPosition(Position, Rotation);
        _movementInterpolator.Initialize(Position, Rotation, TimeController.MillisecondsPerTick);
    }

    public bool MoveNext()
    {
        var state = RidingState;
        var hasNext = _movementInterpolator.TryGetNextPosition(ref _nextMapPosition);
        // A rider who doesn't steer still uses up the step, but the seat decides where he is.
        if (hasNext && state != RidingState.UncontrolledRiding)
        {
            // Measured before Position is overwritten; 3 along X and 4 along Z give 5, and height
            // doesn't count.
            var way = _nextMapPosition.WorldPosition - Position;
            HorizontalVelocity = MathF.Sqrt(way.X * way.X + way.Z * way.Z);
            Position = _nextMapPosition.WorldPosition;
        }

        switch (state)
        {
            case RidingState.ControlledRidingMob or RidingState.ControlledBoat when hasNext:
                var mount = RidingEntityView!.RidingEntity;
                // The reverse of SeatOn: the mount is shown its offset below the rider.
                RidingEntityView.UpdatePositionAndRotation(new MapPosition(Position - mount.MountedOffset, mount.Rotation));
                return true;
            case RidingState.UncontrolledRiding:
                SetPositionAndBounds(SeatOn(RidingEntityView!.RidingEntity));
                // His own way goes on from wherever he is carried to.
                InitializeInterpolator();
                // Being carried bypasses MoveEntity, so the blocks around are gathered here, and
                // the contacts read from them after that.
                UpdateCollisionBlockInfo();
                UpdateBodyContactsData();
                return true;
            default:
                return hasNext;
        }
    }

    public void CheckCollisionWithBlocks()
    {
        if (!Enabled || !ShouldPushOutOfBlocks)
            return;
        // A width of 1 puts the four test points 0.35 from the middle, inside the box's edge at
        // 0.5.
        var side = Width * 0.35f;
        Push(-side, side);
        Push(-side, -side);
        Push(side, -side);
        Push(side, side);

        void Push(float x, float z) => PushOutOfBlocks(Position.X + x, Feet.Y + 0.5f, Position.Z + z);
    }

    public bool ShouldPushOutOfBlocks { get; set; }

    private static Vector3 SeatOn(IRidingEntity mount)
    {
        var box = mount.BoundingBox;
        return box.Center with { Y = box.Center.Y - box.Extents.Y } + mount.MountedOffset;
    }

    // Both move as one box; the mount does the walking.
    private void MoveWith(IRidingEntity mount, Vector3 motion)
    {
        // Only Max grows: a mount up to 1.4 with a rider up to 2.5 moves as a box up to 2.5, so
        // his head meets ceilings.
        mount.SetBounds(mount.BoundingBox.Min, Vector3.Max(mount.BoundingBox.Max, BoundingBox.Max));
        mount.MoveEntity(motion);
        // Min is still the mount's: at 10 with a width of 1.4 the middle is 10.7, however far the
        // rider stuck out.
        var box = mount.BoundingBox;
        // The wider box has another middle: the mount's own corner tells where it went.
        mount.SetPositionAndBounds(new Vector3(
            box.Min.X + mount.Width * 0.5f, box.Min.Y, box.Min.Z + mount.Width * 0.5f));
        // The player's own box met no blocks, so he takes the outcome from the mount.
        IsGrounded = mount.IsGrounded;
        IsCollidedHorizontally = mount.IsCollidedHorizontally;
        IsCollidedVertically = mount.IsCollidedVertically;
        ProcessVerticalCollision();
        // Worked out after the mount has its place, then queued so that MoveNext can show the way
        // there.
        var seat = SeatOn(mount);
        SetPositionAndBounds(seat);
        ProcessNextPosition(seat.X, seat.Y, seat.Z);
        UpdateCollisionBlockInfo();
    }
}
