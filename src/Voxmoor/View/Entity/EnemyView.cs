/*
 * Holds the life cycle of another player's avatar: Init fills a pooled view, Die and Resurrect
 * switch between the two states, and OnPutToPool strips it for the next player. Enemy keeps the
 * data, and CurrentPlayerBody is the body on show, which a subclass may exchange;
 * HumanoidPlayerBody stays the same throughout. Event subscriptions made in Init have to be undone
 * in OnPutToPool, on the same body. The Dead flag gates movement, light and visibility, so its
 * place among the other steps matters.
 */
using System.Collections;
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Timing;
using GameEngine.Tweening;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Controller.SFX.TeleportSFX;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

/// <remarks>The base class moves the avatar; here is what makes it a player.</remarks>
public abstract partial class EnemyView : LivingMapEntityView, IEnemyView
{
    /// <summary>
    /// Above this remaining share of the battle time the name is steadily red, at or below it the
    /// name pulses.
    /// </summary>
    private const float SteadyBattleShare = 0.3f;
    private const int PulsesPerSecond = 2;

    private static readonly Color BlinkColor = Color.FromBytes(255, 83, 83);
    private static readonly Color FriendColor = Color.FromBytes(115, 255, 83);

    private readonly ITransform _bodyParentTransform;
    /// <summary>
    /// The parent at the time of construction, to which a rider returns after dismounting.
    /// </summary>
    private readonly ITransform? _defaultParentTransform;
    /// <summary>
    /// Null when the body's renderer isn't a skinned one; BakeMesh then does nothing.
    /// </summary>
    private readonly SkinnedRenderer? _skinnedMeshRenderer;
    private ITeleportSFXController? _teleportSFXController;
    private Tween? _bubbles;

    protected EnemyView(
        TestableSceneObject obj, IEnemy enemy, IMaterialResources materialResources, IEngineEventService eventService,
        IPlayerBody playerBody, IEntityMovementInterpolator movementInterpolator)
        : base(obj, enemy, eventService, movementInterpolator, materialResources)
    {
        Enemy = enemy;
        // Both start as the same body; a swap later touches just the current one.
        HumanoidPlayerBody = CurrentPlayerBody = playerBody;
        playerBody.SetParent(obj.Transform);
        playerBody.SetLocalPosition(Vector3.Zero);
        playerBody.Animator.Culling = AnimatorCulling.WhileVisible;
        Renderer = playerBody.BodyRenderer;
        _skinnedMeshRenderer = playerBody.BodyRenderer as SkinnedRenderer;
        _bodyParentTransform = obj.Transform;
        _defaultParentTransform = obj.Transform.Parent;
    }

    public event Action<IEnemyView, Renderer>? DeathAnimationFinished;

    public IEnemy Enemy { get; }
    public IPlayerBody CurrentPlayerBody { get; protected set; }
    public bool Dead => Enemy.Dead;

    public Color Color
    {
        get => Light;
        set
        {
            // Unlike SetLight, this setter also works on the dead, but does nothing before Init.
            if (!IsInitialized)
                return;
            base.SetLight(value);
            SetArmorLight();
        }
    }

    public ClanInfo ClanInfo => Enemy.Info.ClanInfo;
    public long EntityId => Enemy.Id;
    public bool NickCanBeShown => !Dead;
    public virtual bool IsNicknameOverlay => Enemy.IsNicknameOverlay;
    public string Name => Enemy.Name;
    public Vector3 WorldPosition => Enemy.Position + new Vector3(0, Enemy.Height, 0);

    public override bool Enabled
    {
        set
        {
            // A dead player can be hidden but not shown again until Resurrect has cleared the
            // flag.
            if (value && Dead)
                return;
            base.Enabled = value;
            // A hidden animator forgets what the hands do.
            OnAnimatorStateChanged(value);
        }
    }

    protected IPlayerBody HumanoidPlayerBody { get; }
    protected override Animator Animator => CurrentPlayerBody.Animator;
    protected override string TextureName => "";
    /// <summary>
    /// The rotation is the wanted look, not that of the body, which may lag behind.
    /// </summary>
    protected override MapPosition MapPosition => new(Enemy.Position, _headRotation);

