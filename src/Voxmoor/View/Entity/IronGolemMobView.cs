/*
 * Shows an iron golem, with marks on its arms for its owner, and tells listeners when its blow
 * lands. The follow order and the name come from the server's record in UpdateEntityInfo and are
 * kept on the model. An animation event leads to OnHit, which empties Hit as it raises it, so
 * whoever waits for a blow must subscribe for each one.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Marks on its arms show the player his own.</remarks>
public sealed class IronGolemMobView : NonArmedMobEntityView, IIronGolemMobView
{
    private const string Body = "Model/Root/HipsCTRL/HipsB/BodyB/";

    [Specify(Body + "ArmTopLB/ArmCLB/MarkHandL")] private readonly Renderer _leftArm = null!;
    [Specify(Body + "ArmTopLB/MarkArmL")] private readonly Renderer _leftForearm = null!;
    [Specify(Body + "ArmTopRB/ArmCRB/MarkHandR")] private readonly Renderer _rightArm = null!;
    [Specify(Body + "ArmTopRB/MarkArmR")] private readonly Renderer _rightForearm = null!;

    private readonly IIronGolemMob _ironGolemMapEntity;

    public IronGolemMobView(
        [Resource("Entity/IronGolem", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IIronGolemMob mob,
        IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
        : base(obj, mob, eventService, materialResources, movementInterpolator)
    {
        _ironGolemMapEntity = mob;
        // Subscribed once for the view and not for each entity, so reuse from the pool doesn't
        // make OnHit run twice.
        AnimationEventHandler.Hit += OnHit;
    }

    /// <summary>Its blow lands. Handlers hear it once.</summary>
    public event Action? Hit;

    /// <summary>
    /// A golem with a name tag shows it even where the base class would show none.
    /// </summary>
    public override bool NickCanBeShown => base.NickCanBeShown || !string.IsNullOrEmpty(_ironGolemMapEntity.NameTag);

    protected override string TextureName => "IronGolem";
    protected override IReadOnlyList<Renderer> SkinParts => [_leftArm, _leftForearm, _rightArm, _rightForearm];

    private bool IsMine => _ironGolemMapEntity.TamingState == TamingState.TamedByMe;

    /// <summary>
    /// White for a golem tamed by anybody, not only for the player's own.
    /// </summary>
    public override Color GetNameColor(long ticksNow) =>
        _ironGolemMapEntity.TamingState != TamingState.Wild ? Color.White : base.GetNameColor(ticksNow);

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // Unless the record says otherwise.
        _ironGolemMapEntity.FollowOwner = IsMine;
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        // Its blow throws up a player who looks elsewhere, too.
        Animator.Culling = AnimatorCulling.AlwaysAnimate;
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        // A record may carry only some of the fields. Those it lacks keep their last value instead
        // of falling back to a default.
        if (mapEntity.HasShouldFollow)
            _ironGolemMapEntity.FollowOwner = mapEntity.ShouldFollow;
        if (mapEntity.HasName)
            _ironGolemMapEntity.NameTag = mapEntity.Name;
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        (_ironGolemMapEntity.TamingState, _ironGolemMapEntity.NameTag) = (TamingState.Wild, null);
        // Whoever still waits for a blow of this entity must not hear one of the next entity that
        // uses the view.
        Hit = null;
    }

    protected override void IdleAnimation()
    {
        base.IdleAnimation();
        // The second layer has to go idle too. The state is looked for first, as the animator's
        // controller may have no such state in that layer.
        if (!IsMoving && Animator.IsActiveAndEnabled && Animator.HasState(1, Idle))
            Animator.Play(Idle, 1);
    }

    protected override void DressUp(bool isAlive)
    {
        // The marks go out when the golem dies and stay dark for players who don't own it.
        foreach (var mark in SkinParts)
            mark.Enabled = isAlive && IsMine;
    }

    private void OnHit()
    {
        // Cleared before the call, so a handler that subscribes again while it runs is kept for
        // the next blow.
        var handlers = Hit;
        Hit = null;
        handlers?.Invoke();
    }
}
