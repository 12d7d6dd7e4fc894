/*
 * Shows one system message at a time over the HUD, in a colour that depends on its type. Add picks
 * the colour, plays a sound for a warning and hands the text to the view; Clear hides it. Where
 * the message stands is decided outside, through SetAnchor and SetVerticalParent.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Game.HUD.OnScreenMessagesWidget.SystemMessagesWidget;

namespace Voxmoor.Controller.Game.HUD.SystemMessagesWindow;

public interface ISystemMessagesWidgetController : IUIElementController, IReleasable
{
    Widget Widget { get; }

    /// <summary>Takes the place of the message before.</summary>
    void Add(string message, SystemMessagesType messagesType, FontType fontType);

    void Clear();

    void SetAnchor(Widget parent);

    /// <summary>
    /// SurvivalHUDController calls this again whenever another stat bar becomes the highest one.
    /// </summary>
    void SetVerticalParent(Transform parent);
}

public sealed class SystemMessagesWidgetController : BaseWidgetController<ISystemMessagesWidget>, ISystemMessagesWidgetController
{
    private static readonly Color ErrorColor = Color.FromBytes(255, 83, 83);
    private static readonly Color WarningColor = Color.FromBytes(242, 151, 53);

    public Widget Widget => View.UiWidget;

    public void Add(string message, SystemMessagesType messagesType, FontType fontType)
    {
        var color = Color.White;
        // Only a warning makes a sound; an error differs from a plain message by colour alone.
        switch (messagesType)
        {
            case SystemMessagesType.Message:
                break;
            case SystemMessagesType.Warning:
                color = WarningColor;
                Publish(new PlayGuiAudioSignal(GuiAudioType.Warning));
                break;
            case SystemMessagesType.Error:
                color = ErrorColor;
                break;
            default:
                // The exception only supplies the text of the log entry and is not thrown, so a
                // message of unknown type still appears, in white.
                Log.Error($"Error occured {new ArgumentOutOfRangeException(nameof(messagesType), messagesType, null)}");
                break;
        }

        View.Show(message, color, fontType);
    }

    public void Clear() => View.Hide();

    public void SetAnchor(Widget parent) => View.SetAnchor(parent);

    public void SetVerticalParent(Transform parent) => View.SetVerticalParent(parent);
}
