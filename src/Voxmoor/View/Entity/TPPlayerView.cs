/*
 * Drives the third-person look of the player: the ordinary body, or a block body when the helmet
 * slot holds something that isn't armour. The constructor hands the body to the camera and
 * animation views and to the player. UpdateArmor decides on the disguise and SetBlockBody switches
 * the bodies, while the other methods check HasValue so as not to create the block body
 * needlessly. On each update a living player's body turns towards the view as he walks, and a dead
 * player gets the death camera.
 */
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Scene;
using GameEngine.Timing;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Common;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.Tools;
using Voxmoor.View.Entity.Player;
using Zorv.Signal;

namespace Voxmoor.View.Entity;

/// <summary>Shows the whole body, or the block that the player is disguised as.</summary>
public class TPPlayerView : PlayerView
{
    private const float BodyTurnLengthSeconds = 0.25f;
    private const float DeathCameraAngle = 30;
    private const float SmallestStep = 0.01f;
    private const short EmptyArmorId = 0;

    private static readonly Vector3 DeathCameraOffset = new(0, 3.5f, 0.5f);
    /// <summary>
    /// Shifts the block by half a unit in X and Z, and lifts it slightly off the ground.
    /// </summary>
    private static readonly Vector3 BlockCorner = new(-0.5f, 0.01f, -0.5f);

    private readonly IPlayerBody _playerBody;
    private readonly LazyInject<IBlockPlayerBody> _playerBlockBody;
    private readonly IItemSet _itemSet;
    private readonly IBlockSet _blockSet;
    private readonly IItemMeshBuilder _itemMeshBuilder;
    /// <summary>
    /// What the block mesh was last built from, or null before the first disguise; it spares a
    /// rebuild for the same item.
    /// </summary>
    private (short Id, short Metadata)? _currentBlockItem;
    private float _currentTurnBodyTime;
    private Color32 _currentLight = Color32.White;

    public TPPlayerView(
        IPlayer player, IPlayerEntityView playerEntityView, IEngineEventService engineEventService,
        IPlayerCameraView playerCameraView, IAnimationView playerRendererView, IPlayerBody playerBody,
        IToolsService toolsService, IWaterPush waterPush, MySignals signals, LazyInject<IBlockPlayerBody> playerBlockBody,
        IItemSet itemSet, IBlockSet blockSet, IItemMeshBuilder itemMeshBuilder)
        : base(player, playerEntityView, engineEventService, playerCameraView, playerRendererView, toolsService, waterPush, signals)
    {
        _playerBody = playerBody;
        _playerBlockBody = playerBlockBody;
        _itemSet = itemSet;
        _blockSet = blockSet;
        _itemMeshBuilder = itemMeshBuilder;
        playerBody.SetParentTransform(playerEntityView.Obj.Transform, 1);
        // The camera view needs the body before its Init runs.
        playerCameraView.SetPlayerBody(playerBody);
        playerRendererView.SetPlayerBody(playerBody);
        Head = new EngineTransform(playerBody.Head.SceneObject);
        player.BodyTransform = playerBody.Obj.Transform;
    }

    public override bool Enabled
    {
        set
        {
            base.Enabled = value;
            // Runs after the base setter, so a disguised player's ordinary model stays hidden when
            // the view is enabled.
            if (IsDisguised)
                _playerBody.PlayerModel.SetActive(false);
        }
    }

    /// <summary>
    /// HasValue is tested first because reading Value creates the block body.
    /// </summary>
    private bool IsDisguised => _playerBlockBody is { HasValue: true, Value.Enabled: true };

    private Transform Body => _playerBody.Obj.Transform.Transform;

    public override void ChargingRangeWeapon()
    {
        Body.Rotation = Rotations.FromEuler(0, Player.Rotation.Y, 0);
        base.ChargingRangeWeapon();
    }

    public override void SetLocalScale(float scale)
    {
        base.SetLocalScale(scale);
        _playerBody.SetLocalScale(scale);
    }

    public override void SetCurrentItem()
    {
        if (!IsDisguised)
            base.SetCurrentItem();
    }

    public override void UpdateArmor()
    {
        base.UpdateArmor();
        var armor = Player.Inventory.ArmorInventory;
        var slot = ArmorType.Helmet.ToArmorSlot();
        // An armour inventory too short for a helmet slot counts as an empty helmet.
        var worn = slot < armor.Length ? armor[slot] : ItemStack.Empty;
        // Empty slots and real armour both yield null, which ends a disguise.
        SetBlockBody(worn.Item.Id != EmptyArmorId && !_itemSet[worn.Item.Id].IsArmor ? worn : null);
    }

    public override void UpdateVisibility()
    {
        if (_playerBlockBody.HasValue)
            _playerBlockBody.Value.EnableRenderer(!Player.Invisibility);
    }

    public override void UpdateLightLevel()
    {
        base.UpdateLightLevel();
        _currentLight = (Color32)Player.LightColor;
        if (_playerBlockBody.HasValue)
            _playerBlockBody.Value.SetLight(Player.LightColor);
    }

    public override void VisualizeDamage() => _playerBody.VisualizeDamage(_currentLight);

    public override void SetPlayerModelSkin(Texture? texture) => _playerBody.SetPlayerModelSkin(texture);

    public override void SetBodyParentTransform(SceneObject parent) => _playerBody.SetParentTransform(parent);

