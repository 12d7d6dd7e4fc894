/*
 * Carries out what the player does in the list of rented land. Renewal goes by signal to the
 * period selection, which asks for the days, while removal, renaming and teleporting are confirmed
 * in a dialog first. Removal and new titles are sent through the process action service. The
 * positions of rented land are already without the client's offset, so they are passed on
 * unchanged.
 */
using Voxmoor.Controller;
using Voxmoor.Module.RentChunk.Model;
using Voxmoor.Module.RentChunk.View;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Ads.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.RentChunk.Navigation;

namespace Voxmoor.Module.RentChunk.Controller;

public interface IRentedChunksListController
{
    void OnRenewAllClicked();

    void OnRemoveAllExpiredClicked();

    void OnRemoveChunkClicked(RentedChunk model);

    void OnRenameChunkClicked(RentedChunk model);

    void OnRenewRentClicked(RentedChunk model);

    void OnTeleportToChunkClicked(RentedChunk model);
}

public sealed class RentedChunksListController(IRentChunk model, IProcessActionService processActionService)
    : ViewController<RentedChunksListDialog>, IRentedChunksListController
{
    public void OnRenewAllClicked()
    {
        // With nothing to renew, the player is taken from the list to the view for choosing land.
        if (model.RentedChunks.Count == 0)
        {
            OnEscapePressed();
            Publish<ShowRentChunkSignal>();
            return;
        }

        // Takes in land that has already expired as well as land still running, with the prices
        // for one day added up.
        Publish(new ShowRentPeriodSelectionSignal(
            [.. model.RentedChunks.Select(static chunk => chunk.Position)], model.RentedChunks.Sum(static chunk => chunk.DailyRentPrice)));
    }

    /// <summary>
    /// The parameter hides the rental model of the same name, so only the one plot can be reached
    /// in here.
    /// </summary>
    public void OnRenewRentClicked(RentedChunk model)
    {
        Log.Info(() => $"RenewRent for: {model.Position}");
        Publish(new ShowRentPeriodSelectionSignal([model.Position], model.DailyRentPrice));
    }

    /// <summary>
    /// The expired land is looked up when the player confirms, so what runs out while the dialog is
    /// open is included.
    /// </summary>
    public void OnRemoveAllExpiredClicked() => Publish(new ShowDialogSignal(LangResources.ChunkRent.RemoveAllExpiredChunks).Warning()
        .OnOk(() => processActionService.CleanupRentedChunksAction(model.ExpiredChunks)).OnCancel());

    public void OnRemoveChunkClicked(RentedChunk model)
    {
        Log.Info(() => $"Remove for: {model.Position}");
        Publish(new ShowDialogSignal(string.Format(LangResources.ChunkRent.RemoveExpiredChunks, model.Position.X, model.Position.Z)).Warning()
            .OnYes(() => processActionService.CleanupRentedChunksAction([model.Position])).OnNo());
    }

    public void OnRenameChunkClicked(RentedChunk model) => AskForTitle(model, model.Title);

    public void OnTeleportToChunkClicked(RentedChunk chunk)
    {
        Log.Info(() => $"Item clicked: {chunk.Position}");
        Publish(new ShowDialogSignal(string.Format(LangResources.ChunkRent.TeleportToChunk, chunk.Title), LangResources.Common.Teleport).OnYes(() =>
        {
            AnalyticsWrapper.LogEventWithParameters("TeleportToRentedChunkFromList", "position", chunk.Position);
            // Has to be settled before the teleport signal goes out, and only holds for land whose
            // rent is still running.
            if (model.IsChunkMineAndNotExpired(chunk.Position))
                Publish<SkipNextFullscreenAdSignal>();
            Publish(new TeleportToChunkSignal(chunk.Position));
            CloseView();
        }).OnCancel());
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowChunkListSignal>(_ => ShowView());
    }

    private void AskForTitle(RentedChunk chunk, string hint) => Publish(new ShowInputDialogSignal("", LangResources.Messages.EnterChunkTitle)
        .Input(hint).OnOk(text => Rename(chunk, text)).OnCancel());

    private void Rename(RentedChunk chunk, string text)
    {
        // An empty or missing error means that the title is valid. Otherwise the input dialog
        // returns after the message, with the rejected text as its hint, until a title passes or
        // the player cancels.
        if (UserTextValidator.ValidateName(ref text, GameConstants.MinChunkTitleLength, GameConstants.MaxChunkTitleLength) is { Length: > 0 } error)
        {
            Publish(new ShowDialogSignal(error).Error().OnOk(() => AskForTitle(chunk, text)));
            return;
        }

        Log.Info(() => $"Change title for: {chunk.Position}; title: {text.Trim()}");
        // Spaces around the title are dropped: " Home " is sent as "Home".
        processActionService.ChangeRentedChunkTitle(chunk.Position, text.Trim());
    }
}
