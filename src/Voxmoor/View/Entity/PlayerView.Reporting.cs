/*
 * Decides each frame whether a move is worth reporting, builds it with its duration and type, and
 * plays step sounds. StartReporting sets the baseline; CheckPositionChange then gathers time over
 * frames with movement until a report is due, or a landing or a change of contacts forces one.
 * Report sends the move and resets the gathered time, and its false result leaves the frame's time
 * to be counted by the next check.
 */
using Voxmoor.Data;
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.Tools.Performance;

namespace Voxmoor.View.Entity;

// What the server hears of the player's moves, and the steps that are heard.
public abstract partial class PlayerView
{
    private const int MinValidMoveDuration = 21;
    /// <summary>
    /// In the unit of CurrentFrame.NowTicks; at 100 ns a tick this is a quarter of a second.
    /// </summary>
    private const long MinDelayBetweenStepSound = 2_500_000;
    private const float SmallestTurn = 0.05f;

    /// <summary>Blocks in a millisecond at most.</summary>
    private const float FastestMove = 0.02f;

    private const int LongestShortMove = 51;

    private bool _isGrounded = true;
    private bool _isLanding;
    private long _lastCheckPositionChangeTime;
    private long _lastMoveSentTime;
    private int _moveDurationMilliseconds;
    private bool _sendingJumpMovement;
    private bool _wasElytraActivated;
    private long _lastPlayStepSoundTick;

    private void StartReporting()
    {
        // Both clocks and the last sent place start from now, otherwise the first check would see
        // a huge move.
        _lastMoveSentTime = _lastCheckPositionChangeTime = _toolsService.TimeController.ServerTimeMilliseconds;
        Player.LastSentPosition = Player.Position;
        Player.LastSentYaw = Player.Rotation.Y;
    }

    private void CheckPositionChange()
    {
        if (!_isInitialized)
            return;
        var box = Player.BoundingBox;
        // The middle of the box's bottom, that is the feet.
        var position = box.Center with { Y = box.Center.Y - box.Extents.Y };
        var yaw = Player.Rotation.Y;
        // Uses the previous frame's footing, so it must come before the next line. Once set it
        // holds while the player stays grounded, until a report settles it.
        _isLanding = Player.IsGrounded && (_isLanding || !_isGrounded);
        _isGrounded = Player.IsGrounded;
        var contacts = Player.IsBodyContactsChanged;
        // Decided before Report, which overwrites LastSentPosition.
        var moved = !position.EqualTo(Player.LastSentPosition) || MathU.Abs(yaw - Player.LastSentYaw) >= SmallestTurn || _isLanding;
        var now = _toolsService.TimeController.ServerTimeMilliseconds;
        // Needs both enough gathered movement and enough time since the last report: frames of 16
        // ms pass the first test with the second one, at 32.
        var isDue = _moveDurationMilliseconds > MinValidMoveDuration &&
                    now - _lastMoveSentTime >= Player.MinTimeBetweenMoveActionMilliseconds;
        if ((isDue || contacts || _isLanding) && !Report(position, now, contacts))
            return;

        if (moved)
        {
            _moveDurationMilliseconds += (int)(now - _lastCheckPositionChangeTime);
            CheckPlayStepSound();
        }

        _lastCheckPositionChangeTime = now;
    }

    /// <returns>False when this frame's check ends here.</returns>
    private bool Report(Vector3 position, long now, bool contacts)
    {
        AdjustDuration(position, contacts);
        // Read once into a local, as both the landing test and the message need it.
        var fall = Player.LastFallDistanceOneTimeValue;
        if (_isLanding)
        {
            // Touching ground without a fall isn't reported as a landing.
            if (MathU.Abs(fall) < MathU.Epsilon)
            {
                _isLanding = false;
                return false;
            }

            _sendingJumpMovement = false;
        }

        // Set even if the chunk is absent, so an ordinary move waits the full interval before the
        // next try.
        _lastMoveSentTime = now;
        if (!Player.Map.IsChunkPresent(Player.ChunkPosition))
            return false;
        Player.LastSentYaw = Player.Rotation.Y;
        var height = Player.RidingEntityView?.RidingEntity is { } mount ? mount.Height - mount.MountedOffset.Y : Player.Height;
        // Keeps the whole body inside the column, with its top 0.001 under the upper edge; a
        // mounted player's height is reckoned from the mount.
        position.Y = MathU.Clamp(position.Y, 0, Chunk.SIZE_Y - 0.001f - height);
        var last = Vector3i.Engine2MapPosition(Player.LastSentPosition);
        // Compared with the last place sent, not the last frame, so a border crossed between two
        // reports still counts.
        var changedBlock = last != Vector3i.Engine2MapPosition(position);
        var move = new PlayerMove
        {
            MoveData = new EntityMove(
                position, new Vector3(Player.Rotation.X, Player.Rotation.Y, 0), now, _moveDurationMilliseconds, 0),
            ChangedBlock = changedBlock,
            ChangedChunklet = changedBlock && Chunklet.ToChunkletPosition(last) != Chunklet.ToChunkletPosition(Player.Position3I),
            FallHeight = fall,
            MovementType = GetMovementType(position),
        };
        // Set before the move is published: its subscribers measure from its end.
        Player.LastSentPosition = position;
        OnTransformChanged(move);
        _moveDurationMilliseconds = 0;
        _isLanding = false;
        // Remembered for one more report, so the move that ends a glide still goes out as gliding.
        _wasElytraActivated = Player.IsElytraActivated;
        return true;
    }

