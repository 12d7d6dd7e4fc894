/*
 * Asks for a message and sends it with a request to join the chosen clan. Show fills the window
 * and fetches the logo, and the send button uses the clan id that Show has stored.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.View.Clans;

namespace Voxmoor.Controller.Clans;

public interface IRequestToJoinClanController
{
    void Show(pClan selectedClan);
}

public sealed class RequestToJoinClanController(IClansService clansService, IClanLogosContainer clanLogosContainer, IToolsService toolsService)
    : ViewController<IRequestToJoinClanView>, IRequestToJoinClanController
{
    private long _selectedClanId;

    public async void Show(pClan selectedClan)
    {
        if (IsShown)
            return;
        // Stored before the window opens, since both the send button and the late logo check rely
        // on it.
        _selectedClanId = selectedClan.Id;
        ShowView();
        View.NameLabel = $"[{selectedClan.Tag}] {selectedClan.Name}";
        View.SetInputCharacterLimit(toolsService.SetupProtocolSettings.MaxChatMessageLength);
        // The player may close the window and open it for another clan during this wait. If clan
        // 5's logo arrives while clan 9 is shown, the ids differ and it is dropped.
        var logo = await clanLogosContainer.GetIconAsync((long)selectedClan.ImageId);
        // A clan without a picture can be joined, too.
        if (IsShown && _selectedClanId == selectedClan.Id)
            View.SetLogo(logo.Texture);
    }

    protected override void Init(IRequestToJoinClanView view)
    {
        base.Init(view);
        view.SendButtonClicked += () =>
        {
            // The window stays open, with its text, when the service turns the request down.
            if (clansService.RequestJoinToClan(_selectedClanId, view.InputText))
                CloseView();
        };
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ClanJoinedSignal>(_ => Publish(new ShowPopupSignal(LangResources.Clans.JoinToClanSentMessage)));
    }
}
