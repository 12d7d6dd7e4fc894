/*
 * Keeps a view with games, wins and kills attached to each enemy announced by a signal, and turns
 * these views by the camera on every late update. Views come from a pooled factory and go back to
 * it when the enemy is hidden or the controller released. While it is disabled, the signals have
 * no effect.
 */
using GameEngine.Scene;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Model.Entity;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View.Entity;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.UserStats;
using Zorv.Controller;

namespace Voxmoor.Controller.Game.UserStats;

public sealed class UserStatsController : BaseController, IUserStatsController
{
    private const uint PoolCapacity = 32;

    /// <summary>
    /// Keyed by entity id. Create uses the id of the enemy's view, the other signals that of the
    /// enemy, so both must agree.
    /// </summary>
    private readonly Dictionary<long, IUserStatsView> _currentTargets = [];
    private readonly IPoolableFactory<IUserStatsView> _factory;
    private readonly IEngineEventService _eventService;
    private readonly Transform _camera;
    private bool _enabled;

    public UserStatsController(IPoolableFactory<IUserStatsView> factory, IPlayerController playerController, IEngineEventService eventService)
    {
        (_factory, _eventService, _camera) = (factory, eventService, playerController.Camera.Transform);
        _factory.Resize(PoolCapacity);
    }

    /// <summary>Only then it needs the frames.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            // Without this, setting true twice would attach the handler twice and one false would
            // leave it running.
            if (_enabled == value)
                return;
            _enabled = value;
            if (value)
                _eventService.LateUpdate += OnLateUpdate;
            else
                _eventService.LateUpdate -= OnLateUpdate;
        }
    }

    public override IList<IReleasable> Release()
    {
        // Stops the frame updates first, so none of them meets views that are already back in the
        // pool.
        Enabled = false;
        _currentTargets.Clear();
        _factory.PutAll();
        var next = base.Release();
        if (_factory is IReleasable factory)
            next.Add(factory);
        return next;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowUserStatsSignal>(signal => Create(signal.EnemyView));
        Subscribe<UserStatsUpdatedSignal>(signal => UpdateStats(signal.Enemy));
        Subscribe<HideUserStatsSignal>(signal => Remove(signal.EnemyId));
    }

    /// <summary>
    /// With 12 games, 3 wins and 7 kills this gives 🕹12🍷3🗡7.
    /// </summary>
    private static string Text(IEnemy enemy) => $"🕹{enemy.StatGames}🍷{enemy.StatWins}🗡{enemy.StatKills}";

    private void Create(IEnemyView enemyView)
    {
        // A repeated signal keeps the existing view. A second one would replace it in the
        // dictionary, and the first could no longer be put back by Remove.
        if (!Enabled || _currentTargets.ContainsKey(enemyView.EntityId))
            return;
        var view = _factory.Create();
        view.Initialize(enemyView.CurrentPlayerBody.Obj.Transform, Text(enemyView.Enemy));
        _currentTargets[enemyView.EntityId] = view;
    }

    private void UpdateStats(IEnemy enemy)
    {
        if (Enabled && _currentTargets.TryGetValue(enemy.Id, out var view))
            view.UpdateStats(Text(enemy));
    }

    private void Remove(long enemyId)
    {
        // Takes the view out of the dictionary before pooling it, so that OnLateUpdate no longer
        // turns it.
        if (Enabled && _currentTargets.Remove(enemyId, out var view))
            _factory.Put(view);
    }

    private void OnLateUpdate()
    {
        foreach (var view in _currentTargets.Values)
            view.UpdateRotation(_camera);
    }
}
