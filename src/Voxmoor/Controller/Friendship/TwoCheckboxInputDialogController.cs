using Voxmoor.Controller.Shared.Windows.InputWindow;
using Voxmoor.Enums.View;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.View.Friendship;

namespace Voxmoor.Controller.Friendship;

public interface ITwoCheckboxInputDialogController
{
    /// <summary>With the state of both boxes and the text.</summary>
    event Action<WindowButtonType, bool, bool, string>? Closed;

    void ShowFriendshipRequestSendWindow(string username);
}

/// <summary>Sends a friendship request, with what the friend shall be allowed.</summary>
public sealed class TwoCheckboxInputDialogController(IToolsService toolsService)
    : InputDialogController<ITwoCheckboxInputDialog>, ITwoCheckboxInputDialogController
{
    private readonly IToolsService _toolsService = toolsService;
    private Action<WindowButtonType, bool, bool, string>? _closed;

    /// <summary>Has one handler at a time: a question that was closed without an answer must not get the answer to the next one.</summary>
    public event Action<WindowButtonType, bool, bool, string>? Closed
    {
        add => _closed = value;
        remove => _closed -= value;
    }

    public void ShowFriendshipRequestSendWindow(string username)
    {
        View.SetParameters(null, string.Format(LangResources.Friendship.FriendshipRequestSendPermissions, username),
            LangResources.Windows.Send, LangResources.Windows.Cancel,
            true, LangResources.Friendship.AllowEditPermission, true, LangResources.Friendship.AllowTeleportPermission,
            _toolsService.SetupProtocolSettings.MaxChatMessageLength, LangResources.Friendship.EnterMessage);
        ShowView();
    }

    protected override void OnButtonClicked(WindowButtonType button)
    {
        // Only when the text is sent: cancelling needs no correct text.
        if (button == WindowButtonType.Positive)
        {
            if (BadWordFilter.ContainsBadWord(View.InputText))
            {
                Publish(new ShowDialogSignal(LangResources.Errors.BadWord).Error().OnOk(ShowView));
                return;
            }

            CloseView();
        }

        _closed?.Invoke(button, View.FirstCheckboxToggle, View.SecondCheckboxToggle, View.InputText);
    }
}
