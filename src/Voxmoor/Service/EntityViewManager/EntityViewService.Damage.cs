/*
 * Turns each damage event into animations, sounds, camera movement and death notices.
 * ProcessEventServiceOnEntityDamaged first lets the striker act, then handles the shield, and then
 * picks the victim's branch by id: the player himself, a map entity below zero, or an enemy from
 * zero up. Hits on the player may wait a moment so that they meet the striker's animation, and
 * lethal ones are shown at once. Dead mobs are counted per chunklet until their views are removed,
 * and UpdateChunkletCollider is raised when a chunklet gets its first body and when it loses its
 * last.
 */
using GameEngine.Diagnostics;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

// The server decides every hit and every death. Here is what is seen and heard of them.
public sealed partial class EntityViewService
{
    private const int HitDelayMs = 300;
    private const float GolemThrow = 5;

    /// <summary>The bodies on each chunklet, and where each of them was counted.</summary>
    private readonly Dictionary<Vector3i, HashSet<long>> _corpseInChunklets = [];
    /// <summary>
    /// Both maps change together: a body listed here under a chunklet is also in that chunklet's
    /// set, and a set that runs empty is removed. A collider switched on for a chunklet depends on
    /// this to be switched off again.
    /// </summary>
    private readonly Dictionary<long, Vector3i> _corpses = [];

    private void ProcessEventServiceOnEntityDamaged(EntityDamagedEvent e)
    {
        if (e.DamageType == pDamageType.Reflected && e.DamageAmount <= 0)
            return;
        PlayAttackAnimationAndSound(e.AttackerId, e.DamageType);
        if (e.IsShielded)
        {
            // A target without a view has no position, and then the block makes no sound.
            if (GetTargetPositionById(e.TargetId) is { } position)
                Publish(new PlayPlayerSoundSignal(PlayerAudioType.ShieldBlocking, position));
            // A shielded hit ends here unless it kills; a fatal one goes on to the branches below
            // like any other.
            if (!e.IsFatal)
                return;
        }

        // The player comes first because he is handled apart from the other players in Enemies. A
        // target of -7 without a view fails all three lookups and reaches the last branch, which
        // reports it only if the hit is fatal and the event carries a name.
        if (e.TargetId == _playerController.Id)
        {
            PlayerTakeDamage(e.AttackerId, e.IsFatal, e.DamageType);
        }
        else if (e.TargetId < 0 && MapEntities.TryGetValue(e.TargetId, out var view))
        {
            if (view is IMobEntityView mob)
                MobTakeDamage(mob, e.IsFatal, e.DamageType);
            else if (view is IBoatEntityView boat)
                BoatTakeDamage(boat, e.IsFatal);
        }
        else if (e.TargetId >= 0 && Enemies.TryGetValue(e.TargetId, out var enemy))
        {
            EnemyTakeDamage(e.AttackerId, e.IsFatal, e.DamageType, enemy);
        }
        else if (e.IsFatal && e.TargetName.Length > 0)
        {
            // There is no view to ask, so both names come from the event itself.
            EntityKilled?.Invoke(e.TargetName, e.AttackerName, e.DamageType);
        }
    }

