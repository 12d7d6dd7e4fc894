/*
 * Shows chat messages as bubbles over the players who wrote them. Create takes a bubble from the
 * pool and files it under the entity's id, and each LateUpdate turns the bubbles to the camera. A
 * bubble goes back to the pool when it has faded, is pushed out by newer ones, its player is
 * removed, chat is switched off or the controller is released.
 */
using System.Text.RegularExpressions;
using GameEngine.Scene;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Model.Persistence;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View.Entity;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.HUD.ChatBubbles;
using Zorv.Controller;

namespace Voxmoor.Controller.Game.HUD.ChatBubbles;

/// <summary>Up to three bubbles over every player, the newest at the bottom.</summary>
public sealed partial class ChatBubblesController : BaseController, IChatBubblesController
{
    private const int MaxDisplayedMessages = 3;
    private const uint PoolCapacity = 128;

    /// <summary>
    /// Bubbles by entity id, oldest first. A list may be empty once its bubbles have faded.
    /// </summary>
    private readonly Dictionary<long, List<IChatBubbleView>> _currentTargets = [];
    private readonly IPoolableFactory<IChatBubbleView> _factory;
    private readonly IEngineEventService _eventService;
    private readonly Transform _camera;

    public ChatBubblesController(IPoolableFactory<IChatBubbleView> factory, IPlayerController playerController, IEngineEventService eventService)
    {
        (_factory, _eventService, _camera) = (factory, eventService, playerController.Camera.Transform);
        _factory.Resize(PoolCapacity);
        _eventService.LateUpdate += OnLateUpdate;
    }

    private static bool Enabled => Prefs.EnableChat.Value && Prefs.EnableChatBubbles.Value;

    public void Create(IEnemyView enemyView, string message)
    {
        if (!Enabled || string.IsNullOrEmpty(message))
            return;
        if (!_currentTargets.TryGetValue(enemyView.EntityId, out var bubbles))
            _currentTargets[enemyView.EntityId] = bubbles = [];
        // Makes room before adding: with three shown, the oldest goes, two move up and the new one
        // is the third.
        if (bubbles.Count == MaxDisplayedMessages)
            Remove(bubbles[0]);
        foreach (var older in bubbles)
            older.PlayMoveUp();
        var bubble = _factory.Create();
        bubble.Initialize(enemyView.CurrentPlayerBody.Obj.Transform, enemyView.EntityId, Tag().Replace(message, ""));
        bubble.FadeOutCompleted += Remove;
        bubbles.Add(bubble);
    }

    public override IList<IReleasable> Release()
    {
        RemoveAll();
        _eventService.LateUpdate -= OnLateUpdate;
        _factory.PutAll();
        var next = base.Release();
        // The factory is handed to the caller for release, after its bubbles are back.
        if (_factory is IReleasable factory)
            next.Add(factory);
        return next;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<EnemyRemovedSignal>(signal => RemoveAll(signal.Id));
    }

    /// <summary>
    /// Matches markup in square brackets: "[b]Hi[/b]" becomes "Hi", while "[]" stays, as something
    /// must stand between them.
    /// </summary>
    [GeneratedRegex(@"\[[^]]+\]")]
    private static partial Regex Tag();

    private void OnLateUpdate()
    {
        // Checked each frame, so switching chat off clears bubbles already shown.
        if (!Enabled)
        {
            RemoveAll();
            return;
        }

        foreach (var bubbles in _currentTargets.Values)
        {
            foreach (var bubble in bubbles)
                bubble.UpdateRotation(_camera);
        }
    }

    private void Remove(IChatBubbleView bubble)
    {
        // Only a bubble still listed is put back, so one already removed is not pooled twice.
        if (_currentTargets.TryGetValue(bubble.TargetId, out var bubbles) && bubbles.Remove(bubble))
            _factory.Put(bubble);
    }

    private void RemoveAll(long id)
    {
        if (!_currentTargets.Remove(id, out var bubbles))
            return;
        foreach (var bubble in bubbles)
            _factory.Put(bubble);
    }

    private void RemoveAll()
    {
        // The keys are copied, because RemoveAll(id) takes entries out during the loop.
        foreach (var id in _currentTargets.Keys.ToArray())
            RemoveAll(id);
    }
}
