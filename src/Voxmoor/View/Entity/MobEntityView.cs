/*
 * Turns a mob's server records into health, particles, equipment and animation, and looks after
 * the body's materials and colours. Initialize clears what a pooled view still carries and passes
 * the first record to UpdateEntityInfo, which later records go through as well. Calls that change
 * light, outline, skin or material go to the base class and are then repeated on SkinParts.
 * Invisibility runs through EnableRenderer, whose flag decides which materials the body gets.
 * OnPutToPool stops the tweens and undoes the rest, so it has to run before the view is used
 * again.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Tweening;
using Testables;
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Entity.Particles;
using Voxmoor.View.Materials;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

/// <remarks>Turns the server's records into what the body does. What one kind does beyond that is in its own class.</remarks>
public abstract partial class MobEntityView : LivingMapEntityView, IMobEntityView, IEntityNickname
{
    protected static readonly int Eat = Animator.HashOf("Eat");
    protected static readonly int Idle = Animator.HashOf("Idle");
    private static readonly int MovementType = Animator.HashOf("MovementType");
    /// <summary>
    /// One list shared by all views, so UpdateInventory must not change what it is given.
    /// </summary>
    private static readonly Google.Protobuf.Collections.RepeatedField<pItemStack> EmptyInventory = [];
    private static readonly Color WildNameColor = new(1, 0.3254902f, 0.3254902f);

    [Specify("Model")] protected readonly AnimationEventHandler AnimationEventHandler = null!;
    [Specify("Model")] protected readonly SceneObject ModelContainerGO = null!;
    [Specify("Model/mob")] protected readonly SceneObject MobSceneObject = null!;
    [Specify("Model")] private readonly Animator _animator = null!;
    [Specify("Model/mob")] private readonly SkinnedRenderer _bodyRenderer = null!;
    [Specify("Model/mob")] private readonly VisibilityChecker _visibilityChecker = null!;
    [Specify("Model/PhysicsModel")] private readonly SceneObject _physicsModel = null!;

    /// <summary>What the body should do, whether it can be seen or not.</summary>
    private readonly Dictionary<int, bool> _poses = [];

    private Tween? _damageTweenColor;

    protected MobEntityView(
        TestableSceneObject obj, IMobEntity modelEntity, IEngineEventService eventService, IMaterialResources materialResources,
        IEntityMovementInterpolator movementInterpolator)
        : base(obj, modelEntity, eventService, movementInterpolator, materialResources)
    {
        Mob = modelEntity;
        Renderer = _bodyRenderer;
        // Subscribed here and not in Initialize, which runs again for each reuse and would add the
        // handlers twice.
        _visibilityChecker.Visible += VisibilityCheckerOnVisible;
        _visibilityChecker.Invisible += VisibilityCheckerOnInvisible;
        AnimationEventHandler.Died += AnimationEventHandlerOnDied;
    }

    public IMobEntity Mob { get; }
    /// <summary>
    /// OnPutToPool sets the level to 0, so a reused view shows no name until a record brings a
    /// level.
    /// </summary>
    public virtual bool NickCanBeShown => Mob.Level != 0;
    public virtual bool IsNicknameOverlay => false;
    public virtual string Name => Mob.ToString() ?? "";
    /// <summary>
    /// The top of the body: at y 64 with a height of 1.5 this gives y 65.5.
    /// </summary>
    public virtual Vector3 WorldPosition => Mob.Position + new Vector3(0, Mob.Height, 0);

    /// <summary>The dead lie for a while, and end in smoke.</summary>
    public override int DelayTimeBeforeRemoval =>
        Mob.Dead ? EntityParticles.GetDurationMs(EntityParticleType.Explosion) + (int)(PhysicsDeathAnimation.AnimationLength * 1000) : 0;

    public override bool Enabled
    {
        set
        {
            // The base call comes first, because RestorePoses does nothing while the animator is
            // inactive.
            base.Enabled = value;
            if (value)
                RestorePoses();
        }
    }

    protected override Animator Animator => _animator;
    protected override float MinWalkAnimSpeed => 0.5f;
    /// <summary>
    /// Falls back to the base material if the mob is visible, or if it has no InvisibilityMaterial;
    /// in the second case the whole body is hidden anyway.
    /// </summary>
    protected override EntityMaterialType DefaultEntityMaterial => (IsEnabledRenderer ? null : InvisibilityMaterial) ?? base.DefaultEntityMaterial;
    protected override EntityMaterialType OutlineEntityMaterial => (IsEnabledRenderer ? null : InvisibilityMaterial) ?? base.OutlineEntityMaterial;

    /// <summary>False while the mob is invisible.</summary>
    protected bool IsEnabledRenderer { get; private set; } = true;

    /// <summary>What an invisible body wears while the rest stays to be seen: eyes, or what it holds. Without it, all of it is hidden.</summary>
    protected virtual EntityMaterialType? InvisibilityMaterial => null;

    protected MobMovementType CurrentMovementType { get; set; }
    protected PhysicsDeathAnimation DeathAnimation { get; } = new();

    /// <summary>Loose parts that wear the body's skin.</summary>
    protected virtual IReadOnlyList<Renderer> SkinParts => [];

    /// <summary>What turns red when it is hit.</summary>
    protected virtual IReadOnlyList<Renderer> HurtParts => [Renderer, .. SkinParts];

    public virtual Color GetNameColor(long ticksNow) => WildNameColor;

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // A pooled view may still be dead, and dead mobs ignore updates.
        Mob.Dead = false;
        // Cleared before the first record is read, or the poses of the view's former mob would be
        // replayed on the new one.
        _poses.Clear();
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        ActiveParticles = EntityParticleType.None;
        if (mapEntity.HasLevel)
            Mob.Level = mapEntity.Level;
        Animator.Culling = AnimatorCulling.WhileVisible;
        UpdateEntityInfo(mapEntity);
        // Poses from the first record wait in _poses and reach the animator once Enabled is set to
        // true.
        Enabled = false;
        DressUp(true);
    }

    /// <summary>
    /// A record may hold only some of the fields. One that is absent leaves its state alone, while
    /// one that is present with false or an empty list switches things off.
    /// </summary>
    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        if (mapEntity.HasIsBurning)
            SetParticles(EntityParticleType.Fire, mapEntity.IsBurning);
        if (mapEntity.StatusEffects is { } effects)
            UpdateStatusEffects(effects.StatusEffects);
        if (mapEntity.Inventory is { } inventory)
            UpdateInventory(inventory.ItemStacks);
        // The maximum goes first, so it is already in place when SetHealth runs.
        if (mapEntity.HasMaxHealth)
            Mob.MaxHealth = (int)mapEntity.MaxHealth;
        if (mapEntity.HasHealth)
            Mob.SetHealth((int)mapEntity.Health);
        switch (mapEntity.MobAnimation)
        {
            case pMobAnimation.NoAnimation:
                Mob.IsPlayingIdle = false;
                SetMovement(MobMovementType.Run, false);
                break;
            case pMobAnimation.Running:
                SetMovement(MobMovementType.Run, true);
                break;
            // The when clause guards both idle values. Without it each record would call
            // IdleAnimation again.
            case pMobAnimation.Idle1 or pMobAnimation.Idle2 when !Mob.IsPlayingIdle:
                IdleAnimation();
                break;
        }
    }

    public override void SetLight(Color color)
    {
        base.SetLight(color);
        foreach (var part in SkinParts)
            part.SetColor(color);
    }

    public override void UpdateOutlineWidth(float width)
    {
        base.UpdateOutlineWidth(width);
        foreach (var part in SkinParts)
            part.SetOutlineWidth(width);
    }

    /// <summary>A red flash.</summary>
    public override void VisualizeDamage(Color light)
    {
        // A dead body takes the light colour at once, without a flash.
        if (Mob.Dead)
            Renderer.SetColor(light);
        else if (_damageTweenColor is not { IsPlaying: true })
            _damageTweenColor = Tweens.Sequence().Append(Fade(Color.Red)).Append(Fade(light));
    }

    public virtual void AttackAnimation() => PlayState(AnimatorParams.Attack);

    public override void PlayWalkAnimation(bool isWalk) => SetMovement(MobMovementType.Walk, isWalk);

    public override void OnPutToPool()
    {
        // Ends the fall and the pending particle timers, which carry this view as target. The
        // damage flash has no such target and is killed through its own field.
        Tweens.Kill(this);
        _damageTweenColor?.Kill();
        base.OnPutToPool();
        Mob.Level = 0;
        Mob.IsPlayingIdle = false;
        EnableRenderer(true);
        // Needed besides EnableRenderer: with an InvisibilityMaterial that method only changes
        // materials, and a body hidden at the end of its death would stay hidden.
        ModelContainerGO.SetActive(true);
        UpdateInventory(EmptyInventory);
        DeathAnimation.Reset();
        // Only the field changes here; the animator gets the value with the next
        // UpdateMovementState.
        CurrentMovementType = MobMovementType.Stop;
    }

    /// <param name="itemStacks">What it holds and wears.</param>
    protected abstract void UpdateInventory(IList<pItemStack> itemStacks);

    protected override void SetSkin(int index)
    {
        base.SetSkin(index);
        foreach (var part in SkinParts)
            part.SetTexture(SkinTexture);
    }

    protected override void SetBodyMaterial(EntityMaterialType type)
    {
        base.SetBodyMaterial(type);
        // The body shows through their holes: eyes are a second head that is clear but for the eyes.
        var cutOut = GetEntityMaterial(type switch
        {
            EntityMaterialType.Opaque => EntityMaterialType.Transparent,
            EntityMaterialType.Outline => EntityMaterialType.OutlineTransparent,
            _ => type,
        });
        foreach (var part in SkinParts)
            part.SharedMaterial = cutOut;
    }

    protected override void UpdateOutlineColor()
    {
        base.UpdateOutlineColor();
        foreach (var part in SkinParts)
            part.SetOutlineColor(GameConstants.OutlineColor);
    }

    /// <summary>Hides and shows those who drink invisibility.</summary>
    protected virtual void EnableRenderer(bool state)
    {
        // Set before anything else, because DefaultEntityMaterial and OutlineEntityMaterial read
        // it when the material is chosen below.
        IsEnabledRenderer = state;
        Renderer.CastsShadows = state;
        if (InvisibilityMaterial == null)
        {
            ModelContainerGO.SetActive(state);
            // Showing the container again brings back an animator without its poses. After hiding,
            // the call returns at once.
            RestorePoses();
        }
        else
        {
            // Highlighted is checked so that a change of visibility doesn't drop the outline from
            // a selected mob.
            SetBodyMaterial(Highlighted ? OutlineEntityMaterial : DefaultEntityMaterial);
        }
    }

    /// <summary>
    /// Adds or removes one flag and keeps the others, so Fire and StatusEffect can show together.
    /// </summary>
    protected void SetParticles(EntityParticleType type, bool isOn) =>
        ActiveParticles = isOn ? ActiveParticles | type : ActiveParticles & ~type;

    /// <summary>Shows particles for a time; meanwhile they can't end earlier than asked for.</summary>
    protected void ShowParticles(EntityParticleType type, int milliseconds)
    {
        SetParticles(type, true);
        // The tween takes seconds, so 1500 becomes 1.5. With this view as target, the timer dies
        // when the view goes to the pool and can't switch off particles of the next mob.
        Tweens.Call(milliseconds / 1000f, () => SetParticles(type, false)).SetTarget(this);
    }

    private Tween Fade(Color end)
    {
        // HurtParts builds a new list on each read here, so it is taken once and not on each step
        // of the tween.
        var parts = HurtParts;
        // The body's colour is the starting point for all parts, which keeps them in step even if
        // one had another colour before.
        return Tweens.To(() => Renderer.GetColor().ToVector4(), Show, end.ToVector4(), 0.25f);

        void Show(Vector4 color)
        {
            foreach (var part in parts)
                part.SetColor(Color.FromVector4(color));
        }
    }

    private void UpdateStatusEffects(IReadOnlyCollection<pStatusEffect> effects)
    {
        // EnableRenderer could otherwise switch the container back on after the death has hidden
        // it.
        if (Mob.Dead)
            return;
        var levels = new Dictionary<pStatusEffectType, int>();
        foreach (var effect in effects)
            levels[effect.Type] = effect.Level;
        // Any list without Invisibility shows the body again, an empty one included.
        EnableRenderer(!levels.ContainsKey(pStatusEffectType.Invisibility));
        // With no effects the old colour is kept, as the particles that go with it are switched
        // off below.
        if (levels.Count > 0)
            Mob.StatusEffectColor = CalcPotionLiquidColor(levels);
        SetParticles(EntityParticleType.StatusEffect, levels.Count > 0);
    }
}
