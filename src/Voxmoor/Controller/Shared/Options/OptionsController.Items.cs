/*
 * Turns clicks and slider moves in the options window into changed preferences. A clicked item is
 * looked up in Switches, then in TexturePacks, and what neither table holds goes to Click. Sliders
 * come in through two other handlers, one for positions along the track and one for whole numbers.
 * Some items also publish a signal at once, for parts of the game that must react while the window
 * is still open. RestoreDefaults empties the snapshot that FindChanges compares with, which
 * affects what is reported when the window goes.
 */
using System.Globalization;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.Options.Navigation;
using Voxmoor.Signals.Sound;
using Zorv.Persistence;

namespace Voxmoor.Controller.Shared.Options;

using Item = OptionsItemType;

public sealed partial class OptionsController
{
    /// <summary>
    /// The volume that a click on the muted sound item brings back; the level before muting isn't
    /// remembered.
    /// </summary>
    private const float DefaultSoundVolume = 0.3f;

    /// <summary>
    /// Items for which a click does no more than flip a preference. One that must also publish a
    /// signal or ask something, such as EnableFPS or EnableChat, belongs in Click instead.
    /// </summary>
    private static readonly Dictionary<Item, Pref<bool>> Switches = new()
    {
        [Item.DisableNight] = Prefs.DisableNight,
        [Item.EnableClouds] = Prefs.EnableClouds,
        [Item.InvertYAxis] = Prefs.InvertYAxis,
        [Item.SplitControlMode] = Prefs.IsSplitControlMode,
        [Item.HorizontalMovementMode] = Prefs.HorizontalMovementMode,
        [Item.HideMovePad] = Prefs.HideMovePad,
        [Item.EnableNotifications] = Prefs.IsNotificationEnabled,
        [Item.EnableAutoHighlightMyChunks] = Prefs.EnableAutoHighlightMyChunks,
        [Item.FancyGraphics] = Prefs.FancyGraphics,
        [Item.Shadows] = Prefs.Shadows,
    };

    /// <summary>
    /// Packs go through the options service rather than straight into a preference, so they can't
    /// share the table above.
    /// </summary>
    private static readonly Dictionary<Item, TexturePack> TexturePacks = new()
    {
        [Item.ClassicTexture] = TexturePack.Classic,
        [Item.MedievalTexture] = TexturePack.Medieval,
        [Item.ModernTexture] = TexturePack.Modern,
        [Item.TechnologyTexture] = TexturePack.Technology,
        [Item.RenovationTexture] = TexturePack.Renovation,
        [Item.HalloweenTexture] = TexturePack.Halloween,
        [Item.ChristmasTexture] = TexturePack.Christmas,
    };

    /// <summary>
    /// Runs for real clicks and also for ShowAndOpenClickableItem, which therefore makes the same
    /// sound and is logged in the same way.
    /// </summary>
    private void ViewOnClickableOptionsItemClicked(Item item)
    {
        Publish(new PlayGuiAudioSignal(GuiAudioType.ButtonClick));
        if (Switches.TryGetValue(item, out var pref))
            pref.Value = !pref.Value;
        else if (TexturePacks.TryGetValue(item, out var pack))
            _optionsService.SetTexturePack(pack);
        else
            Click(item);
        // These two lie behind the password, where there are no other groups.
        if (item is Item.ParentalControlPassword or Item.EnableChat)
            View.HideGroupButtons();
        else
            View.ShowGroupButtons();
        AnalyticsWrapper.LogEventWithParameters("Options Click", "Option", $"{item}");
    }

