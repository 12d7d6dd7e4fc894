/*
 * Drives the first-person hands: the constructor builds the bare hand, orders the clip layers and
 * hooks the events that clips raise, and Init makes the hands visible. Changes of gesture go
 * through UpdateHandGestureAnimation to the methods that start or end clips. Clip events come back
 * the other way, as block hits, food particles and the steps of a draw. Body motions have empty
 * bodies here, while bubbles, fire and status effects are passed to the player's entity view.
 * Release undoes the hooks.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Controller.Game.Survival;
using Voxmoor.Data;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Protocol;
using Voxmoor.View.Entity.Particles;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <summary>Moves the hands that the player sees of itself.</summary>
public partial class FpAnimationView : IAnimationView
{
    private const string WalkAnimation = "WalkTool";
    private const string DigAnimation = "DigTool";
    private const string BuildAnimation = "BuildTool";
    private const string EatBegin = "EatBegin";
    private const string EatDo = "EatDo";
    private const string EatEnd = "EatEnd";
    private const string BowBegin = "BowBegin";
    private const string BowLoop = "BowLoop";
    private const string BowEnd = "BowEnd";
    private const string CrossbowAnimation = "CrossbowCharging";
    private const string RightShieldAnimation = "RightShieldBlocking";
    private const string LeftShieldAnimation = "LeftShieldBlocking";

    private static readonly Quaternion EmptyHandRotation = Rotations.FromEuler(0, -80, 0);

    private readonly IPlayerHand _playerHand;
    private readonly IHandBuilder _handBuilder;
    private readonly IMaterialResources _materialResources;
    private readonly IPlayerEntityView _playerEntityView;
    private readonly IToolMeshFactory _toolMeshFactory;
    private readonly IPlayer _player;
    private readonly IGenericFactory<IPumpkinBlurController> _pumpkinBlurFactory;
    private readonly IEntityFoodParticles _entityFoodParticles;
    /// <summary>
    /// Where food particles arise; it wraps the right hand's model.
    /// </summary>
    private readonly EngineTransform _handTransform;
    /// <summary>
    /// Filled once in the constructor, then put back on the renderer by SetSkin whenever the hand
    /// is empty.
    /// </summary>
    private readonly Mesh _emptyHandMesh = new() { Name = "Hand" };
    /// <summary>
    /// Null until a pumpkin is first worn, and again after Release.
    /// </summary>
    private IPumpkinBlurController? _pumpkinBlur;
    private bool _enabled;
    /// <summary>
    /// Whether steps should resume after another clip. PlayWalkAnimation works it out and WalkOn
    /// reads it, so it is as fresh as the last walk call.
    /// </summary>
    private bool _isMoving;

    public FpAnimationView(
        IPlayerHand playerHand, IHandBuilder handBuilder, IMaterialResources materialResources, IPlayerEntityView playerEntityView,
        IToolMeshFactory toolMeshFactory, IPlayer player, IGenericFactory<IPumpkinBlurController> pumpkinBlurFactory,
        IEntityFoodParticles entityFoodParticles)
    {
        _playerHand = playerHand;
        _handBuilder = handBuilder;
        _materialResources = materialResources;
        _playerEntityView = playerEntityView;
        _toolMeshFactory = toolMeshFactory;
        _player = player;
        _pumpkinBlurFactory = pumpkinBlurFactory;
        _entityFoodParticles = entityFoodParticles;
        _handTransform = new EngineTransform(playerHand.ModelSceneObject);
        playerHand.ModelSceneObject.Transform.LocalRotation = EmptyHandRotation;
        handBuilder.BuildTool().ToMesh(_emptyHandMesh, playerHand.ModelRenderer);
        _emptyHandMesh.RecalculateNormals();

        // Blows cover whatever else the hand does.
        Hand[BuildAnimation].Layer = 1;
        Hand[RightShieldAnimation].Layer = 2;
        Hand[DigAnimation].Layer = 3;
        // StopLeftHandShieldBlocking takes a speed above 0 for a raised shield, so 0 marks one
        // that hasn't been raised yet.
        LeftHand[LeftShieldAnimation].Speed = 0;
        var events = playerHand.AnimationEventHandler;
        events.HitTargetBlock += OnHitTargetBlock;
        events.Eat += OnEat;
        events.BowStepOne += OnBowStepOne;
        events.BowStepTwo += OnBowStepTwo;
        events.CrossbowStep1 += OnCrossbowStep1;
        events.CrossbowStep2 += OnCrossbowStep2;
        events.CrossbowStep3 += OnCrossbowStep3;
        // _enabled is still false at this point, so this hides the right hand until Enabled is
        // set.
        UpdateVisibility();
    }

    public event Action? AnimationHitTargetBlock;
    public event Action<float>? RangeWeaponCharged;

    public bool Enabled
    {
        get => _enabled;
        set
        {
            _enabled = value;
            UpdateVisibility();
            // Digging and eating go on for a while, so hands that are enabled in the middle of
            // either pick it up again. Both gestures belong to the one pattern, so disabling
            // starts neither.
            if (value && _player.CurrentHandGesture is HandGesture.StartDigging or HandGesture.StartEating)
                UpdateHandGestureAnimation();
        }
    }

    public ITransform ToolEndPoint => new EngineTransform(_playerEntityView.ToolEndPoint.SceneObject);

    private ClipPlayer Hand => _playerHand.Animation;
    private ClipPlayer LeftHand => _playerHand.LeftHandAnimation;

    public void Init()
    {
        PlayWalkAnimation();
        Enabled = true;
        _isBowFullyCharged = false;
        // A flag left over from a broken-off draw would make PlayChargeRangeWeaponAnimation return
        // at once, and no new draw could start.
        _player.RangeWeaponIsCharging = false;
    }

    // The body isn't seen.
    public void PlayFlyingAnimation(bool state)
    {
    }

    public void RotateElytra(float angle)
    {
    }

    public void SetModelPitchAngle(float angle)
    {
    }

    public void SetPlayerBody(IPlayerBody playerBody)
    {
    }

    public void UpdateSittingAnimation()
    {
    }

    public void UpdateForwardAndStrafing()
    {
    }

    public void PlayBubblesParticle() => _playerEntityView.BubblesParticle.Play();

    public void StopBubblesParticle()
    {
        if (_playerEntityView.BubblesParticle.IsPlaying)
            _playerEntityView.BubblesParticle.Stop();
    }

    public void SetBurningParticle(bool isBurning)
    {
        var fire = _playerEntityView.BurningParticle;
        // Starting looks at emission and stopping at playing, so a fire that still plays but has
        // ceased to emit is lit again when burning resumes.
        if (isBurning && !fire.IsEmitting)
            fire.Play();
        else if (!isBurning && fire.IsPlaying)
            fire.Stop();
    }

    public void PlayStatusEffectWithColor(Color color)
    {
        var effect = _playerEntityView.StatusEffect;
        // An invisible player's effect particles get a lifetime of 20 instead of 5. Lifetime and
        // colour are set before the object is switched on.
        effect.StartLifetime = _player.Invisibility ? 20 : 5;
        effect.StartColor = color;
        effect.SceneObject.SetActive(true);
    }

    public void StopStatusEffect() => _playerEntityView.StatusEffect.SceneObject.SetActive(false);

    public void UpdateLightLevel()
    {
        // A torch keeps its own glow whatever the light around the player; the left hand takes the
        // player's light even then.
        _playerHand.ModelRenderer.SetColor(_currentToolId == Ids.TorchId ? OwnGlow : _player.LightColor);
        _playerHand.LeftHandModelRenderer.SetColor(_player.LightColor);
    }

    public void UpdateHandGestureAnimation()
    {
        // NoGesture doesn't say what has ended, so all three stops run, and each checks for itself
        // whether it has anything to end. Gestures without a case leave the clips as they are.
        switch (_player.CurrentHandGesture)
        {
            case HandGesture.StartDigging:
                PlayDigAnimation(false);
                break;
            case HandGesture.NoGesture:
                StopEatAnimation();
                StopLeftHandShieldBlocking();
                StopDigAnimation();
                break;
            case HandGesture.StartEating:
                StartEatAnimation();
                break;
            case HandGesture.StartShielding:
                StartLeftHandShieldBlocking();
                break;
        }
    }

    /// <summary>
    /// Drops the listeners and unhooks the clip events, then hands back what the caller has to
    /// release next. The pumpkin overlay is in the list only if it was ever created.
    /// </summary>
    public IList<IReleasable> Release()
    {
        AnimationHitTargetBlock = null;
        RangeWeaponCharged = null;
        var events = _playerHand.AnimationEventHandler;
        events.HitTargetBlock -= OnHitTargetBlock;
        events.Eat -= OnEat;
        events.BowStepOne -= OnBowStepOne;
        events.BowStepTwo -= OnBowStepTwo;
        events.CrossbowStep1 -= OnCrossbowStep1;
        events.CrossbowStep2 -= OnCrossbowStep2;
        events.CrossbowStep3 -= OnCrossbowStep3;
        List<IReleasable> released = [_playerHand, _entityFoodParticles];
        if (_pumpkinBlur != null)
            released.Add(_pumpkinBlur);
        _pumpkinBlur = null;
        return released;
    }

    private void OnHitTargetBlock() => AnimationHitTargetBlock?.Invoke();

    private void OnEat()
    {
        // The clip may reach its bite after the held item has changed, so crumbs appear only if
        // the current item is food.
        if (_player.CurrentItem.Item.IsFood)
            _entityFoodParticles.Initialize(_handTransform, _player.CurrentItem, _player.LightColor, Vector3.Zero);
    }
}
