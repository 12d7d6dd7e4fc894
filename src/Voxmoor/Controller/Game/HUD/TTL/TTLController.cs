/*
 * Drives the HUD widget that shows the rent time of a chunk and a drop-down of chunk actions. The
 * list depends on _manualHighlighting and _status, so a change to either rebuilds it through
 * BuildDropDown, which takes its items from a pool. Clicks go from the view out through the
 * events; the count of expired chunks comes in by signal and is kept for the next rebuild.
 */
using Testables.Interface;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Signals.RentChunk.Model;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.HUD.TTL;
using Voxmoor.View.Shared.DropDown.DropDownItem;

namespace Voxmoor.Controller.Game.HUD.TTL;

public interface ITTLController : IUIElementController, IReleasable
{
    event Action<RentChunkButtonType>? DropDownItemClicked;
    event Action<bool>? DropDownStateChange;

    /// <summary>Offers to show or hide the player's own chunks.</summary>
    void EnableManualHighlighting(bool enable);

    void HideDropDown();

    void SetHudColors(Color color);

    /// <summary>Only for a status that has changed.</summary>
    void UpdateMyChunksDropDown(RentedChunksHighlightStatus status);

    void UpdateTTLInfo(string ttl, ChunkRentStatus status);

    void SetScale(float scale);
}

public sealed class TTLController(IPoolableFactory<IRentChunkButtonTypeDropDownItem> dropDownItemFactory) : BaseWidgetController<ITTLWidget>, ITTLController
{
    /// <summary>
    /// Order matters: BuildDropDown takes the show and hide entries by index 0 and 1 and skips
    /// those two to get the rest. New entries belong after them.
    /// </summary>
    private readonly List<TTLDropDownItem> _items =
    [
        new("HUD/DropDown/ShowMyChunks", LangResources.ChunkRent.ShowMyChunks, RentChunkButtonType.HighlightMyChunks),
        new("HUD/DropDown/HideMyChunks", LangResources.ChunkRent.HideMyChunks, RentChunkButtonType.HideHighlightingMyChunks),
        new("HUD/DropDown/RentChunks", LangResources.ChunkRent.RentChunk, RentChunkButtonType.RentChunk),
        new("HUD/DropDown/MyChunks", LangResources.ChunkRent.ChunkList, RentChunkButtonType.ChunkList),
        new("HUD/DropDown/AutoHideMyChunks", LangResources.ChunkRent.AutohideMyChunks, RentChunkButtonType.AutohideMyChunks),
    ];

    private bool _manualHighlighting;
    /// <summary>
    /// Kept because a rebuild has to put the mark on the new items without waiting for the next
    /// signal.
    /// </summary>
    private int _expiredChunkCount;
    private RentedChunksHighlightStatus _status;

    public event Action<RentChunkButtonType>? DropDownItemClicked;
    public event Action<bool>? DropDownStateChange;

    public void EnableManualHighlighting(bool enable)
    {
        _manualHighlighting = enable;
        BuildDropDown(View);
    }

    public void HideDropDown() => View.HideDropDown();

    public void SetHudColors(Color color) => View.SetHudColors(color);

    public void UpdateMyChunksDropDown(RentedChunksHighlightStatus status)
    {
        // Callers must filter out repeats. This holds for the first call too: the field starts at
        // the enum's zero value, and passing that one throws.
        if (_status == status)
            throw new InvalidOperationException($"rentedChunksStatus is the same = {status}");
        _status = status;
        BuildDropDown(View);
    }

    public void UpdateTTLInfo(string ttl, ChunkRentStatus status) => View.UpdateTTLInfo(ttl, status);

    public void SetScale(float scale) => View.SetScale(scale);

    public override IList<IReleasable> Release()
    {
        (DropDownItemClicked, DropDownStateChange) = (null, null);
        var next = base.Release();
        if (dropDownItemFactory is IReleasable factory)
            next.Add(factory);
        return next;
    }

    protected override void Init(ITTLWidget view)
    {
        base.Init(view);
        view.DropDownItemClicked += type =>
        {
            // Subscribers act first and the click sound follows, so an exception in a handler
            // leaves the click silent.
            DropDownItemClicked?.Invoke(type);
            Publish(new PlayGuiAudioSignal(GuiAudioType.ButtonClick));
        };
        view.DropDownStateChange += open => DropDownStateChange?.Invoke(open);
        BuildDropDown(view);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<RentedChunksUpdatedSignal>(signal =>
        {
            _expiredChunkCount = signal.ExpiredChunkCount;
            View.UpdateExpiredChunksIndicator(_expiredChunkCount);
        });
    }

    /// <summary>
    /// Takes the view as an argument so that Init can build with the one it has been given.
    /// </summary>
    private void BuildDropDown(ITTLWidget view)
    {
        // The old items go back before new ones are taken, so rebuilds reuse them.
        dropDownItemFactory.PutAll();
        var models = _items.Skip(2);
        // At most one of the first two entries is offered. With manual highlighting on and status
        // HighlightShow, index 1 (hide) comes first and the list has four entries; any other
        // status gives index 0 (show). With it off, three remain.
        if (_manualHighlighting)
            models = models.Prepend(_items[_status == RentedChunksHighlightStatus.HighlightShow ? 1 : 0]);
        var items = new List<IDropDownItem<RentChunkButtonType>>();
        foreach (var model in models)
        {
            var item = dropDownItemFactory.Create();
            item.Initialize(view.DropDownTransform, model.Type, model.LabelText, model.IconName);
            items.Add(item);
        }

        view.SetDropDownListItems(items, !_manualHighlighting);
        // New items come without their marks.
        view.UpdateExpiredChunksIndicator(_expiredChunkCount);
    }

    public readonly record struct TTLDropDownItem(string IconName, string LabelText, RentChunkButtonType Type);
}
