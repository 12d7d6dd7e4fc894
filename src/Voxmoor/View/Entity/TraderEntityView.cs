/*
 * Shows a trader who turns to a look target within reach, and back to the first heading when there
 * is none. EngineEventServiceOnUpdate turns the whole figure, while LookAtTarget bends head and
 * body through the animator; both ask NeedLookToTarget. The constructor gathers the holiday
 * clothes and dresses the trader if the season has a texture. Initialize subscribes to the
 * animation and visibility events, and OnPutToPool must undo that.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Timing;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Stands still and looks at the player. Dresses for the season.</remarks>
public sealed class TraderEntityView : LivingMapEntityView, ITraderEntityView, IEntityNickname
{
    /// <summary>
    /// Constants, because attributes accept nothing else. The paths must match the object's
    /// hierarchy.
    /// </summary>
    private const string Chest = "Model/Root/Hips/Spine/Chest/";
    private const string Hips = "Model/Root/Hips/";
    private const float BodyWeight = 0.35f;

    [Specify("Model")] private readonly AnimationEventHandler _animationEventHandler = null!;
    [Specify("Model")] private readonly Animator _animator = null!;
    [Specify("Model/Trader")] private readonly SkinnedRenderer _modelRenderer = null!;
    [Specify("Model/Trader")] private readonly VisibilityChecker _visibilityChecker = null!;
    [Specify(Chest + "Head/HolidayHat")] private readonly Renderer _holidayHat = null!;
    [Specify(Chest + "UpperArmL/HolidayArmTL")] private readonly Renderer _holidayArmTL = null!;
    [Specify(Chest + "UpperArmL/LowerArmL/HolidayArmBL")] private readonly Renderer _holidayArmBL = null!;
    [Specify(Chest + "UpperArmR/HolidayArmTR")] private readonly Renderer _holidayArmTR = null!;
    [Specify(Chest + "UpperArmR/LowerArmR/HolidayArmBR")] private readonly Renderer _holidayArmBR = null!;
    [Specify(Hips + "Spine/HolidayBody")] private readonly Renderer _holidayBody = null!;
    [Specify(Hips + "Spine/HolidayBodyBottom")] private readonly Renderer _holidayBodyBottom = null!;
    [Specify(Hips + "UpperLegL/LowerLegL/FootL/HolidayBootL")] private readonly Renderer _holidayBootL = null!;
    [Specify(Hips + "UpperLegR/LowerLegR/FootR/HolidayBootR")] private readonly Renderer _holidayBootR = null!;

    /// <summary>
    /// The holiday parts together, so that dressing and lighting reach the same set.
    /// </summary>
    private readonly Renderer[] _clothes;
    private readonly ITraderEntity _trader;
    /// <summary>
    /// How strongly the look is applied, from 0 to 1; it follows the target's presence gradually.
    /// </summary>
    private float _animationWeight;
    /// <summary>
    /// The yaw to go back to when nobody is near.
    /// </summary>
    private float _initRotation;
    private ILookTarget? _lookTarget;

    public TraderEntityView(
        [Resource("Entity/Trader", ScenePath = MapEntityViewManager.NpcHolderName)] TestableSceneObject obj, ITraderEntity trader,
        IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources,
        IGameConfigurationService configuration) : base(obj, trader, eventService, movementInterpolator, materialResources)
    {
        _trader = trader;
        Renderer = _modelRenderer;
        _clothes =
        [
            _holidayHat, _holidayArmTL, _holidayArmBL, _holidayArmTR, _holidayArmBR, _holidayBody, _holidayBodyBottom, _holidayBootL, _holidayBootR,
        ];
        // Comes after the array is filled, since Dress walks through it.
        Dress(configuration.Configuration?.SeasonalResourcesName);
    }

    public bool NickCanBeShown => true;
    public bool IsNicknameOverlay => false;
    public string Name => LangResources.Shop.Trader;
    /// <summary>
    /// The name's place is the top of the figure, one height above its position.
    /// </summary>
    public Vector3 WorldPosition => _trader.Position + new Vector3(0, _trader.Height, 0);

    protected override Animator Animator => _animator;
    protected override string TextureName => "Trader";
    protected override int MaxSkinIndex => 5;
    protected override EntityMaterialType DefaultEntityMaterial => EntityMaterialType.Transparent;
    protected override EntityMaterialType OutlineEntityMaterial => EntityMaterialType.OutlineTransparent;

    /// <summary>
    /// Compares squares, which spares a root. With a limit of 25, a target 4.9 away counts (24.01)
    /// and one exactly 5 away does not.
    /// </summary>
    private bool NeedLookToTarget => _lookTarget is { } target &&
        Vector3.DistanceSquared(target.LookTargetPosition, this.GetPosition()) < _trader.MaxSquareDistanceToLookObject;

    public Color GetNameColor(long ticksNow) => new(0, 1, 1);

    public void SetLookTarget(ILookTarget target) => _lookTarget = target;

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // A second call would add the handlers below twice, and take an already turned heading as
        // the first one.
        if (IsInitialized)
            return;
        _trader.ShopType = (pShopType)mapEntity.ShopId;
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        // Read after base.Initialize, so it is the heading the model has once that is done.
        _initRotation = _trader.Rotation.Y;
        _animationEventHandler.AnimatorIK += LookAtTarget;
        _visibilityChecker.Visible += VisibilityCheckerOnVisible;
        _visibilityChecker.Invisible += VisibilityCheckerOnInvisible;
        Enabled = true;
    }

    public override void SetLight(Color color)
    {
        base.SetLight(color);
        // The clothes have renderers of their own and would otherwise keep their old light.
        foreach (var part in _clothes)
            part.SetColor(color);
    }

    /// <summary>
    /// Ready at once, with no wait for an animation.
    /// </summary>
    public override void TryToRemoveEntity() => OnReadyToRemove();

    public override void OnPutToPool()
    {
        _animationEventHandler.AnimatorIK -= LookAtTarget;
        _visibilityChecker.Visible -= VisibilityCheckerOnVisible;
        _visibilityChecker.Invisible -= VisibilityCheckerOnInvisible;
        base.OnPutToPool();
    }

    protected override void EngineEventServiceOnUpdate()
    {
        // The base update is not called from here; turning is all that happens.
        if (!Enabled)
            return;
        var yaw = _initRotation;
        if (NeedLookToTarget)
        {
            var way = _lookTarget!.LookTargetPosition - this.GetPosition();
            // Yaw is measured from the Z axis: a target straight along X gives 90, one along Z
            // gives 0. Height plays no part, though it does in the distance.
            yaw = MathU.Atan2(way.X, way.Z) * MathU.Rad2Deg;
        }

        // Within one degree the trader holds still. The difference goes round the circle, so 359.5
        // and 0.2 are only 0.7 apart.
        if (MathU.Abs(MathU.DeltaAngle(_trader.Rotation.Y, yaw)) < 1)
            return;
        // Covers a share of what is left: a frame of 0.02 seconds turns 2% of the remaining angle,
        // so the turn slows toward its end. The clamp keeps a frame longer than a second from
        // overshooting.
        var turned = Quaternion.Slerp(this.GetRotation(), Rotations.FromEuler(0, yaw, 0), MathU.Clamp01(FrameTime.DeltaTime));
        SetRotation(Rotations.ToEuler(turned));
    }

    private void LookAtTarget()
    {
        if (!Animator.IsActiveAndEnabled)
            return;
        var looks = NeedLookToTarget;
        // With no target the point is two units straight ahead, so the head eases forward while
        // the weight fades.
        var point = looks ? _lookTarget!.LookTargetPosition : this.GetPosition() + Obj.Transform.Forward * 2;
        // Moves toward 1 or 0 by the frame's share: from 0, two frames of 0.02 seconds give 0.02
        // and then 0.0396.
        _animationWeight += ((looks ? 1 : 0) - _animationWeight) * MathU.Clamp01(FrameTime.DeltaTime);
        Animator.SetLookAt(point, _animationWeight, BodyWeight);
    }

    // Only what is among the game's own files is loaded: the name comes from outside.
    private void Dress(string? season)
    {
        // The season appears twice in the path: winter gives
        // Images/Seasonal/winter/Trader/winterTrader. No season, or no such texture, gives null,
        // and the clothes are then hidden.
        var texture = string.IsNullOrEmpty(season) ? null : ResourceLibrary.Load<Texture2D>($"Images/Seasonal/{season}/Trader/{season}Trader");
        foreach (var part in _clothes)
        {
            part.Enabled = texture != null;
            part.SetTexture(texture);
        }
    }
}
