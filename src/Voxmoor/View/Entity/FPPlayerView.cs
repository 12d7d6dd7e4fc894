/*
 * Sets up the player view for first person by hanging the hand on the camera, so that it follows
 * each turn of the view. It leaves the player without a body transform, and UpdateVisibility hides
 * the left hand's model from a spectator after refreshing the skin.
 */
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.Service.Tools;
using Zorv.Signal;

namespace Voxmoor.View.Entity;

/// <summary>Shows the hands only.</summary>
public class FPPlayerView : PlayerView
{
    private readonly IPlayerHand _playerHand;

    public FPPlayerView(
        IPlayer player, IPlayerHand playerHand, IPlayerEntityView playerEntityView, IEngineEventService engineEventService,
        IPlayerCameraView playerCameraView, IAnimationView playerRendererView, IToolsService toolsService,
        IWaterPush waterPush, MySignals signals)
        : base(player, playerEntityView, engineEventService, playerCameraView, playerRendererView, toolsService, waterPush, signals)
    {
        _playerHand = playerHand;
        playerHand.SetParentTransform(playerEntityView.CameraObj);
        player.BodyTransform = null;
    }

    public override void UpdateVisibility()
    {
        UpdateSkin();
        _playerHand.LeftHandModelSceneObject.SetActive(!Player.SpectatorModeEnabled);
    }
}
