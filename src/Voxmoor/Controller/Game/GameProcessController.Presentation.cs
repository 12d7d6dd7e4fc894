/*
 * Turns the player's options, the open windows and the server's data about him into what he sees.
 * OnOptionsUpdated receives a set of flags and runs the steps whose flags are in it; a new view
 * distance reaches the map controller through CurrentLookRadius. Each change of the view stack
 * sets the cameras anew and, while PlayerOnMap is set, activates or deactivates the player.
 * UpdatePlayerInfo passes over fields that a message does not carry, while a list of home points
 * or way points that does come replaces the former one whole.
 */
using GameEngine.Graphics;
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.WayPoints.Navigation;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game;
using IView = Zorv.View.IView;

namespace Voxmoor.Controller.Game;

// What the player sees of the world, by his options and by the windows that are open.
public abstract partial class GameProcessController
{
    /// <summary>
    /// Combined into one mask, so that Has(TexturePacks) is true when any of these flags has
    /// changed.
    /// </summary>
    private const OptionsItemType TexturePacks = OptionsItemType.ClassicTexture | OptionsItemType.MedievalTexture
        | OptionsItemType.ModernTexture | OptionsItemType.TechnologyTexture | OptionsItemType.RenovationTexture;

    private const int BossFightMinRadius = 4;
    private const int RadiusBeforeFriendIsReached = 2;

    /// <summary>What the map is made for, in chunks.</summary>
    protected virtual int ChunkletLookRadius => GameConstants.MaxChunkletRadius;

    /// <summary>In chunks. The player's own choice stays what it is, whatever a game makes of it.</summary>
    private int CurrentLookRadius
    {
        // A boss fight raises a smaller radius: a choice of 3 becomes 4, and so does the 2 used on
        // the way to a friend, while 6 stays 6. The clamp comes last, so the result keeps to the
        // limits of GameConstants whatever the steps before it gave.
        get
        {
            var radius = TeleportToFriendId != 0 ? RadiusBeforeFriendIsReached : Prefs.ChunkletLookRadius.Value;
            if (Prefs.LastGameType.Value == GameType.BossBeeQueen)
                radius = Math.Max(radius, BossFightMinRadius);
            return Math.Clamp(radius, GameConstants.MinChunkletRadius, GameConstants.MaxChunkletRadius);
        }
    }

    public void OnViewVisible()
    {
        HUDControllerOnMainViewsStateChanged(true);
        Publish(new UpdateChatStateSignal());
    }

    public void OnViewHidden()
    {
        WaitForChunkSelectionForReport = false;
        HUDControllerOnMainViewsStateChanged(false);
        ShaderGlobals.SetVector(ChatSize, Vector4.Zero);
    }

    /// <summary>
    /// The audio listener is read from the player after the mode is set, so that the service gets
    /// the one that belongs to the new mode.
    /// </summary>
    protected virtual void CameraModeChanged(CameraMode cameraMode)
    {
        Player.SetCameraMode(cameraMode);
        Services.AudioListenerService.SetGameAudioListener(Player.AudioListener);
        EntityViewService.UpdateOutlineWidthForEntitiesNearPlayer();
    }

    protected void SetCamerasEnabled(bool enabled)
    {
        Player.SetCameraEnabled(enabled);
        Services.EnvironmentController.SetSkyCameraEnabled(enabled);
        // While the world is drawn, the UI camera clears depth only, or it would wipe out the
        // picture beneath it. With the other cameras off, nothing fills the background, so it has
        // to paint a colour itself.
        if (UiExtensions.UIRoot.Camera is { } camera)
            camera.Clear = enabled ? CameraClear.DepthOnly : CameraClear.SolidColor;
    }

    /// <summary>
    /// Expects partial messages: what is absent leaves the present state alone. The inventory comes
    /// before the hand slot, so that the slot is selected among the new items.
    /// </summary>
    protected virtual void UpdatePlayerInfo(pPlayer playerInfo)
    {
        if (playerInfo.Inventory != null)
            Player.Inventory.Initialize(playerInfo.Inventory);
        if (playerInfo.HasMusic)
            BgMusic.Instance?.Play(playerInfo.Music);
        if (playerInfo.HasHandSlot)
            HUDController.SelectHotbarSlot(playerInfo.HandSlot);
        if (playerInfo.HasMaxJumpHeight)
        {
            Player.InitializeJumpParameters(
                (float)playerInfo.MaxJumpHeight, Services.ToolsService.SetupProtocolSettings.GravityAcceleration);
        }

        // _seat keeps the id as the server gave it, and the same value goes to SetRidingEntity.
        if (playerInfo.HasTransportId)
            SetRidingEntity(_seat = playerInfo.TransportId);
        UpdateHomePoints(playerInfo.HomePoints);
        UpdateWayPoints(playerInfo.WayPoints);
        Player.UpdatePlayerInfo(playerInfo);
    }