    public override void StartDieAnimation()
    {
        // Cleared before UpdateVisibility, so that a block body shows while its player dies.
        Player.Invisibility = false;
        UpdateVisibility();
        _playerBody.Head.LocalRotation = Quaternion.Identity;
        _playerBody.Animator.SetTrigger(AnimatorParams.IsDying);
        // A zero KillerPosition stands for no killer. The camera then keeps 0.5 in Z, which gives
        // the circling in WatchTheDead a radius; otherwise it hangs straight above.
        CameraContainer.LocalPosition = KillerPosition == Vector3i.Zero ? DeathCameraOffset : DeathCameraOffset with { Z = 0 };
        // Z serves as the up vector because Y is parallel to a view straight down.
        CameraContainer.Rotation = Rotations.Look(-Vector3.UnitY, Vector3.UnitZ);
    }

    public override void Resurrect()
    {
        // Takes just the yaw, since the death camera is tilted and would tip the body over.
        Player.BodyTransform!.Rotation = Rotations.FromEuler(0, Rotations.ToEuler(CameraContainer.Rotation).Y, 0);
        // The same body may have died.
        _playerBody.Animator.Rebind();
        // Rebinding puts the animator back to its defaults, so the current states have to be sent
        // again.
        UpdateHandGestureAnimation();
        UpdateSittingAnimation();
        PlayFlyingAnimation(!Player.IsGravity);
        PlayWalkAnimation();
    }

    public override IList<IReleasable> Release()
    {
        var releasables = base.Release();
        List<IReleasable> all = [.. releasables, _playerBody];
        // A block body that was never created isn't created just to be released.
        if (_playerBlockBody.HasValue)
            all.Add(_playerBlockBody.Value);
        return all;
    }

    protected override void EngineEventServiceOnUpdate()
    {
        if (!Player.IsAlive && !Player.SpectatorModeEnabled)
        {
            WatchTheDead();
            return;
        }

        base.EngineEventServiceOnUpdate();
        // Sideways steps alone don't count as walking here. Gliding and swimming are left out
        // because TPCameraView turns the body then. The reset makes the next walk start with a
        // soft turn.
        if (MathU.Abs(Player.MoveForward) < SmallestStep || Player.IsElytraActivated || Player.IsSwimming)
        {
            _currentTurnBodyTime = 0;
            return;
        }

        // The time is advanced after use: the first frame has factor 0 and leaves the yaw alone,
        // 0.125 s gives 0.5, and from 0.25 s on the body matches the view.
        Body.Rotation = Rotations.FromEuler(0, GetSmoothYaw(_currentTurnBodyTime), 0);
        _currentTurnBodyTime += FrameTime.DeltaTime;
    }

    /// <summary>Walking turns the body to where the player looks.</summary>
    protected virtual float GetSmoothYaw(float time) => SmoothYaw(CameraContainer.Rotation, time);

    protected float SmoothYaw(Quaternion view, float time) => Rotations.ToEuler(
        Quaternion.Slerp(Body.Rotation, view, MathU.Clamp01(time / BodyTurnLengthSeconds))).Y;

    private void WatchTheDead()
    {
        var body = Body.Position;
        if (KillerPosition == Vector3i.Zero)
        {
            var around = CameraContainer.Position - body;
            // Circles the body at 30 degrees a second, a full round in 12 seconds, whatever the
            // frame rate.
            CameraContainer.Position = body +
                Vector3.Transform(around, Rotations.FromEuler(0, DeathCameraAngle * FrameTime.DeltaTime, 0));
            CameraContainer.LookAt(body);
            return;
        }

        var toKiller = Rotations.Look((Vector3)KillerPosition - CameraContainer.Position, Vector3.UnitY);
        // Covers a share of the remaining turn: a frame of 0.02 s takes 2 percent, so the camera
        // slows as it nears the killer.
        CameraContainer.Rotation = Quaternion.Lerp(CameraContainer.Rotation, toKiller, MathU.Clamp01(FrameTime.DeltaTime));
    }

    private void SetBlockBody(ItemStack? worn)
    {
        if (worn == null)
        {
            if (!IsDisguised)
                return;
            // Switched off before SetCurrentItem, which ignores calls while the player is
            // disguised.
            _playerBlockBody.Value.Enabled = false;
            _playerBody.PlayerModel.SetActive(true);
            SetCurrentItem();
            return;
        }

        // The first use of Value creates the body, so this setup runs once, and later light
        // changes arrive through UpdateLightLevel.
        if (!_playerBlockBody.HasValue)
        {
            _playerBlockBody.Value.SetParentTransform(PlayerEntityView.Obj.Transform, 1);
            _playerBlockBody.Value.SetLocalPosition(BlockCorner);
            _playerBlockBody.Value.SetLight(Player.LightColor);
        }

        var body = _playerBlockBody.Value;
        body.Enabled = true;
        _playerBody.PlayerModel.SetActive(false);
        body.SetRotation(Quaternion.Identity);
        if (_currentBlockItem == (worn.Item.Id, worn.Metadata))
            return;
        _currentBlockItem = (worn.Item.Id, worn.Metadata);
        body.SetMesh(_itemMeshBuilder.Build(_blockSet[worn.Item.BlockId], worn.Metadata, body.BlockMeshRenderer));
    }
}
