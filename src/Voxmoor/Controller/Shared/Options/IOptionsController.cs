using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Shared.Options;

public interface IOptionsController
{
    event Action? AccountDeleteRequested;

    /// <summary>The old password and the new one.</summary>
    event Action<string, string>? PasswordChanged;

    event Action? CopyDeviceIdClicked;

    bool IsShown { get; }

    void Show(bool inGame);
    void ShowAndHighlightItem(OptionsItemType itemType, bool inGame);

    /// <summary>Shows the options and does what a click on the item does.</summary>
    void ShowAndOpenClickableItem(bool inGame, OptionsItemType option);

    void ShowUserAuthPasswordInputWindow();

    /// <summary>Shows all values anew.</summary>
    void Refresh();

    /// <summary>The next password form comes up empty, with the first input marked.</summary>
    void InitializeMultipleInputWindowViewModel();

    void ResetMultipleInputWindowViewModel();
}