    private void PlayAttackAnimationAndSound(long strikerId, pDamageType damageType)
    {
        if (MapEntities.TryGetValue(strikerId, out var view))
        {
            // A striker that is a map entity but no mob, such as a projectile or a boat, has no
            // attack to show.
            if (view is not IMobEntityView mob)
                return;
            mob.AttackAnimation();
            Publish(new PlayAttackSoundSignal(mob.Mob.Type, mob.Mob.Position));
        }
        else if (damageType == pDamageType.Hit && Enemies.TryGetValue(strikerId, out var enemy))
        {
            enemy.PlayAttackAnimation();
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.Slash, enemy.Enemy.Position));
        }
    }

    /// <summary>
    /// Ids below zero are looked up among the map entities, the rest among the enemies. The result
    /// is null when the target has no view.
    /// </summary>
    private Vector3? GetTargetPositionById(long id) =>
        id == _playerController.Id ? _playerController.Position
        : id < 0 ? MapEntities.GetValueOrDefault(id)?.MapEntity.Position
        : Enemies.GetValueOrDefault(id)?.MapEntity.Position;

    private void PlayerTakeDamage(long strikerId, bool isFatal, pDamageType damageType)
    {
        if (isFatal)
        {
            // These fields must be set before HitPlayer, which for a fatal hit runs without a wait
            // and raises PlayerHit straight away.
            _playerController.LethalDamageType = damageType;
            _playerController.KillerId = strikerId;
            // Set without a killer, too, or the camera would look for the one of an earlier death.
            _playerController.KillerPosition = Enemies.GetValueOrDefault(strikerId)?.Enemy.Position3I ?? Vector3i.Zero;
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.Dying, _playerController.Position));
        }

        if (Enemies.TryGetValue(strikerId, out var enemy))
        {
            HitPlayer(enemy.Name, enemy.Enemy.Position, isFatal, damageType, true).Forget();
        }
        else if (MapEntities.TryGetValue(strikerId, out var view))
        {
            if (view is IronGolemMobView golem && !isFatal)
                golem.Hit += IronGolemOnHit;
            HitPlayer("", view.MapEntity.Position, isFatal, damageType, true).Forget();
        }
        else
        {
            // The striker isn't in sight, so there is no name and no animation to wait for, and
            // the position is passed as zero.
            HitPlayer("", Vector3.Zero, isFatal, damageType, false).Forget();
        }
    }

    private void IronGolemOnHit() => _playerController.SetEntityImpulse(Vector3.UnitY, GolemThrow);

    private async Task HitPlayer(string striker, Vector3 position, bool isFatal, pDamageType damageType, bool withDelay)
    {
        if (withDelay && !isFatal)
        {
            try
            {
                await Task.Delay(HitDelayMs, _cancellationTokenSource.Token);
            }
            catch (OperationCanceledException)
            {
                // Cancelling the token during the wait drops the hit: the camera stays still and
                // PlayerHit isn't raised.
                return;
            }
        }

        try
        {
            _playerController.TwitchCamera();
            PlayerHit?.Invoke(striker, position, isFatal, damageType);
            // IsEntityNearPlayer is false for everything once the player isn't alive, so this then
            // empties both near sets.
            if (isFatal)
                RemoveFarEntitiesFromLists();
        }
        catch (Exception e)
        {
            // The method isn't awaited, so the exception would be lost.
            Log.Error("Failed to show a hit", e);
        }
    }

    private void MobTakeDamage(IMobEntityView view, bool isFatal, pDamageType damageType)
    {
        var mob = view.Mob;
        view.VisualizeDamage(_environmentController.GetBlockLight(mob.Position3I));
        if (isFatal)
        {
            // A mob that still moves dies when it has arrived.
            if (view.IsMoving)
            {
                // Removing the handler before adding it keeps it attached once. Two fatal events
                // during one walk would otherwise run the death twice.
                view.MovementCompleted -= MobViewOnMovementCompleted;
                view.MovementCompleted += MobViewOnMovementCompleted;
            }
            else
            {
                MobTakeLethalDamage(view);
            }

            // A mob that is still walking is checked here already; MobTakeLethalDamage checks
            // again after Die.
            CheckIfEntityIsInInteractionRange(view);
        }
        else if (mob.Type != MobType.Vex || damageType != pDamageType.Starve)
        {
            // A Vex that loses health by starving is the one case that stays silent.
            Publish(new PlayHurtSoundSignal(mob.Type, mob.Position));
        }
    }

    private void MobViewOnMovementCompleted(IMapEntityView view)
    {
        // The handler serves a single arrival and must come off, or the view would keep it for its
        // next walk.
        view.MovementCompleted -= MobViewOnMovementCompleted;
        // It may have gone back to the pool meanwhile.
        if (view.IsInitialized)
            MobTakeLethalDamage((IMobEntityView)view);
    }

    private void MobTakeLethalDamage(IMobEntityView view)
    {
        var mob = view.Mob;
        view.Die(_playerController.Position);
        // A boss's death sound is sent without a position, that of other mobs with the place where
        // they fell.
        Publish(new PlayDieSoundSignal(mob.Type, mob.IsBoss ? null : mob.Position));
        CheckIfEntityIsInInteractionRange(view);
        AddMobToCorpseList(mob);
    }

    private void BoatTakeDamage(IBoatEntityView view, bool isFatal)
    {
        if (isFatal)
        {
            // The flag has to be set before the check, which takes the boat out of the attack set
            // because it is dead.
            view.LivingEntity.Dead = true;
            CheckIfEntityIsInAttackingRange(view);
        }

        Publish(new PlayMobSoundSignal(MobSpecificAudioType.BoatTakeDamage, view.MapEntity.Position));
    }

    private void EnemyTakeDamage(long strikerId, bool isFatal, pDamageType damageType, IEnemyView view)
    {
        // The manager is told of each hit, but EntityKilled is raised just for the fatal one.
        _enemyViewManager.TakeDamage(view, strikerId, isFatal);
        if (!isFatal)
            return;
        EntityKilled?.Invoke(view.Name, GetStrikerName(strikerId), damageType);
    }

    /// <summary>The player's own name is green.</summary>
    private string GetStrikerName(long strikerId) =>
        strikerId == _playerController.Id ? $"[00FF00]{_playerController.Name}[-]" : GetLivingEntityName(strikerId) ?? "";

    private void EnemyViewManagerOnKillerDataUpdated(long id, Vector3i killerPosition, bool isKillerDead)
    {
        // The enemy may have no view any more; the check does nothing with null.
        if (isKillerDead)
            CheckIfEntityIsInInteractionRange(Enemies.GetValueOrDefault(id));
        // Positions matter just while the player is dead and the news is about his own killer.
        if (_playerController.IsAlive || id != _playerController.KillerId)
            return;
        // The position is still stored below, for the last time: with KillerId at zero, later news
        // about this killer no longer passes the test above.
        if (isKillerDead)
            _playerController.KillerId = 0;
        _playerController.KillerPosition = killerPosition;
    }

    private void AddMobToCorpseList(IMobEntity mob)
    {
        // The block under the mob decides, so a body on the lowest layer of a chunklet counts for
        // the chunklet beneath, where the ground it lies on is.
        var chunklet = Chunklet.ToChunkletPosition(mob.Position3I + Vector3i.Down);
        // A mob already counted stays with its first chunklet, so repeated deaths don't raise the
        // event again.
        if (!_corpses.TryAdd(mob.Id, chunklet))
            return;
        if (_corpseInChunklets.TryGetValue(chunklet, out var bodies))
        {
            bodies.Add(mob.Id);
            return;
        }

        // This is the first body here, so the collider is asked for; later ones just join the set.
        _corpseInChunklets[chunklet] = [mob.Id];
        UpdateChunkletCollider?.Invoke(chunklet, true);
    }

    private void RemoveMobFromCorpseList(IMobEntityView view)
    {
        // The stored chunklet is used rather than the mob's present position, so that the body
        // leaves the same set it was put into.
        if (!_corpses.Remove(view.Mob.Id, out var chunklet) || !_corpseInChunklets.TryGetValue(chunklet, out var bodies))
            return;
        bodies.Remove(view.Mob.Id);
        if (bodies.Count > 0)
            return;
        _corpseInChunklets.Remove(chunklet);
        UpdateChunkletCollider?.Invoke(chunklet, false);
    }
}
