/*
 * Shows the clan's messages from the clans service, sends what the player types, and turns
 * messages that arrive while the window is closed into popups whose click opens it. The list model
 * is filled afresh at each opening; while the window is open, a ClanChatMessageAddedSignal only
 * tells the view to add the last message.
 */
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.Game.Windows.ListWindows.ChatListWindow;
using Voxmoor.Service.Clans;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.View.Clans.ClanChat;

namespace Voxmoor.Controller.Clans.ClanChat;

/// <summary>The clan's chat off the maps. What comes while it is closed pops up.</summary>
public sealed class ClanChatController(IClansService clansService, IChatListViewModel model) : ViewController<IClanChatView>
{
    public override void ShowView()
    {
        model.Initialize(clansService.ChatMessages);
        View.Refresh(Prefs.EnableChat.Value);
        base.ShowView();
    }

    protected override void Init(IClanChatView view)
    {
        base.Init(view);
        view.SetModel(model);
        view.SetInputLengthRestrictions(clansService.MaxChatMessageLength);
        view.Subscribe();
        view.MessageInputSubmit += ViewOnMessageInputSubmit;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ClanChatMessageAddedSignal>(OnMessageAdded);
    }

    /// <summary>
    /// The check for suppressed popups comes before IsMine, so an own message is logged as an error
    /// only when popups are allowed.
    /// </summary>
    private void OnMessageAdded(ClanChatMessageAddedSignal signal)
    {
        if (IsShown)
            View.AddLastChatMessage();
        else if (clansService.DontShowClanChatPopup())
            return;
        else if (signal.IsMine)
            Loggers.Clans.Error("Message can't be mine here");
        else
            Publish(new ShowPopupSignal(signal.Message, bgClick: _ => ShowView(), enqueue: false));
    }

    private void ViewOnMessageInputSubmit(string text)
    {
        if (text.Length == 0)
        {
            Publish(new ShowPopupSignal(LangResources.Friendship.EmptyMessage, enqueue: false));
            return;
        }

        // The text stays in the input when SendChatMessage returns false, so the player can try
        // again without retyping it.
        if (clansService.SendChatMessage(BadWordFilter.ReplaceBadWords(text)))
            View.ClearMessageInput();
    }
}
