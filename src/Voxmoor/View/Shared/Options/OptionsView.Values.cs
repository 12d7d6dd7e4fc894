/*
 * Copies the stored preferences into the option rows and names the rows in the current language.
 * Initialize takes a set of item flags and refreshes the rows whose flag is in it, so OnVisible
 * can ask for Item.All and a click handler for a single row. Its local functions Show and
 * ShowSlider hold that test; a few rows call Has themselves or are set on each call.
 * UpdateLocalization also gives four sliders their steps.
 */
using System.Globalization;
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.View.MainMenu.Options.OptionsItem;

namespace Voxmoor.View.Shared.Options;

using Item = OptionsItemType;

public sealed partial class OptionsView
{
    /// <summary>
    /// Seven flags in one mask, bits 11 to 16 and bit 29, as many as _texturePacks has entries.
    /// Has(Textures) is true as soon as one of them is requested.
    /// </summary>
    private const Item Textures = (Item)0x2001f800;
    /// <summary>
    /// Counted with both ends, so steps from 0 run to 100.
    /// </summary>
    private const int VolumeSteps = 101;
    /// <summary>
    /// A fixed number of stars, so the row tells that a password is set but not how long it is.
    /// </summary>
    private const int ShownPasswordLength = 10;

    public void Initialize(Item itemTypes)
    {
        // A hidden view can skip the refresh, because OnVisible reads all the values again.
        if (!IsShown)
            return;
        Show(_userProfile, Item.UserProfile, Prefs.Nickname.Value);
        Show(_enableNotifications, Item.EnableNotifications, Prefs.IsNotificationEnabled.Value);
        Show(_invertYAxis, Item.InvertYAxis, Prefs.InvertYAxis.Value);
        ShowSlider(_soundVolume, Item.SoundVolume, Prefs.SoundVolume.Value);
        ShowSlider(_musicVolume, Item.MusicVolume, Prefs.MusicVolume.Value);
        Show(_horizontalMovement, Item.HorizontalMovementMode, Prefs.HorizontalMovementMode.Value);
        if (DeviceInfo.IsMobile)
        {
            Show(_splitControls, Item.SplitControlMode, Prefs.IsSplitControlMode.Value);
            Show(_hideMovePad, Item.HideMovePad, Prefs.HideMovePad.Value);
        }

        if (DeviceInfo.WSAHasTouchCapability)
        {
            Show(_wsaTouchOrClassical, Item.WSATouchOrClassical,
                Prefs.WSATouchControl.Value ? LangResources.Options.Touch : LangResources.Options.Classical);
        }

        if (Has(Item.HighlightRentedChunks))
        {
            // Set by value and not by position, as this slider steps through the list given to it
            // in UpdateLocalization.
            _highlightRentedChunks.InitByValue(Prefs.HighlightRentedChunks.Value);
            _highlightRentedChunks.Active = true;
        }

        Show(_enableAutoHighlightMyChunks, Item.EnableAutoHighlightMyChunks, Prefs.EnableAutoHighlightMyChunks.Value);
        Show(_enableClouds, Item.EnableClouds, Prefs.EnableClouds.Value);
        Show(_fancyGraphics, Item.FancyGraphics, Prefs.FancyGraphics.Value);
        Show(_shadows, Item.Shadows, Prefs.Shadows.Value);
        Show(_enableFPS, Item.EnableFPS, Prefs.EnableFPS.Value);
        // The preference is a fraction of the maximum, while the slider wants 0 to 1 between
        // minimum and maximum. With a minimum of 1 and a maximum of 10, a stored 0.55 becomes 5.5,
        // then 4.5 / 9 = 0.5.
        ShowSlider(_sensitivity, Item.Sensitivity, (Prefs.Sensitivity.Value * GameConstants.MaxSensitivityValue - GameConstants.MinSensitivityValue)
            / (GameConstants.MaxSensitivityValue - GameConstants.MinSensitivityValue));
        // Set on each call, whatever was asked for, so the row follows a debug mode that is
        // switched on while the window is open.
        _averageFPSInterval.Enabled = DeviceInfo.IsDebugBuild;
        Show(_averageFPSInterval, Item.AverageFPSInterval, Prefs.AverageFPSInterval.Value.ToString(CultureInfo.InvariantCulture));
        Show(_disableNight, Item.DisableNight, Prefs.DisableNight.Value);
        // The cast keeps the division out of whole numbers: in a range of 60 to 100, a value of 80
        // gives 20 / 40f = 0.5 and not 0.
        ShowSlider(_fieldOfView, Item.FieldOfView,
            (Prefs.FieldOfView.Value - GameConstants.MinFieldOfView) / (float)(GameConstants.MaxFieldOfView - GameConstants.MinFieldOfView));
        if (Has(Item.ShowInfoButtonOnPlayers))
            _showInfoButtonOnPlayers.SetValue(LangResources.Get($"{Prefs.InfoButtonOnPlayersState.Value}", "Options"));
        var (min, max) = (GameConstants.MinChunkletRadius, GameConstants.MaxChunkletRadius);
        // An empty range would divide by zero; FitToDevice hides the slider in that case.
        if (min < max)
            ShowSlider(_viewDistance, Item.ViewDistance, (Prefs.ChunkletLookRadius.Value - min) / (float)(max - min));
        // Choosing a pack changes two rows, the new one and the one left, so a single texture flag
        // refreshes them all. The pack in use gets false, the others true.
        if (Has(Textures))
        {
            foreach (var (pack, item) in _texturePacks)
                item.SetValue(pack != Prefs.TexturePack.Value);
        }

        Show(_enableChat, Item.EnableChat, Prefs.EnableChat.Value);
        // Tied to the chat flag because its icon shows the chat state: a click on the chat row
        // also swaps the lock.
        Show(_parentalControl, Item.EnableChat, $"OptionsIcons/OptItem_ParentalControl{(Prefs.EnableChat.Value ? "Unlock" : "Lock")}");
        Show(_parentalControlPassword, Item.ParentalControlPassword,
            Prefs.ParentalControlPassword.Value.Length == 0 ? "?" : new string('*', ShownPasswordLength));
        SetOptionsItemState(Item.UserAuthPassword, Prefs.LastSessionType.Value == SessionType.Email);

        bool Has(Item item) => (itemTypes & item) != 0;

        void Show(OptionsItem item, Item type, object value)
        {
            if (Has(type))
                item.SetValue(value);
        }

        void ShowSlider(SliderOptionsItem item, Item type, float position)
        {
            if (!Has(type))
                return;
            item.SetValue(position);
            // OnHidden turns Active off again, so a slider is activated anew, after its value is
            // set, each time the view appears.
            item.Active = true;
        }
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _titleLabel.Text = LangResources.Common.Options;
        _userProfile.Name = LangResources.Options.Profile;
        _enableNotifications.Name = LangResources.Options.EnableNotifications;
        _invertYAxis.Name = LangResources.Options.InvertYAxis;
        _soundVolume.Name = LangResources.Options.EnableSound;
        _musicVolume.Name = LangResources.Options.EnableMusic;
        _viewDistance.Name = LangResources.Options.ChunkLoadRadius;
        _wsaTouchOrClassical.Name = LangResources.Options.TouchClassical;
        _sensitivity.Name = LangResources.Options.Sensitivity;
        _enableClouds.Name = LangResources.Options.EnableClouds;
        _fancyGraphics.Name = LangResources.Options.FancyGraphics;
        _shadows.Name = LangResources.Options.Shadows;
        _enableFPS.Name = LangResources.Options.EnableFPS;
        _averageFPSInterval.Name = LangResources.Options.AverageFPSInterval;
        _classicTexture.Name = LangResources.Options.ClassicTexture;
        _medievalTexture.Name = LangResources.Options.MedievalTexture;
        _modernTexture.Name = LangResources.Options.ModernTexture;
        _technologyTexture.Name = LangResources.Options.TechnologyTexture;
        _renovationTexture.Name = LangResources.Options.RenovationTexture;
        _halloweenTexture.Name = LangResources.Common.Halloween;
        _christmasTexture.Name = LangResources.Common.Christmas;
        _enableChat.Name = LangResources.Options.EnableChat;
        _parentalControlPassword.Name = LangResources.Options.Password;
        _parentalControl.Name = LangResources.ParentalControl.Name;
        _restoreDefaults.Name = LangResources.Options.RestoreDefaults;
        _deleteAccount.Name = LangResources.Options.DeleteAccount;
        _userAuthPassword.Name = LangResources.Options.ChangeAuthPassword;
        _fieldOfView.Name = LangResources.Options.FieldOfView;
        _showInfoButtonOnPlayers.Name = LangResources.Options.ShowInfoButtonOnPlayers;
        _copyDeviceId.Name = LangResources.Options.CopyDeviceId;
        if (!_gameConfigurationService.IsSurvivalOnlyBuild)
        {
            _horizontalMovement.Name = LangResources.Options.HorizontalMovement;
            _enableAutoHighlightMyChunks.Name = LangResources.Options.EnableAutoHighlightChunks;
            _highlightRentedChunks.Name = LangResources.Options.AutoHideMyChunks;
            // A creative-only build has no other mode to tell apart, so only the other builds use
            // the label that names the mode.
            _disableNight.Name = _gameConfigurationService.IsCreativeOnlyBuild
                ? LangResources.Options.DisableNight
                : LangResources.Options.DisableNightInCreative;
        }

        if (DeviceInfo.IsMobile)
        {
            _splitControls.Name = LangResources.Options.SplitControls;
            _hideMovePad.Name = LangResources.Options.HideMovePad;
        }

        _soundVolume.Initialize(VolumeSteps, 0);
        _musicVolume.Initialize(VolumeSteps, 0);
        _sensitivity.Initialize(GameConstants.SensitivityValues());
        _highlightRentedChunks.Initialize(GameConstants.AutoHideRentedChunksOptionValues);
    }
}
