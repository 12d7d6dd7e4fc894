/*
 * Forms the base on which views of moving things are built, between an entity model and the
 * engine's frame event. The constructor hooks the model's Grounded event and passes it on without
 * the id. Frame updates are opt-in: a subclass overrides EngineEventServiceOnUpdate and calls
 * SubscribeEventsService to receive them. Cleanup hangs on OnDestroy, which unhooks both sources,
 * and not on Release, which throws.
 */
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;

namespace Voxmoor.View.Entity;

/// <summary>Shows something that moves. Holds the model and keeps the scene object where the model is.</summary>
public class EntityView : TestableComponent, IEntityView
{
    protected readonly Log Log;
    protected readonly IEntity _model;
    private bool _isSubscribed;

    public EntityView(TestableSceneObject obj, IEntity model, IEngineEventService eventService) : base(obj)
    {
        _model = model ?? throw new NullReferenceException("Model cannot be null");
        EngineEventService = eventService;
        Log = LogGroup.Entity.GetLogger(this);
        model.Grounded += ModelOnGrounded;
    }

    public event Action? Grounded;

    protected IEngineEventService EngineEventService { get; }

    /// <summary>
    /// Switches the model along with the view, model first, so the two can't disagree about being
    /// enabled.
    /// </summary>
    public override bool Enabled
    {
        set
        {
            _model.Enabled = value;
            base.Enabled = value;
        }
    }

    public Color32 CalcPotionLiquidColor(IReadOnlyDictionary<pStatusEffectType, int> typeLevelDictionary) =>
        StatusEffectColors.Mix(typeLevelDictionary);

    /// <summary>Views of entities end with their scene objects.</summary>
    public virtual IList<IReleasable> Release() => throw new InvalidOperationException(
        "This method is not meant to be called: override OnDestroy instead, and don't release entity views");

    protected void SubscribeEventsService()
    {
        // A second subscription would run the update handler twice a frame, so repeated calls stop
        // here.
        if (_isSubscribed)
            return;
        _isSubscribed = true;
        EngineEventService.Update += EngineEventServiceOnUpdate;
    }

    protected void UnsubscribeEventsService()
    {
        _isSubscribed = false;
        // Removing a handler that isn't attached does nothing, which lets OnDestroy call this
        // without asking whether updates were ever subscribed.
        EngineEventService.Update -= EngineEventServiceOnUpdate;
    }

    /// <summary>Once a frame.</summary>
    protected virtual void EngineEventServiceOnUpdate()
    {
    }

    protected override void OnDestroy()
    {
        _model.Grounded -= ModelOnGrounded;
        UnsubscribeEventsService();
        base.OnDestroy();
    }

    private void ModelOnGrounded(long id) => Grounded?.Invoke();
}
