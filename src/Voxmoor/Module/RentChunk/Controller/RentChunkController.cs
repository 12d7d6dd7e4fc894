/*
 * Connects the view for choosing land with the rental model, the server's events and other
 * screens. Signals open the view or refresh the model, a click on land toggles its selection, a
 * long press offers to teleport, and the rent button passes positions and price on to the period
 * selection. Results from the server end in a popup, an error dialog or an updated list with new
 * reminders. Chunks carry positions with an offset, which is removed before they are put into a
 * signal or looked up in the model.
 */
using Voxmoor.Controller;
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Module.RentChunk.Model;
using Voxmoor.Module.RentChunk.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Ads.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Map.Model;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.RentChunk.Navigation;
using Voxmoor.View;

namespace Voxmoor.Module.RentChunk.Controller;

/// <summary>Lets the player choose land, and tells what became of renting it.</summary>
public sealed partial class RentChunkController : ViewController<RentChunkView>, IRentChunkController
{
    private readonly IButtonEvents<ChunkButtonViewModel> _buttonEvents;
    private readonly IRentChunk _model;
    private readonly IProcessEventService _processEventService;
    private readonly IRender _render;
    private readonly IToolsService _toolsService;

    public RentChunkController(IButtonEvents<ChunkButtonViewModel> buttonEvents, IRentChunk model, IProcessEventService processEventService,
        IRender render, IToolsService toolsService)
    {
        (_buttonEvents, _model, _processEventService, _render, _toolsService) = (buttonEvents, model, processEventService, render, toolsService);
        buttonEvents.Clicked += OnChunkClicked;
        buttonEvents.LongPress += OnChunkHeld;
        processEventService.RentChunksSucceeded += OnRentSucceeded;
        processEventService.RentChunksFailed += OnRentFailed;
        processEventService.RentedChunksUpdated += OnRentedChunksUpdated;
    }

    /// <summary>
    /// The press comes back through the Clicked or LongPress event, and so to OnChunkClicked or
    /// OnChunkHeld.
    /// </summary>
    public void OnChunkButtonPressed(ChunkButtonViewModel model, bool state) => _buttonEvents.OnToolButtonPress(model, state);

    public void OnMyLandsButtonClicked() => Publish<ShowChunkListSignal>();

    public void OnRentButtonClicked(IList<IChunk> selectedChunks)
    {
        if (selectedChunks.Count == 0)
        {
            ShowError(LangResources.Messages.SelectRentChunks);
        }
        else
        {
            // The price is the sum for one day: plots at 10 and 15 make 25. It is multiplied by
            // the number of days only after the period has been chosen.
            Publish(new ShowRentPeriodSelectionSignal(
                [.. selectedChunks.Select(chunk => ServerPositionOf(chunk))], selectedChunks.Sum(static chunk => chunk.DailyRentPrice)));
        }
    }

    public void OnTeleportButtonClicked()
    {
        Publish(new TeleportToChunkSignal());
        // Closes the view as the escape key would, which also forgets the ignored suggestions.
        OnEscapePressed();
    }

    public void OnVisibilityChanged(bool isVisible)
    {
        if (isVisible)
            _render.DisableFog();
        else
            _render.EnableFog();
    }

    /// <summary>
    /// Each handler added in the constructor has to be removed here, or the services would go on
    /// calling a disposed controller. The model is emptied as well, because it comes from outside
    /// and may outlive this object.
    /// </summary>
    public override void Dispose()
    {
        _buttonEvents.Clicked -= OnChunkClicked;
        _buttonEvents.LongPress -= OnChunkHeld;
        _processEventService.RentChunksSucceeded -= OnRentSucceeded;
        _processEventService.RentChunksFailed -= OnRentFailed;
        _processEventService.RentedChunksUpdated -= OnRentedChunksUpdated;
        _model.Reset();
        base.Dispose();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowRentChunkSignal>(_ =>
        {
            ShowView();
            _model.Update();
        });
        Subscribe<ChunkMetadataUpdatedSignal>(signal => _model.Update(signal.Chunk));
        Subscribe<SuggestChunkRentSignal>(signal => Suggest(signal.Chunk, signal.BlockId));
    }

    protected override void OnEscapePressed()
    {
        // Land that was suggested before may be suggested again once the player has left this
        // view.
        _model.IgnoredChunkRentSuggestions.Clear();
        base.OnEscapePressed();
    }

