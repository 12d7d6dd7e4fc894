/*
 * Takes a player from a fatal hit to a death menu or, in games that end with a result, to the game
 * over window. OnFatalHit runs PlayerDie, which clears what is pending and then either leaves the
 * window to the server's event or plays the death and opens the menu itself. The game over event
 * takes its own path: it is held back while the map loads, may be delayed so that the death can be
 * watched, and ends in HandleGameOver. Both paths word the cause of death through GetDeathMessage.
 * _deathMessage keeps the menu's text, and _gameOverWindowShown keeps the result sound from being
 * repeated.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.DamageSource;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Signals.Death.Navigation;
using Voxmoor.Signals.Empty.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sound;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

// Death, and the end of games that have one.
public partial class SurvivalGameProcessController
{
    private const int MaxKillerNameLength = 16;

    /// <summary>The best ones see the result at once.</summary>
    private const int FirstRankThatWatches = 3;

    /// <summary>
    /// Set by the first HandleGameOver; a later event still publishes the window's signal but plays
    /// no win or lose sound.
    /// </summary>
    private bool _gameOverWindowShown;
    /// <summary>
    /// Holds an event that came before loading finished. While it is set, later events skip the
    /// death camera delay.
    /// </summary>
    private pGameOverEvent? _cachedGameOverEvent;

    /// <summary>Of this death. The window may open again when its killer is out of sight.</summary>
    private string? _deathMessage;

    /// <summary>
    /// Chunk X 3 and Z -7 with ", " between them give "(3, -7)".
    /// </summary>
    private static string Coordinates(Vector2i chunk, string separator) => $"({chunk.X}{separator}{chunk.Z})";

    /// <summary>
    /// Reached from EntityViewServiceOnPlayerHit when the hit is fatal. The death itself comes
    /// first, then the counters, so the saved-items message is asked for with this death already
    /// counted.
    /// </summary>
    private void OnFatalHit()
    {
        PlayerDie();
        Services.OptionsService.SetGamesStartedAfterDeath(0);
        Prefs.DeathCount.Value++;
        _hudController.ShowAllItemsSavedAfterFirstDeathMessage();
    }

    /// <summary>
    /// Where a game over window is due, no death menu opens here. With a delay of zero, or for a
    /// spectator, the death animation is skipped as well.
    /// </summary>
    private void PlayerDie()
    {
        // A late answer would move the body, or the player after his respawn.
        _portalTimeout?.Cancel();
        // Nor is a teleport without an answer waited for: until its end, no land would come.
        if (MapController.SkipSubscriptionChunks)
        {
            Publish(new SetEnableAudioSignal(true));
            Services.TeleportService.FinishTeleport();
        }

        Publish(new DismissAllPopupsSignal());
        if (GameInitializer.ShouldShowGameOverWindow)
        {
            // The server's event brings the window.
            if (GameInitializer.DeathCameraDelay > 0 && !Player.SpectatorModeEnabled)
                ShowPlayerDeathAnimation();
            return;
        }

        ShowPlayerDeathAnimation();
        ShowDeathMenu();
    }

    /// <summary>
    /// Brings the game view to the front and undoes what the living player had under way: a drawn
    /// weapon, the arrow on the HUD, the spinner and the ride. Player.Die and the camera check come
    /// last, after this cleanup.
    /// </summary>
    private void ShowPlayerDeathAnimation()
    {
        CloseTillGameViewIsVisible();
        Player.Health = 0;
        if (Player.RangeWeaponIsCharging)
            CancelShooting();
        Services.EnvironmentController.SetSkyCameraFieldOfView(Prefs.FieldOfView.Value);
        HUDController.ReleaseDirectionArrow();
        CloseSpinner();
        Services.BlockInteractionController.HideBlockBackgroundTexture();
        _hudController.ClearSystemMessages();
        _hudController.HideAllMiscStats();
        Prefs.IsLastEventPositiveForRating.Value = false;
        // The period is held at zero or above: 1 becomes 0, and 0 stays 0.
        if (DecreaseRateUsPeriodOnDeath)
            Prefs.RateUsPeriod.Value = Math.Max(0, Prefs.RateUsPeriod.Value - 1);
        SetRidingEntity(0);
        Player.Die();
        SetCamerasEnabled(!Player.IsCameraCollidingWithSurroundingBlocks);
    }

    /// <summary>
    /// The message is built on the first call and kept in _deathMessage. The player's name is put
    /// before the local copy alone, so opening the menu again doesn't add the name twice.
    /// </summary>
    private void ShowDeathMenu()
    {
        var message = _deathMessage ??= GetDeathMessage(EntityViewService.GetLivingEntityName(Player.KillerId), Player.LethalDamageType);
        Tasks.Map.ExecInMain(() =>
        {
            var coordinate = "";
            if (GameInitializer.ShowCoordinatesOnDeathWindow)
            {
                message = $"{Services.Account.PlayerName} - {message}";
                coordinate = Coordinates(PlayerServerChunk, ", ");
            }

            Publish(new ShowDeathViewSignal(message, coordinate, GameInitializer.DieWindowSettings));
            Report("DieWindow", "RewardedAdsReady", Services.AdsManager.IsRewardedAdReady.ToString());
        }, true);
    }

    private string GetDeathMessage(string? killerName, pDamageType damageType) =>
        _survival.DamageSourceLibrary.GetDeathMessage(killerName ?? "", damageType, DeathTarget.Player);

    /// <summary>
    /// With a delay set, ranks 1 and 2 get the result at once, while rank 3 and below first see an
    /// empty view for DeathCameraDelay. A camera stuck in blocks, a null event or an earlier cached
    /// event also skips the wait.
    /// </summary>
    private void ProcessEventServiceOnGameOverEvent(pGameOverEvent? e)
    {
        if (!IsLoadingFinished)
        {
            _cachedGameOverEvent = e;
            return;
        }

        if (_cachedGameOverEvent == null && GameInitializer.DeathCameraDelay > 0 && e is { Rank: >= FirstRankThatWatches }
            && !Player.IsCameraCollidingWithSurroundingBlocks)
        {
            Publish(new ShowEmptyViewSignal());
            Tasks.Map.Schedule(() => HandleGameOver(e), GameInitializer.DeathCameraDelay);
            return;
        }

        HandleGameOver(e);
    }

    private void HandleGameOver(pGameOverEvent? e)
    {
        Publish(new CloseEmptyViewSignal());
        // Must be tested before the flag is set on the way down, or even the first result would be
        // silent.
        if (e != null && !_gameOverWindowShown)
            Publish(new PlayPlayerSoundSignal(e.IsWinner ? PlayerAudioType.WinScreen : PlayerAudioType.LoseScreen));
        _gameOverWindowShown = true;
        CloseSpinner();
        CloseTillGameViewIsVisible();
        Services.BlockInteractionController.HideBlockBackgroundTexture();
        Publish(new StopPlayerSoundSignal(PlayerAudioType.StandOnDangerousChunk));
        Publish(new StopPlayerSoundSignal(PlayerAudioType.GrayZoneHG));
        Publish(new StopPlayerSoundSignal(PlayerAudioType.Lava));
        Publish(new SetEnableAudioSignal(false));
        DisableSpectatorMode();
        UnsubscribeFromTeleportEvents();
        Publish(new ShowGameOverSignal(e, ComposeDeathMessage(e), GameInitializer.BonusSprite));
    }

    /// <summary>
    /// Null when there is nothing to tell: no event, or neither an attacker nor a damage type. A
    /// name of 20 characters is cut to its first 16, one of 16 stays whole, and a missing name
    /// reaches the library as an empty string.
    /// </summary>
    private string? ComposeDeathMessage(pGameOverEvent? e)
    {
        if (e == null || e.Attacker == null && !e.HasDamageType)
            return null;
        var killer = EntityViewService.GetLivingEntityName(e.Attacker);
        return GetDeathMessage(killer?.Length > MaxKillerNameLength ? killer[..MaxKillerNameLength] : killer, e.DamageType);
    }
}
