using Voxmoor.Enums.View;

namespace Voxmoor.View.Shared.Windows.DialogWindow;

public interface ITwoButtonsMessageDialog : IView
{
    event Action<WindowButtonType>? ButtonClicked;

    /// <summary>Whether a click beside the dialog counts as a no. Every answer sets it to true again.</summary>
    bool CloseByOutsideClick { get; set; }

    /// <summary>Missing captions become "Ok" and "Cancel".</summary>
    void SetParameters(string? windowName, string? messageText, string? positiveButton = null, string? negativeButton = null);
}