    protected virtual void UpdatePositionInfo(Vector2i chunkPosition, float yaw, Vector3 localPosition, bool changedBlock)
    {
        var rentStatus = Map.GetChunk(chunkPosition.X, chunkPosition.Z).RentStatus;
        HUDController.UpdatePositionInfo(
            yaw, chunkPosition, Vector3i.Engine2MapPosition(localPosition), rentStatus, changedBlock);
        // A turn or a step within one block ends here and the HUD keeps its colour; the edit
        // permission is worked out only on entering another block.
        if (!changedBlock)
            return;
        var permission = Map.GetMapEditPermission(Player.Id, Friends.GetStatus(Map.RoomOwnerId));
        HUDController.UpdateHUDColor(rentStatus, Map.IsOwnedRoom, permission != InteractionResult.Success);
    }

    private void OnOptionsUpdated(OptionsItemType changed)
    {
        // True if at least one of the given options has changed, not only if all have.
        bool Has(OptionsItemType options) => (changed & options) != 0;

        var environment = Services.EnvironmentController;
        if (Has(OptionsItemType.FieldOfView))
            ResetFieldOfView();

        if (Has(OptionsItemType.EnableChat))
        {
            foreach (var text in Services.ChunkletsController.SignBlockText.Values)
                text.SetParentalControl(!Prefs.EnableChat.Value);
        }

        // These three share one update, so a change of several still changes the environment only
        // once here.
        if (Has(OptionsItemType.DisableNight | OptionsItemType.EnableClouds | OptionsItemType.FancyGraphics))
        {
            Services.BlocksProcessService.SetFancyGraphics(Prefs.FancyGraphics.Value);
            environment.UpdateSettings();
            environment.ChangeEnvironment(true);
        }

        if (Has(OptionsItemType.ViewDistance))
            ChangeViewDistanceAndFog();
        if (Has(OptionsItemType.EnableAutoHighlightMyChunks))
            MapController.CheckWhetherNearbyChunksAreMine();
        if (Has(OptionsItemType.HorizontalMovementMode))
            Player.SetHorizontalMovementMode();
        // Fingers and mouse each know the look themselves.
        if (Has(OptionsItemType.WSATouchOrClassical) && Services.PlayerModel.Rotation is var look)
            Services.PlayerInputService.InitializeRotationAngle(new Vector2(look.X, look.Y));
        if (Has(OptionsItemType.AverageFPSInterval))
            SetFrameRateRecording(Prefs.AverageFPSInterval.Value > 0);
        if (Has(TexturePacks))
        {
            Services.AnimateTexturesService.UpdateSkin(Prefs.TexturePack.Value);
            Player.SelectInventoryItem(Player.CurrentSlot, true);
        }

        // Once, even when both have changed.
        if (Has(TexturePacks | OptionsItemType.FancyGraphics))
            MapController.RebuildMapLight();
        if (Has(OptionsItemType.Shadows))
            environment.SetShadows(Prefs.Shadows.Value);
    }

    private void ResetFieldOfView()
    {
        // The sky has its own camera. Both need the same field of view, or the sky would not fit
        // the land in front of it.
        Player.ResetFOV();
        Services.EnvironmentController.SetSkyCameraFieldOfView(Prefs.FieldOfView.Value);
    }

    private void SetFrameRateRecording(bool isOn)
    {
        if (isOn)
            Services.AverageFps.Value.StartRecord();
        else
            Services.AverageFps.Value.StopRecord();
    }