    private void Click(Item item)
    {
        switch (item)
        {
            case Item.UserProfile:
                Publish(new ShowPlayerProfileSignal(_inGame));
                break;
            case Item.SoundVolume:
                Prefs.SoundVolume.Value = Prefs.SoundEnabled ? 0 : DefaultSoundVolume;
                // SoundEnabled is read again after the volume was written: the code counts on it
                // following the volume, so this stops sounds only when the click has just muted
                // them.
                if (!Prefs.SoundEnabled)
                    Publish(new StopSoundsSignal(false));
                break;
            case Item.EnableFPS:
                Prefs.EnableFPS.Value = !Prefs.EnableFPS.Value;
                Publish(new ChangeEnableFPSSignal());
                break;
            case Item.ParentalControl:
                // An empty preference means that no password has been registered yet, so the
                // player must choose one before the group opens.
                if (Prefs.ParentalControlPassword.Value.Length == 0)
                    ShowParentalControlRegistration(null);
                else
                    ShowParentalControlPasswordPrompt();
                break;
            case Item.ParentalControlPassword:
                ShowNewParentalControlPassword(null);
                break;
            case Item.EnableChat:
                Prefs.EnableChat.Value = !Prefs.EnableChat.Value;
                if (!Prefs.EnableChat.Value)
                {
                    // Chat is already off when this question appears; the answer decides only
                    // whether the friends' chat history goes too.
                    Publish(new ShowDialogSignal(LangResources.Friendship.DeletePrivateChatHistory, LangResources.ParentalControl.Name)
                        .OnYes(() => Publish(new ClearFriendChatHistorySignal())).OnNo());
                }

                break;
            case Item.AverageFPSInterval:
                Publish(new ShowInputDialogSignal("", LangResources.Messages.EnterAverageFPSInterval).OnOk(SetAverageFPSInterval).OnCancel());
                break;
            case Item.UserAuthPassword:
                ShowUserAuthPasswordInputWindow();
                break;
            case Item.ShowInfoButtonOnPlayers:
                // Steps to the next state and wraps round after the last. With three states, 2
                // becomes (2 + 1) % 3 = 0. This needs enum values that run from 0 without gaps.
                var states = Enum.GetValues<InfoButtonOnPlayersState>().Length;
                Prefs.InfoButtonOnPlayersState.Value = (InfoButtonOnPlayersState)(((int)Prefs.InfoButtonOnPlayersState.Value + 1) % states);
                break;
            case Item.WSATouchOrClassical:
                _optionsService.SetWSATouchControl(!Prefs.WSATouchControl.Value);
                break;
            case Item.CopyDeviceId:
                OnCopyDeviceIdClicked();
                break;
            case Item.RestoreDefaults:
                Publish(new ShowDialogSignal(LangResources.Options.RestoreDefaults).Warning().OnYes(RestoreDefaults).OnNo());
                break;
            case Item.DeleteAccount:
                Publish(new ShowDialogSignal(LangResources.Options.DeleteAccountDescription).Warning().OnYes(() =>
                {
                    // Only raises AccountDeleteRequested; the deletion itself is up to the
                    // subscribers. Both answers are reported to analytics.
                    OnAccountDeleted();
                    ReportDeletion("Yes");
                }).OnNo(() => ReportDeletion("No")));
                break;
            default:
                Log.Warn($"Unsupported ClickableOptionsItemType: {item}");
                break;
        }
    }

    /// <summary>
    /// The position is a fraction of the track from 0 to 1. Volumes are stored as that fraction,
    /// clamped, and announced at once so that the change can be heard during the drag. View
    /// distance and field of view are mapped to whole numbers between their limits.
    /// </summary>
    private void ViewOnSliderOptionsItemChanged(Item item, float position)
    {
        switch (item)
        {
            case Item.SoundVolume:
                Prefs.SoundVolume.Value = Math.Clamp(position, 0, 1);
                Publish(new SoundVolumeChangedSignal());
                break;
            case Item.MusicVolume:
                Prefs.MusicVolume.Value = Math.Clamp(position, 0, 1);
                Publish(new MusicVolumeChangedSignal());
                break;
            case Item.ViewDistance:
                Prefs.ChunkletLookRadius.Value = Between(GameConstants.MinChunkletRadius, GameConstants.MaxChunkletRadius, position);
                break;
            case Item.FieldOfView:
                Prefs.FieldOfView.Value = Between(GameConstants.MinFieldOfView, GameConstants.MaxFieldOfView, position);
                break;
            default:
                Log.Warn($"Unsupported SliderOptionsItemType: {item}");
                break;
        }
    }

    private void ViewOnNamedValuesSliderOptionsItemChanged(Item item, int value)
    {
        switch (item)
        {
            case Item.Sensitivity:
                // The cast prevents integer division: with a maximum of 10, a value of 3 must give
                // 0.3 and not 0.
                Prefs.Sensitivity.Value = (float)value / GameConstants.MaxSensitivityValue;
                break;
            case Item.HighlightRentedChunks:
                Prefs.HighlightRentedChunks.Value = value;
                break;
            default:
                Log.Warn($"Unsupported NamedValuesSliderOptionsItem: {item}");
                break;
        }
    }

    /// <summary>Rounds down; a slider's place may lie a hair below the number that it stands for.</summary>
    private static int Between(int min, int max, float position) => (int)MathF.Floor((max - min) * position + min + 1e-3f);

    /// <summary>
    /// Empty input stores 0. Text that isn't a whole number, or is too large for an int, is logged
    /// and leaves the stored value alone. The view is refreshed in each case, so it shows what is
    /// really stored.
    /// </summary>
    private void SetAverageFPSInterval(string text)
    {
        if (text.Length == 0)
            Prefs.AverageFPSInterval.Value = 0;
        else if (int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var interval))
            Prefs.AverageFPSInterval.Value = interval;
        else
            Log.Warn($"Not a number of frames: {text}");
        View.Initialize(Item.All);
    }

    private void RestoreDefaults()
    {
        _optionsService.Reset();
        // With an empty snapshot FindChanges answers All, so the listeners take over every option
        // after a reset instead of a computed difference.
        _prevValues.Clear();
        // What already plays is as loud as the sliders say.
        Publish(new SoundVolumeChangedSignal());
        Publish(new MusicVolumeChangedSignal());
        // The controls still show the values from before the reset until they are initialized
        // again.
        View.Initialize(Item.All);
    }

    private static void ReportDeletion(string button) =>
        AnalyticsWrapper.LogEventWithParameters("Options AccountDeletedDialog", "Button", button);
}
