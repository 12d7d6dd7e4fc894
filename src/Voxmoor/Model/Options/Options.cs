/*
 * Combines two kinds of option data. The update flag, the global settings and the two server
 * tables live in this object's memory and are replaced as a whole through their setters. The
 * texture pack, the skin and the values behind the options rows are read from Prefs at each
 * access, so a change there shows here at once. SetTexturePack writes to Prefs and publishes a
 * signal, while GetPrefByOptionsItemType only reads and turns a stored value into text.
 */
using System.Globalization;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Signals.Options.Model;
using Zorv.Model;

namespace Voxmoor.Model.Options;

/// <summary>What belongs to the options and isn't a stored preference.</summary>
public class Options : BaseModel, IEditableOptions
{
    public bool GameUpdated { get; private set; }
    /// <summary>
    /// Null until SetGameConfigurationOptionsSettings has been called, so readers have to allow for
    /// that.
    /// </summary>
    public GlobalSettings? GlobalSettings { get; private set; }
    /// <summary>
    /// Starts as an empty table, so a lookup before the first SetServerAddresses finds nothing
    /// instead of meeting null. The setter keeps the caller's dictionary itself, so later changes
    /// to that dictionary show here too.
    /// </summary>
    public IDictionary<int, Couple<string, int>> ServerAddresses { get; private set; } =
        new Dictionary<int, Couple<string, int>>();

    public IDictionary<int, int> ModeToServerRelation { get; private set; } = new Dictionary<int, int>();
    public TexturePack TexturePack => Prefs.TexturePack.Value;
    public PlayerSkin PlayerSkin => PlayerSkins.Get(Prefs.SkinId.Value);

    public void SetGameConfigurationOptionsSettings(GlobalSettings settings) => GlobalSettings = settings;

    public void SetGameUpdated(bool isUpdated) => GameUpdated = isUpdated;

    public void SetServerAddresses(IDictionary<int, Couple<string, int>> addresses) => ServerAddresses = addresses;

    public void SetModeToServerRelation(IDictionary<int, int> relation) => ModeToServerRelation = relation;

    public void SetTexturePack(TexturePack pack)
    {
        // Has to be read before the write below, because TexturePack reads the same preference and
        // would already return the new pack. The signal follows the write, so a subscriber that
        // reads TexturePack sees the new value. Setting the current pack again publishes nothing.
        var old = TexturePack;
        Prefs.TexturePack.Value = pack;
        if (pack != old)
            Publish(new TexturePackUpdatedSignal(pack));
    }

    /// <summary>
    /// Gives the text of the value behind an options row, or null where the row has none to show.
    /// Switches come out as "True" or "False", and a sensitivity of 0.5 as "0.5".
    /// </summary>
    public string? GetPrefByOptionsItemType(OptionsItemType item)
    {
        switch (item)
        {
            case OptionsItemType.SoundVolume: return Text(Prefs.SoundVolume.Value);
            case OptionsItemType.MusicVolume: return Text(Prefs.MusicVolume.Value);
            case OptionsItemType.Sensitivity: return Text(Prefs.Sensitivity.Value);
            case OptionsItemType.DisableNight: return Text(Prefs.DisableNight.Value);
            case OptionsItemType.EnableClouds: return Text(Prefs.EnableClouds.Value);
            case OptionsItemType.EnableFPS: return Text(Prefs.EnableFPS.Value);
            case OptionsItemType.InvertYAxis: return Text(Prefs.InvertYAxis.Value);
            case OptionsItemType.SplitControlMode: return Text(Prefs.IsSplitControlMode.Value);
            case OptionsItemType.HorizontalMovementMode: return Text(Prefs.HorizontalMovementMode.Value);
            case OptionsItemType.HideMovePad: return Text(Prefs.HideMovePad.Value);
            case OptionsItemType.EnableNotifications: return Text(Prefs.IsNotificationEnabled.Value);
            case OptionsItemType.EnableAutoHighlightMyChunks: return Text(Prefs.EnableAutoHighlightMyChunks.Value);
            case OptionsItemType.EnableChat: return Text(Prefs.EnableChat.Value);
            case OptionsItemType.FancyGraphics: return Text(Prefs.FancyGraphics.Value);
            case OptionsItemType.Shadows: return Text(Prefs.Shadows.Value);
            case OptionsItemType.WSATouchOrClassical: return Text(Prefs.WSATouchControl.Value);
            // The texture rows share one preference, so each returns the name of the current pack
            // and not whether it is the chosen one. With Medieval stored, the ClassicTexture row
            // gets "Medieval" as well.
            case OptionsItemType.ClassicTexture:
            case OptionsItemType.MedievalTexture:
            case OptionsItemType.ModernTexture:
            case OptionsItemType.TechnologyTexture:
            case OptionsItemType.RenovationTexture:
            case OptionsItemType.HalloweenTexture:
            case OptionsItemType.ChristmasTexture: return TexturePack.ToString();
            case OptionsItemType.ParentalControlPassword: return Prefs.ParentalControlPassword.Value;
            case OptionsItemType.UserAuthEmail: return Prefs.UserAuthEmail.Value;
            case OptionsItemType.AverageFPSInterval: return Text(Prefs.AverageFPSInterval.Value);
            case OptionsItemType.ViewDistance: return Text(Prefs.ChunkletLookRadius.Value);
            case OptionsItemType.FieldOfView: return Text(Prefs.FieldOfView.Value);
            case OptionsItemType.HighlightRentedChunks: return Text(Prefs.HighlightRentedChunks.Value);
            case OptionsItemType.ShowInfoButtonOnPlayers: return Prefs.InfoButtonOnPlayersState.Value.ToString();
            // Listed by name so that they return null silently; a new enum member without a case
            // falls to the default and leaves a warning in the log.
            case OptionsItemType.None:
            case OptionsItemType.UserProfile:
            case OptionsItemType.ParentalControl:
            case OptionsItemType.UserAuthPassword:
            case OptionsItemType.CopyDeviceId:
            case OptionsItemType.RestoreDefaults:
            case OptionsItemType.DeleteAccount:
            case OptionsItemType.All: return null;
            default:
                Log.Warn($"Unsupported OptionsItemType: {item}");
                return null;
        }
    }

    /// <summary>
    /// The invariant culture keeps the text the same on each device: 0.5 doesn't become "0,5" where
    /// the comma is the decimal sign.
    /// </summary>
    private static string? Text(IConvertible value) => value.ToString(CultureInfo.InvariantCulture);
}