    private void AdjustDuration(Vector3 position, bool contacts)
    {
        var way = Vector3.Distance(Player.LastSentPosition, position);
        // The milliseconds the way takes at top speed, plus 2: half a block gives 27.
        var steps = (int)(way / FastestMove) + 2;
        var climbed = MathU.Approximately(position.Y - Player.LastSentPosition.Y, 1, 0.4f);
        // And binds before or: a step up of about one block gets this duration whatever the
        // contacts, while short ways get it just on contact or landing.
        if (way < 1.5f && climbed || steps < LongestShortMove && (contacts || _isLanding))
            _moveDurationMilliseconds = steps;
        // A contact can come with no time gathered; it still gets a duration.
        if (contacts && _moveDurationMilliseconds == 0)
            _moveDurationMilliseconds = MinValidMoveDuration;
    }

    private pMovementType GetMovementType(Vector3 position)
    {
        var type = ChooseMovementType(position);
        // Overrides whatever was chosen, and so also ends a jump in progress below.
        if (!Player.IsGravity)
            type = pMovementType.Flying;
        // Any other type means the jump is over, so the next rise may be announced again.
        if (type is not (pMovementType.None or pMovementType.Jumping or pMovementType.JumpRiding))
            _sendingJumpMovement = false;
        return (Player.IsSprinting, type) switch
        {
            (true, pMovementType.Walking) => pMovementType.Sprinting,
            (true, pMovementType.Swimming) => pMovementType.SprintSwimming,
            (true, pMovementType.Jumping) => pMovementType.SprintJumping,
            _ => type,
        };
    }

    private pMovementType ChooseMovementType(Vector3 position)
    {
        // The order is the precedence: a boat hides gliding, gliding hides sneaking, sneaking
        // hides swimming.
        if (Player.RidingState == RidingState.ControlledBoat)
            return pMovementType.Riding;
        if (Player.IsElytraActivated || _wasElytraActivated)
            return pMovementType.Elytring;
        if (Player.IsSneaking)
            return pMovementType.Sneaking;
        if (Player.IsSwimming)
            return pMovementType.Swimming;
        var isRiding = Player.RidingState != RidingState.None;
        if (position.Y - Player.LastSentPosition.Y > 0.05f && !Player.IsOnLadderOrOnVines && !_sendingJumpMovement && Player.IsJumping)
        {
            // Rising on a slab with the jump key held counts as a step, not a jump.
            if (Player.GetBlockStandingOn().Id is Ids.SlabId or Ids.WoodSlabId)
                return pMovementType.Walking;
            // A jump is told once; the rest of its way is nothing.
            _sendingJumpMovement = true;
            return isRiding ? pMovementType.JumpRiding : pMovementType.Jumping;
        }

        if (position.EqualTo(Player.LastSentPosition) || !Player.IsGrounded && !Player.IsOnLadderOrOnVines)
            return pMovementType.None;
        return isRiding ? pMovementType.Riding : pMovementType.Walking;
    }

    private void CheckPlayStepSound()
    {
        if (Player.IsSneaking || !Player.IsGravity || !IsStepping)
            return;
        var now = CurrentFrame.NowTicks;
        if (now - _lastPlayStepSoundTick < MinDelayBetweenStepSound)
            return;
        var cell = Player.IsInWater ? Player.Map.GetBlockData(Player.Position3I) : Player.GetBlockStandingOn();
        // Leaves without marking the time, so the next frame may try again.
        if (cell.IsStub || cell.IsEmpty)
            return;
        OnPlayStepSound(Player.Map.GetBlock(cell.Id).Material);
        _lastPlayStepSoundTick = now;
    }

    private bool IsStepping
    {
        get
        {
            // Squared speeds save the root: 0.01 stands for 0.1 a tick and 0.001 for about 0.032.
            // The vertical part counts too.
            var square = Player.Motion.LengthSquared();
            return Player.IsGrounded && square > 0.01f || Player.IsInWater && square > 0.001f ||
                   Player.RangeWeaponIsCharging && square > 0.008f ||
                   Player.RidingState == RidingState.ControlledRidingMob && square > 0.001f ||
                   Player.RidingState == RidingState.ControlledBoat && Player.IsMoving;
        }
    }
}
