/*
 * Gives a living entity's view its skin, outline and animator control. Initialize stores the
 * colour, derives the skin from it and puts the usual material on. EnableAnimator switches the
 * animator for longer, while Enabled may wake it for a single frame so that a view coming back has
 * a proper pose. Subclasses supply Animator and TextureName and can override the hooks for
 * materials, skins and walking.
 */
using GameEngine.Animation;
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Voxmoor.Model.Common;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Tools.Utils.Tasks;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Adds skins, the outline of friends and the animator.</remarks>
public abstract class LivingMapEntityView(
    TestableSceneObject obj, ILivingMapEntity livingMapEntity, IEngineEventService eventService,
    IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources)
    : MapEntityView(obj, livingMapEntity, eventService, movementInterpolator, materialResources), ILivingMapEntityView
{
    private const float MaxWalkAnimSpeed = 2;

    /// <summary>
    /// The lasting wish of EnableAnimator. Animator.Enabled can differ from it for a frame while
    /// ResetAnimator runs.
    /// </summary>
    private bool _isAnimatorShouldBeEnabled = true;

    public ILivingMapEntity LivingEntity { get; } = livingMapEntity;
    public virtual bool CanBeHighlighted => LivingEntity.CanBeHighlighted && IsInitialized;
    public bool Highlighted { get; protected set; }
    public bool IsSupportOutline => true;

    protected int SkinIndex { get; private set; }
    protected Texture? SkinTexture { get; private set; }
    protected abstract Animator Animator { get; }
    protected virtual int MaxSkinIndex => 0;
    protected abstract string TextureName { get; }
    protected virtual EntityMaterialType DefaultEntityMaterial => EntityMaterialType.Opaque;
    protected virtual EntityMaterialType OutlineEntityMaterial => EntityMaterialType.Outline;
    protected virtual float MinWalkAnimSpeed => 0;

    protected int EntityColor
    {
        get => LivingEntity.EntityColor;
        set => LivingEntity.EntityColor = value;
    }

    protected EntityParticleType ActiveParticles
    {
        get => LivingEntity.ActiveParticles;
        set
        {
            // Listeners hear only of real changes.
            if (LivingEntity.ActiveParticles == value)
                return;
            LivingEntity.ActiveParticles = value;
            OnActiveParticlesUpdated();
        }
    }

    public override bool Enabled
    {
        set
        {
            base.Enabled = value;
            // A view shown again with its animator off would keep an old pose, so it is animated
            // for a frame.
            if (value && !Animator.Enabled)
                ResetAnimator().Forget();
        }
    }

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        // The colour must be stored before the next line, as GetInitialSkinIndex reads it.
        // Negative colours count as 0.
        EntityColor = Math.Max(0, mapEntity.Color);
        SetSkin(GetInitialSkinIndex());
        ResetHighlight();
    }

    public void EnableAnimator(bool isEnabled)
    {
        if (_isAnimatorShouldBeEnabled == isEnabled)
            return;
        _isAnimatorShouldBeEnabled = isEnabled;
        Animator.Enabled = isEnabled;
        // Starts again from the bound pose rather than from where the animation was stopped.
        if (isEnabled)
            Animator.Rebind();
        OnAnimatorStateChanged(isEnabled);
    }

    public virtual void PlayWalkAnimation(bool isWalk)
    {
    }

    public virtual void SetHighlight(bool state)
    {
        if (Highlighted == state)
            return;
        // The material goes on before the outline's colour and width, which are set on the
        // renderer that now carries it.
        SetBodyMaterial(state ? OutlineEntityMaterial : DefaultEntityMaterial);
        if (state)
            ShowOutline();
        Highlighted = state;
    }

    public virtual void UpdateOutlineWidth(float width) => Renderer.SetOutlineWidth(width);

    /// <summary>Tells of every step, not only of those into other blocks.</summary>
    public override bool CheckPosition3IChange()
    {
        // The base class has raised the event with true if the block changed, so false is sent
        // only otherwise: one event for each check.
        if (!base.CheckPosition3IChange())
            OnPositionChanged(false);
        return false;
    }

    public override void OnPutToPool()
    {
        SkinIndex = 0;
        SkinTexture = null;
        EntityColor = 0;
        // Must come before the base call, which drops the listeners: they still have to hear that
        // the particles end.
        ActiveParticles = EntityParticleType.None;
        base.OnPutToPool();
    }

    /// <summary>Puts the usual material on, whatever was there.</summary>
    protected void ResetHighlight()
    {
        // Pretends the outline is on, since SetHighlight does nothing when the state is already
        // the wanted one.
        Highlighted = true;
        SetHighlight(false);
    }

    protected void ShowOutline()
    {
        UpdateOutlineColor();
        UpdateOutlineWidth(EntityViewService.OutlineWidth);
    }

    protected virtual void SetBodyMaterial(EntityMaterialType type) => Renderer.SharedMaterial = GetEntityMaterial(type);

    protected virtual void UpdateOutlineColor() => Renderer.SetOutlineColor(GameConstants.OutlineColor);

    /// <summary>
    /// Takes the low four bits of the colour and wraps them to the skins there are. Colour 21 gives
    /// 5, and with a MaxSkinIndex of 3 that becomes skin 1. With a MaxSkinIndex of 0 the result is
    /// 0.
    /// </summary>
    protected virtual int GetInitialSkinIndex() => (EntityColor & 15) % (MaxSkinIndex + 1);

    protected virtual void SetSkin(int index)
    {
        SkinIndex = index;
        // An entity with a single skin asks for its texture without an index.
        SkinTexture = MaterialResources.GetMapEntitySkinTexture(TextureName, MaxSkinIndex >= 1 ? index : null);
        Renderer.SetTexture(SkinTexture);
    }

    protected virtual void OnAnimatorStateChanged(bool isEnabled)
    {
    }

    protected virtual void UpdateWalkAnimationSpeed()
    {
        if (Animator.IsActiveAndEnabled)
        {
            // The size is limited and the sign put back, so walking backwards at -3 plays at -2
            // and doesn't turn into forward steps.
            Animator.SetFloat(
                AnimatorParams.MovementSpeedMultiplier,
                MathU.Sign(WalkAnimationSpeed) * MathU.Clamp(MathU.Abs(WalkAnimationSpeed), MinWalkAnimSpeed, MaxWalkAnimSpeed));
        }
    }

    // One frame in the right pose, for those whose limbs stand still at a distance.
    private async Task ResetAnimator()
    {
        Animator.Enabled = true;
        Animator.Rebind();
        try
        {
            await TaskUtils.SkipCurrentFrame();
        }
        catch (OperationCanceledException)
        {
            return;
        }

        // Asked after the wait, because EnableAnimator may have been called meanwhile or the
        // animator may be gone.
        if (!_isAnimatorShouldBeEnabled && Animator.IsAlive)
            Animator.Enabled = false;
    }
}
