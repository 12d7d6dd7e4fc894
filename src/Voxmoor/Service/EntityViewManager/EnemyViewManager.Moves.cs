/*
 * Applies movement messages to the views of other players and plays their steps. MoveEntity sets
 * the flags, files the view under its new chunklet, moves it and, if the step is near enough to
 * hear, calls PlayStep, which picks the sound by ground and mount. A message for a player without
 * a view leaves only its movement type, which AddMapEntity picks up later.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.Signals.Sound;

namespace Voxmoor.Service.EntityViewManager;

// How other players move, and what is heard of it.
public sealed partial class EnemyViewManager
{
    /// <summary>Steps further away aren't heard.</summary>
    private const int MaxEnemyStepSquareDistance = 64;

    private static readonly Vector3 ToGround = new(0, -0.1f, 0);

    /// <summary>Moves are read first, so the one that tells how a newcomer moves can be there before he is.</summary>
    private readonly Dictionary<long, pMovementType> _earlyMoves = [];

    public void MoveEntity(PlayerMoveEvent e)
    {
        if (!AllEntities.TryGetValue(e.Event.UserId, out var view))
        {
            // Only the latest type is kept; the place comes from the player's own record.
            _earlyMoves[e.Event.UserId] = e.Event.Type;
            return;
        }

        SetMovementFlags(view.Enemy, e.Event.Type);
        // The old position is read before MoveTo, which may change it, so a message that moves
        // nobody makes no step sound.
        var (move, before) = (e.Move, view.Enemy.Position);
        UpdateMapEntityChunkletPosition(view, move.WorldPosition);
        if (view.MoveTo(move) && !view.Enemy.IsSneaking && move.WorldPosition != before &&
            Vector3.DistanceSquared(ObserverPosition, move.WorldPosition) < MaxEnemyStepSquareDistance)
        {
            PlayStep(view.Enemy, move.WorldPosition);
        }
    }

    private static void SetMovementFlags(IEnemy enemy, pMovementType type)
    {
        // A type sets at most one of the first five flags and clears the others. None clears all
        // five but leaves IsRidingEntityJumping as it was.
        enemy.IsSneaking = type == pMovementType.Sneaking;
        enemy.IsElytraActivated = type == pMovementType.Elytring;
        enemy.IsSwimming = type is pMovementType.Swimming or pMovementType.SprintSwimming;
        enemy.IsFlying = type == pMovementType.Flying;
        enemy.IsSprinting = type == pMovementType.Sprinting;
        if (type != pMovementType.None)
            enemy.IsRidingEntityJumping = type == pMovementType.JumpRiding;
    }

    private void PlayStep(IEnemy enemy, Vector3 position)
    {
        var mount = enemy.RidingState == RidingState.None ? null : enemy.RidingEntityView?.RidingEntity;
        // Looks a tenth below the feet, or below the mount, to get the block stood on instead of
        // the one the body is in.
        var block = _map.GetBlock(Vector3i.Engine2MapPosition((mount?.Position ?? position) + ToGround));
        if (block.IsEmpty)
            return;
        switch (enemy.RidingState)
        {
            case RidingState.None:
                Publish(new PlayStepSoundSignal(enemy.Id, position, block.Material.MaterialType));
                break;
            case RidingState.ControlledBoat when mount != null:
                var stroke = block.Material == BlockMaterial.Water ? MobSpecificAudioType.BoatPaddleWater : MobSpecificAudioType.BoatPaddleLand;
                Publish(new PlayMobStepSoundSignal(stroke, mount.Id, mount.Position));
                break;
            default:
                // A boat whose mount isn't known ends up here too; null is no IRidingMob, so
                // nothing is played.
                if (mount is IRidingMob mob)
                    Publish(new PlayMobStepSoundSignal(mob.FootstepsSound, mob.Id, mob.Position));
                break;
        }
    }
}