    private Renderer ModelRenderer => CurrentPlayerBody.BodyRenderer;

    public override IEnumerator? GetInitializer() => CurrentPlayerBody.GetArmorModelsInitializer();

    public void Init(EnemyInfo info, ITeleportSFXController controller)
    {
        // A view in use ignores further calls.
        if (IsInitialized)
            return;
        _teleportSFXController = controller;
        EnableRenderer(true);
        Enemy.Initialize(info);
        // Drops flags left from the previous use, such as bubbles whose timer was killed on
        // pooling.
        ActiveParticles = EntityParticleType.None;
        SetSkin(info.SkinId);
        CurrentPlayerBody.SetElytraMaterial(MaterialResources);
        var place = new MapPosition(info.MpPosition);
        this.SetPosition(place.WorldPosition);
        Enemy.SetPositionAndBounds(place.WorldPosition);
        SetRotation(place.Rotation);
        OnMovementCompleted();
        MovesIntervalMs = Enemy.Map.MoveActionsIntervalMs;
        // Position and bounds are already set, so movement starts from this place instead of
        // gliding over from an old one.
        InitializeMovement(place.WorldPosition, place.Rotation);
        Obj.name = $"Enemy {info.Name}:{info.Id}";
        LastBlockPosition = Enemy.Position3I;
        IsInitialized = true;
        // Armour and hand item are only stored here; WearArmor and SetHandItem draw them.
        Armor = info.Armor;
        Enemy.CurrentItem = info.Item;
        // Set directly, since the item isn't drawn yet and gestures already depend on the tool
        // type.
        CurrentPlayerBody.CurrentToolType = ToolCollection.Types.GetValueOrDefault(info.Item.Item.Id, ToolType.None);
        Watch(CurrentPlayerBody);
        CurrentPlayerBody.AnimationEventHandler.Died += AnimationEventHandlerOnDied;
        ResetHighlight();
        SubscribeEventsService();
        // The view starts out hidden.
        Enabled = false;
    }

    public void SetSkin(long skinId)
    {
        // The skin belongs to the humanoid body even while another body is shown. The id is kept
        // because SetHighlight has to apply the skin again.
        HumanoidPlayerBody.SetPlayerModelSkin(PlayerSkins.Get(skinId).Texture);
        Enemy.SkinId = skinId;
    }

    public void BakeMesh(Mesh mesh) => _skinnedMeshRenderer?.BakeMesh(mesh);

    public virtual void EnableRenderer(bool isEnabled) => ModelRenderer.SceneObject.SetActive(isEnabled);

    public void BurningParticle(bool isBurning) => SetParticles(EntityParticleType.Fire, isBurning);

    public virtual void PlayStatusEffectWithColor(Color color)
    {
        // Setting a flag that is already on would change nothing, so the effect is switched off
        // and on around the new colour.
        SetParticles(EntityParticleType.StatusEffect, false);
        Enemy.StatusEffectColor = color;
        SetParticles(EntityParticleType.StatusEffect, true);
    }

    public void StopStatusEffect() => SetParticles(EntityParticleType.StatusEffect, false);

    public void PlayBubblesParticle()
    {
        // An older timer would otherwise end the new bubbles too early.
        _bubbles?.Kill();
        SetParticles(EntityParticleType.Bubble, true);
        // The duration is in milliseconds and the tween takes seconds: 1500 becomes 1.5.
        _bubbles = Tweens.Call(EntityParticleType.Bubble.DurationMs() / 1000f, () => SetParticles(EntityParticleType.Bubble, false));
    }

