/*
 * Maps each GUI event to one clip under Audio/GUI. The constructor fills the inherited
 * AudioClipContainers, and lookup and unloading come from ManagedAudio, which gives null for a
 * type without an entry here.
 */
using Voxmoor.Enums.Audio;

namespace Voxmoor.Model.Audio;

public interface IGuiAudio : IManagedAudio<GuiAudioType>;

public class GuiAudio : ManagedAudio<GuiAudioType>, IGuiAudio
{
    public GuiAudio()
    {
        Add(GuiAudioType.Warning, "Warning");
        Add(GuiAudioType.Bonus, "Bonus");
        Add(GuiAudioType.ButtonClick, "Button");
        Add(GuiAudioType.Coins, "Coins");
        Add(GuiAudioType.Notification, "Notification");
        Add(GuiAudioType.PhotoShoot, "Photoshoot");
        Add(GuiAudioType.SignPost, "SignPostPopup");
        Add(GuiAudioType.DestinationReached, "DestinationReached");
        // Stays unloaded until it is first requested with canLoad true; with canLoad false it
        // gives null until then.
        Add(GuiAudioType.TradeComplete, "TradeComplete", preload: false);
    }

    private void Add(GuiAudioType type, string name, bool preload = true) =>
        AudioClipContainers[type] = new AudioClipContainer($"Audio/GUI/{name}", preload);
}
