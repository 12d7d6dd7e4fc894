/*
 * Lists the player's rented chunks, with buttons to renew, rename, remove or teleport to them. The
 * dialog reads IRentChunk and leaves all changes to the controller; a RentedChunksUpdatedSignal,
 * or a rent running out, brings it to Refresh, which updates the rows, title and buttons.
 * RentedChunksWidget makes a RentedChunkListItemView for a chunk, and that view passes its clicks
 * on with the chunk it shows.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Module.RentChunk.Controller;
using Voxmoor.Module.RentChunk.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.RentChunk.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.RentChunk.View;

public sealed class RentedChunksListTemplate : BaseDialogTemplate
{
    public Label Title { get; set; } = null!;
    public Table RentedChunksContainer { get; set; } = null!;
    public UIButtonAdv CloseButton { get; set; } = null!;
    public UIButtonAdv RenewAllButton { get; set; } = null!;
    public UIButtonAdv RemoveAllExpiredButton { get; set; } = null!;
    public ScrollView ScrollView { get; set; } = null!;

    /// <summary>
    /// Sets just the text that is the same for any list; those that depend on the number of rents
    /// are written by the dialog's Refresh.
    /// </summary>
    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        CloseButton.Text = LangResources.Windows.Close;
    }
}

/// <summary>All the land that the player rents here.</summary>
public sealed class RentedChunksListDialog : Dialog<RentedChunksListTemplate>
{
    private readonly RentedChunksWidget _widget;
    private readonly IRentChunk _model;
    /// <summary>
    /// The number of expired rents at the last refresh, compared with the current one to notice
    /// that time has ended another.
    /// </summary>
    private int _shownExpired;

    public RentedChunksListDialog(RentedChunksListTemplate template, IRentedChunksListController controller, IRentChunk model,
        IGenericFactory<RentedChunkListItemView> itemFactory, ILocalizationService localizationService) : base(template, localizationService)
    {
        _model = model;
        // These names must equal those that RentedChunksWidget gives its rows, because the order
        // is found by comparing them. A row with an unknown name is sorted behind all known ones.
        template.RentedChunksContainer.FollowOrder(() => model.RentedChunks.Select(static chunk => $"{chunk.Position}"));
        _widget = new RentedChunksWidget(template.RentedChunksContainer, itemFactory, () => model.RentedChunks);
        _widget.OnUpdate += Invalidate;
        template.CloseButton.Clicked += OnEscapePressed;
        template.RenewAllButton.Clicked += controller.OnRenewAllClicked;
        template.RemoveAllExpiredButton.Clicked += controller.OnRemoveAllExpiredClicked;
        AlternativeDesign.UpdateSpritesAndLabelColors(template.Transform, template.Title);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<RentedChunksUpdatedSignal>(_ => Refresh(), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        Template.ScrollView.ResetUpdateDelayed(2, true);
        // The list may have changed while the dialog was hidden, so it isn't enough to wait for a
        // signal.
        Refresh();
    }

    /// <summary>Time alone ends a rent.</summary>
    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        // No message comes when a rent runs out, so the count is compared at each engine update,
        // and the rows are rebuilt only when it differs.
        if (_model.ExpiredChunks.Count != _shownExpired)
            Refresh();
    }

    /// <summary>
    /// Rows, texts and _shownExpired are updated together. If the count weren't stored here,
    /// OnEngineUpdate would refresh again at every update after a rent expired.
    /// </summary>
    private void Refresh()
    {
        _widget.Update();
        var (rented, expired) = (_model.RentedChunks.Count, _model.ExpiredChunks.Count);
        _shownExpired = expired;
        Template.Title.Text = rented == 0 ? LangResources.ChunkRent.NotHaveRentedChunks : LangResources.ChunkRent.TeleportToRentedChunkInfo;
        // Without rents the button offers to rent a chunk; with three it shows the text for
        // renewing, followed by (3). The controller gets the same click in both cases.
        Template.RenewAllButton.Text = rented == 0 ? LangResources.ChunkRent.RentChunk : $"{LangResources.ChunkRent.RentAll} ({rented})";
        Template.RemoveAllExpiredButton.Text = LangResources.ChunkRent.CleanupExpired + (expired > 0 ? $" ({expired})" : "");
        // With nothing expired there is nothing to clean up, so the button is hidden or shown
        // along with the count in its text.
        Template.RemoveAllExpiredButton.IsActive = expired > 0;
    }
}

/// <summary>
/// The key holds X in the upper 32 bits and Z in the lower, cast to uint so that a negative Z
/// doesn't overwrite X. The name is the position as text, on which the order of the table relies.
/// </summary>
public sealed class RentedChunksWidget(Table table, IGenericFactory<RentedChunkListItemView> itemFactory, Func<IEnumerable<RentedChunk>> model)
    : StandardWidget<RentedChunk, RentedChunkListItemView>(table, itemFactory, model,
        static chunk => (long)chunk.Position.X << 32 | (uint)chunk.Position.Z, static chunk => $"{chunk.Position}");

public sealed class RentedChunkListItemTemplate : UIListItemTemplate
{
    public UIButtonAdv RemoveButton { get; set; } = null!;
    public UIButtonAdv RenameButton { get; set; } = null!;
    public UIButtonAdv RenewRentButton { get; set; } = null!;
    public UIButtonAdv TeleportButton { get; set; } = null!;
    public Label TimeLeftLabel { get; set; } = null!;
}

/// <summary>
/// A row for one rent. What it shows is a snapshot taken in Show, so the time left stays as written
/// until the next refresh.
/// </summary>
public sealed class RentedChunkListItemView : UIListItemView<RentedChunkListItemTemplate, RentedChunk>
{
    private static readonly Color ExpiredColor = Color.FromBytes(255, 162, 0);
    private static readonly Color DefaultColor = Color.FromBytes(7, 231, 97);

    public RentedChunkListItemView(RentedChunkListItemTemplate template, IRentedChunksListController controller) : base(template)
    {
        Bind(template.RemoveButton, controller.OnRemoveChunkClicked);
        Bind(template.RenameButton, controller.OnRenameChunkClicked);
        Bind(template.RenewRentButton, controller.OnRenewRentClicked);
        Bind(template.TeleportButton, controller.OnTeleportToChunkClicked);
        AlternativeDesign.UpdateSpritesAndLabelColors(template.Transform);
    }

    public override void Show(string name, RentedChunk model)
    {
        base.Show(name, model);
        Template.TeleportButton.Text = model.Title;
        // A running rent can be renamed and an expired one removed, so just one of these two
        // buttons is active.
        Template.RenameButton.IsActive = !model.IsExpired;
        Template.RemoveButton.IsActive = model.IsExpired;
        Template.TimeLeftLabel.Color = model.IsExpired ? ExpiredColor : DefaultColor;
        // Read once, so that days and hours come from the same moment.
        var left = model.TimeLeft;
        // Expired rents come first, as their time is zero or negative and would otherwise count as
        // less than an hour. 40 minutes takes the second text; 26 and a half hours show as 1 day
        // and 2 hours, with the minutes dropped.
        Template.TimeLeftLabel.Text = model.IsExpired ? LangResources.ChunkRent.RentTimeExpired
            : left.TotalHours < 1 ? LangResources.ChunkRent.RentTimeLessThanHour
            : $"{LangResources.ChunkRent.RentTimeManyDays} {string.Format(LangResources.Game.TTLDaysHours, left.Days, left.Hours)}";
    }

    /// <summary>
    /// Looks up the row's chunk at the click and not when binding, since the constructor binds
    /// before Show has given the row a model. Without a model the click does nothing.
    /// </summary>
    private void Bind(UIButtonAdv button, Action<RentedChunk> action) => button.Clicked += () =>
    {
        if (Model is { } chunk)
            action(chunk);
    };
}
