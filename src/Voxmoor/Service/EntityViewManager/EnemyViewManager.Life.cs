/*
 * Shows how another player is hurt, dies and comes back. TakeDamage shows a blow after a short
 * wait, while death and return reach ChangeEnemyAliveStatus from the health in the player's
 * record. The end of the death animation brings a soul from the pool, kept in _soulsList by entity
 * id. The soul's end returns it and switches off the view if that player is still dead.
 */
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using Voxmoor.Enums.Audio;
using Voxmoor.Tools.Utils.Tasks;
using Voxmoor.View.Entity;
using Voxmoor.View.SFX;

namespace Voxmoor.Service.EntityViewManager;

// How other players are hurt, die and come back.
public sealed partial class EnemyViewManager
{
    private const int DamageDelayMs = 300;

    /// <summary>Souls further away aren't seen.</summary>
    private const int MaxSoulSquareDistance = 256;

    public void TakeDamage(IEnemyView? view, long strikerId, bool isFatal)
    {
        if (view != null)
            TakeDamageAsync(view, strikerId, isFatal).Forget();
    }

    private async Task TakeDamageAsync(IEnemyView view, long strikerId, bool isFatal)
    {
        var position = view.Enemy.Position;
        if (strikerId == 0 && view.Enemy.IsHeadInWater)
        {
            PlayAt(PlayerAudioType.Suffocation, position);
            view.PlayBubblesParticle();
        }

        // A fatal blow shows only the drowning effects here; the dying sound comes from
        // ChangeEnemyAliveStatus.
        if (isFatal)
            return;
        try
        {
            await Task.Delay(DamageDelayMs).ToCancelable(CancellationTokenSource.Token);
        }
        catch (OperationCanceledException)
        {
            return;
        }

        // During the wait the player may have died, his view may have gone back to the pool, or
        // the manager may have been released, which clears EnvironmentController.
        if (view.Dead || !view.IsInitialized || EnvironmentController is not { } environment)
            return;
        view.VisualizeDamage(environment.GetBlockLight(view.Enemy.Position3I));
        PlayAt(PlayerAudioType.Pain, position);
    }

    private void ChangeEnemyAliveStatus(IEnemyView view, bool alive)
    {
        if (alive)
        {
            // Resurrect comes first, because SoulFxViewOnSoulDestroy switches off a view that
            // still counts as dead.
            view.Resurrect();
            if (_soulsList.TryGetValue(view.EntityId, out var soul))
                soul.KillTween();
            ChangeEntityLightLevel(view);
            view.CheckVisibility();
            return;
        }

        // Zero health may be reported repeatedly; taking the handler off first keeps it attached
        // just once.
        view.DeathAnimationFinished -= EnemyViewOnDeathAnimationFinished;
        view.DeathAnimationFinished += EnemyViewOnDeathAnimationFinished;
        view.Die();
        KillerDataUpdated?.Invoke(view.EntityId, Vector3i.Zero, true);
        PlayAt(PlayerAudioType.Dying, view.WorldPosition);
    }

    private void EnemyViewOnDeathAnimationFinished(IEnemyView view, Renderer renderer)
    {
        view.DeathAnimationFinished -= EnemyViewOnDeathAnimationFinished;
        if (_soulsList.ContainsKey(view.EntityId))
            return;
        // The limit is 16 units squared: at 15 the soul is seen (225), at 16 it isn't (256). An
        // unseen soul is still made, since its end hides the body.
        var isSeen = view.IsVisible && Vector3.DistanceSquared(ObserverPosition, view.Enemy.Position) < MaxSoulSquareDistance;
        var soul = _soulsPool.Get()!;
        soul.SoulDestroy += SoulFxViewOnSoulDestroy;
        _soulsList[view.EntityId] = soul;
        soul.ShowEnemySoul(view, renderer, isSeen);
    }

    private void SoulFxViewOnSoulDestroy(long id, ISoulFxView soul)
    {
        soul.SoulDestroy -= SoulFxViewOnSoulDestroy;
        _soulsPool.Put(soul);
        _soulsList.Remove(id);
        if (AllEntities.TryGetValue(id, out var view) && view.Dead)
            view.Enabled = false;
    }
}