    /// <summary>Red while the player fights, and pulsing when the fight is nearly over.</summary>
    public virtual Color GetNameColor(long ticksNow)
    {
        if (Enemy.IsFriend)
            return FriendColor;
        var info = Enemy.Info;
        // No battle end is set, so the name has the normal light.
        if (info.InBattleTillTick < 1)
            return Light;
        // With an end at 1000 and a length of 400, tick 800 gives 0.5 and a steady red, tick 900
        // gives 0.25 and a pulse. A length of 0 is raised to 1 to avoid dividing by it.
        var share = (info.InBattleTillTick - ticksNow) / (float)Math.Max(1, info.InBattleLengthTick);
        // The sine runs from -1 to 1 and is moved to 0 to 1 as the mix of red and light.
        return share > SteadyBattleShare
            ? BlinkColor
            : Color.Lerp(BlinkColor, Light, (MathF.Sin(PulsesPerSecond * MathF.Tau * FrameTime.Time) + 1) / 2);
    }

    public void Die()
    {
        // Comes first, because dismounting treats the dead differently.
        Enemy.Dead = true;
        StopAllAnimation();
        SetRidingEntity(null);
        // Frame updates skip the dead, so the sitting flags have to be cleared here, after the
        // dismount.
        UpdateSittingAnimation();
        CurrentPlayerBody.Head.LocalRotation = Quaternion.Identity;
        // A block has no death animation to wait for, so the end is reported at once.
        if (CurrentPlayerBody.BodyType == PlayerBodyType.Block)
            AnimationEventHandlerOnDied();
        else if (Animator.IsActiveAndEnabled)
            Animator.SetTrigger(AnimatorParams.IsDying);
    }

    public void Resurrect()
    {
        CurrentPlayerBody.KillTween();
        if (Dead)
        {
            // The dead stay lying until their animator begins anew.
            if (Animator.IsActiveAndEnabled)
                Animator.Rebind();
            SetRotation(Vector3.Zero);
            Enemy.Rotation = Vector3.Zero;
        }

        ResetHighlight();
        // Must precede CheckVisibility, as Enabled refuses to show the dead.
        Enemy.Dead = false;
        CheckVisibility();
    }

    public override void OnPutToPool()
    {
        _bubbles?.Kill();
        // Matches the subscriptions in Init, so the humanoid body has to be the current one by
        // now.
        Unwatch(CurrentPlayerBody);
        CurrentPlayerBody.AnimationEventHandler.Died -= AnimationEventHandlerOnDied;
        CurrentPlayerBody.KillTween();
        // Drops the listeners, so that the next player's death isn't reported to those of this
        // one.
        DeathAnimationFinished = null;
        PutDownArmors();
        if (Animator.IsActiveAndEnabled)
            Animator.Rebind();
        StopAllAnimation();
        base.OnPutToPool();
        SetRidingEntity(null);
        CurrentPlayerBody.SetRotation(Quaternion.Identity);
        StopStatusEffect();
        (Enemy.StatKills, Enemy.StatWins, Enemy.StatGames) = (0, 0, 0);
    }

    protected override void OnDestroy()
    {
        // Releases the humanoid body whichever one is shown; a subclass releases the bodies it
        // adds.
        Tasks.NonCancellable.ExecInMain(() => HumanoidPlayerBody.Release());
        base.OnDestroy();
    }

    /// <summary>
    /// Pair each call with Unwatch: a second subscription would make the handlers run twice.
    /// </summary>
    protected void Watch(IPlayerBody body)
    {
        body.VisibilityChecker.Visible += VisibilityCheckerOnVisible;
        body.VisibilityChecker.Invisible += VisibilityCheckerOnInvisible;
    }

    protected void Unwatch(IPlayerBody body)
    {
        body.VisibilityChecker.Visible -= VisibilityCheckerOnVisible;
        body.VisibilityChecker.Invisible -= VisibilityCheckerOnInvisible;
    }

    /// <summary>
    /// Changes one flag and leaves the others: taking Bubble from Fire and Bubble keeps Fire.
    /// </summary>
    private void SetParticles(EntityParticleType type, bool isOn) =>
        ActiveParticles = isOn ? ActiveParticles | type : ActiveParticles & ~type;

    private void AnimationEventHandlerOnDied() => DeathAnimationFinished?.Invoke(this, Renderer);
}