    /// <summary>Fog hides land that is still to come.</summary>
    private void ChangeViewDistanceAndFog()
    {
        // Taken before the change, because only the comparison shows whether land is still to
        // come. If the map grew, the fog starts from its minimum distance; if it kept its size or
        // shrank, the fog follows the chosen radius directly.
        var before = Map.Size;
        ChangeViewDistance();
        if (Map.Size > before)
            Services.EnvironmentController.ResetFogDistanceTo(Services.OptionsService.MinFogDistanceInMeters);
        else
            Services.EnvironmentController.SetFogDistancesAccordingToLookRadius(Prefs.ChunkletLookRadius.Value, true);
    }

    private void UpdateLookRadius() => MapController.SetLookRadius(CurrentLookRadius);

    private void ChangeViewDistance()
    {
        Log.Info(() => $"ChangeViewDistance: {CurrentLookRadius}");
        // If the map is still centred on a chunk the player has left, it is rebuilt before the new
        // radius is set. The rebuild further down runs in either case.
        if (Player.ChunkPosition != Map.CentralChunk)
            MapController.Rebuild();
        UpdateLookRadius();
        MapController.RebuildChunklets();
        MapController.Rebuild();
        MapController.CheckWhetherNearbyChunksAreMine();
        Services.EnvironmentController.ChangeEnvironment(true);
    }

    /// <summary>
    /// &amp;&amp; binds before ||: a game view on top turns the cameras on even for a walled
    /// player. Below any other top view they are on only if he is not walled and some visible view
    /// shows the game camera.
    /// </summary>
    private void ProcessCameras()
    {
        var visible = Services.ViewStack.VisibleViews().ToList();
        SetCamerasEnabled(visible.LastOrDefault() is IGameView
            || !Services.PlayerModel.IsWalled && visible.OfType<Voxmoor.View.IView>().Any(view => view.ShowsGameCamera()));
    }

    private void OnViewOnTopChanged(IView? topView)
    {
        // With no view on top the pattern does not match, and the input is switched off.
        Services.PlayerInputService.SetEnabled(topView is Voxmoor.View.IView view && view.EnablesGameInput());
        // IsViewInitialized is asked first, so that View is not touched before it exists. This
        // controller's own view on top leaves the drop-down open.
        if (topView != null && !(IsViewInitialized() && ReferenceEquals(topView, View)))
            Publish(new HideTopButtonsDropDownSignal());
    }

    private void OnViewStackUpdated()
    {
        ProcessCameras();
        if (!Services.ToolsService.AppStateManager.PlayerOnMap)
            return;
        // During a fullscreen ad a player who could be activated is left as he is, neither
        // activated nor deactivated; the next change of the stack decides again.
        if (!CanActivatePlayer)
            DeactivatePlayer(true);
        else if (!Services.AdsManager.IsDisplayingFullscreenAds)
            ActivatePlayer();
    }

    private void HUDControllerOnMainViewsStateChanged(bool state)
    {
        MapController.SetWaypointsVisibility(state);
        // Showing the views only brings the waypoints back. Hiding them also ends what the player
        // was doing, as no input would come to stop the digging or the walking.
        if (state)
            return;
        Services.BlockInteractionController.DigStop();
        Player.Stop();
        WaitForChunkSelectionForReport = false;
    }

    /// <remarks>Of two points with one name the last counts.</remarks>
    private void UpdateHomePoints(pHomePoints? points)
    {
        // Null means that the message says nothing about home points, and the known ones stay. An
        // empty list does clear them.
        if (points == null)
            return;
        Player.HomePoints.Clear();
        foreach (var point in points.HomePoints)
        {
            var home = new HomePoint { Name = point.Name, Position = point.Position };
            Player.HomePoints[home.Id] = home;
        }

        Publish(new HomePointsUpdatedSignal());
    }

    private void UpdateWayPoints(pWayPoints? points)
    {
        if (points == null)
            return;
        Player.WayPoints.Clear();
        foreach (var point in points.WayPoints)
        {
            // The colour is packed with eight bits for each part, and the cast to byte drops the
            // bits above: 0xFF8000 gives 255, 128 and 0, which become 1, about 0.5 and 0.
            var way = new WayPoint
            {
                Name = point.Name,
                Position = point.Position,
                Enabled = point.IsEnabled,
                Color = new Color((byte)(point.Color >> 16) / 255f, (byte)(point.Color >> 8) / 255f, (byte)point.Color / 255f),
            };
            Player.WayPoints[way.Id] = way;
        }

        Publish(new WaypointsUpdatedSignal());
    }
}