    private Vector2i ServerPositionOf(IChunk chunk) => _toolsService.CoordinatesOffsetService.RemoveOffset(chunk.Position);

    private void ShowError(string message) => Publish(new ShowDialogSignal(message).Error());

    private void OnChunkClicked(ChunkButtonViewModel model)
    {
        // The view is told of the click whatever the status is. The switch only adds the reason
        // for land that can't be rented, and other statuses pass without a message.
        View.ToggleSelectionState(model);
        switch (model.Chunk.RentStatus)
        {
            case ChunkRentStatus.RentedByOtherPlayer:
                ShowError(LangResources.ActionErrors.PrivateChunkRestriction);
                break;
            case ChunkRentStatus.NonRentable:
                ShowError(LangResources.ActionErrors.NonRentableRentRestriction);
                break;
            case ChunkRentStatus.SpawnZone:
                ShowError(LangResources.ActionErrors.SpawnZoneRentRestriction);
                break;
        }
    }

    private void OnChunkHeld(ChunkButtonViewModel model)
    {
        var chunk = model.Chunk;
        Log.Info(() => $"Minimap TeleportToChunk clicked: {chunk.Position}");
        if (chunk.IsStub)
            return;
        var position = ServerPositionOf(chunk);
        // Land without a known title is named by its position, such as "3:-7" for an X of 3 and a
        // Z of -7.
        var name = _model.GetRentedChunk(position)?.Title ?? $"{position.X}:{position.Z}";
        Publish(new ShowDialogSignal(string.Format(LangResources.ChunkRent.TeleportToChunk, name), LangResources.Common.Teleport).OnYes(() =>
        {
            // Asked only once the player agrees, as the rent may run out while the dialog is open.
            // The signal goes out before the teleport, so that it is in force when that begins.
            if (_model.IsChunkMineAndNotExpired(position))
                Publish<SkipNextFullscreenAdSignal>();
            Publish(new TeleportToChunkSignal(position));
            _model.IgnoredChunkRentSuggestions.Clear();
        }).OnCancel());
    }

    private void Suggest(IChunk chunk, short blockId)
    {
        if (blockId == Ids.TvBlockId || chunk.RentStatus != ChunkRentStatus.AvailableForRent)
            return;
        var position = ServerPositionOf(chunk);
        // Add returns false for a position that is already in the set, so a plot is suggested once
        // until the set is cleared. It is entered when the popup is requested, whatever the player
        // answers.
        if (!_model.IgnoredChunkRentSuggestions.Add(position))
            return;
        // Texts that a server brings along name the time.
        Publish(new ShowPopupSignal(string.Format(LangResources.ChunkRent.ChangesWillExpire, chunk.StringTTL),
            LangResources.ChunkRent.Rent, LangResources.ChunkRent.Ignore, positiveAction: () =>
            {
                // The view for choosing land opens first, and the period selection for this one
                // plot follows it.
                Publish<ShowRentChunkSignal>();
                Publish(new ShowRentPeriodSelectionSignal([position], chunk.DailyRentPrice));
            }));
    }

    private void OnRentSucceeded()
    {
        _model.Update();
        Publish(new ShowPopupSignal(LangResources.ChunkRent.SuccessfullChunkRent));
    }

    private void OnRentFailed(ActionError error)
    {
        // Only errors with a text of their own reach the player. Refused permission is explained
        // as a spawn zone, and null stands for no text.
        var message = error switch
        {
            ActionError.PermissionDenied => LangResources.ActionErrors.SpawnZoneRentRestriction,
            ActionError.InsufficientFunds => LangResources.ActionErrors.InsufficientFunds,
            ActionError.PrivateChunkRestriction => LangResources.ActionErrors.PrivateChunkRestriction,
            ActionError.ForbiddenRentZone => LangResources.ActionErrors.ForbiddenRentZone,
            _ => null,
        };
        // BonusChunksLimitReached passes silently here. Other errors without a text are logged,
        // not shown.
        if (message != null)
            ShowError(message);
        else if (error != ActionError.BonusChunksLimitReached)
            Log.Error($"Action Error type not expected: {error}");
    }

    private void OnRentedChunksUpdated(IReadOnlyList<pRentedChunk> chunks)
    {
        // The model has to be updated first, because the reminders are worked out from its list.
        _model.UpdateRentedChunks(chunks);
        UpdateChunkRentNotifications();
    }
}
