/*
 * Shows rooms in a list that is either waiting or filled. PutAll starts the wait by hiding header
 * and scroll bar behind a spinner; SetModel or Refresh ends it through ShowHeader. Clicks on rows
 * are passed on as a room and an action, and an edit click is remembered so that the next SetModel
 * can scroll back to that room.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Model.View.OwnedRooms;
using Voxmoor.Protocol;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.Windows.ListWindows.ItemsList;
using Voxmoor.View.Shared.SpinnerView;

namespace Voxmoor.View.OwnedRooms.List;

public interface IOwnedRoomsItemsList<TItem> : IItemsList<TItem, IOwnedRoomsItemsListViewModel> where TItem : class, IOwnedRoomsListItem
{
    /// <summary>
    /// Hides the inherited event of the same name: subscribers here get the room itself instead of
    /// the row.
    /// </summary>
    new event Action<pRoom, OwnedRoomsAction>? Clicked;

    /// <summary>The header, or a note when there is nothing to list.</summary>
    Label Label { get; }

    /// <summary>The picture for landscapes that have none.</summary>
    void SetUnknownTemplateSpriteName(string name);
}

/// <summary>A list of rooms below its header. It comes back to the room that was edited.</summary>
public class OwnedRoomsItemsList<TItem> : ItemsList<TItem, IOwnedRoomsItemsListViewModel>, IOwnedRoomsItemsList<TItem>
    where TItem : class, IOwnedRoomsListItem
{
    private const int FramesUntilLaidOut = 3;

    [Specify("Label")] private readonly Label _label = null!;
    [Specify("Spinner")] private readonly ISpinner _spinner = null!;
    [Specify("ScrollBar")] private readonly GameEngine.Ui.Controls.ScrollBar _scrollBar = null!;
    private string _unknownSpriteName = "";
    /// <summary>
    /// Id of the room whose edit button was clicked last. It is kept by id, not by row, and dropped
    /// once SetModel has used it.
    /// </summary>
    private long? _editedRoom;

    /// <summary>
    /// Stops the spinner so that nothing turns before the first PutAll.
    /// </summary>
    public OwnedRoomsItemsList(TestableSceneObject obj, ILabelListItemFactory<TItem> listItemFactory, ITestableSceneObjectEventService eventService)
        : base(obj, listItemFactory, eventService) => _spinner.Stop();

    public new event Action<pRoom, OwnedRoomsAction>? Clicked;

    public Label Label => _label;

    public override void PutAll()
    {
        _label.Enabled = false;
        _spinner.Start();
        _scrollBar.SceneObject.SetActive(false);
        base.PutAll();
    }

    /// <summary>
    /// Also ends the wait, so a Refresh after PutAll brings the header back even without a new
    /// model.
    /// </summary>
    public override void Refresh()
    {
        base.Refresh();
        ShowHeader();
    }

    public override void SetModel(IOwnedRoomsItemsListViewModel viewModel, bool resetPosition)
    {
        base.SetModel(viewModel, resetPosition);
        ShowHeader();
        switch (viewModel.Filter)
        {
            case OwnedRoomsFilter.ByLikes:
            case OwnedRoomsFilter.ByOnline:
            case OwnedRoomsFilter.Newest:
                // Public lists carry their sort order in the header: ByLikes with Reversed set
                // gives the likes title followed by ↑, otherwise by ↓.
                _label.Text = $"{TitleOf(viewModel.Filter)} {(viewModel.Reversed ? "↑" : "↓")}";
                break;
            case OwnedRoomsFilter.Found:
            case OwnedRoomsFilter.OwnMaps:
            case OwnedRoomsFilter.Friends:
            case OwnedRoomsFilter.Recent:
                // The rows have been dealt out anew: the one that was clicked may show another room.
                if (_scrollBar.Alpha > 0 && ListItemFactory.FirstOrDefault(item => item.GetValue<Room>()?.PRoom.Id == _editedRoom) is { } row)
                    ScrollView.CenterDelayed(row.Widget, true, true, FramesUntilLaidOut);
                _editedRoom = null;
                break;
            default:
                // An unknown filter throws only after the model has been set and the header shown.
                throw new ArgumentOutOfRangeException(nameof(viewModel), viewModel.Filter, null);
        }
    }

    /// <summary>
    /// Is read when a row is created, so rows already in the list keep their picture; call it
    /// before SetModel.
    /// </summary>
    public void SetUnknownTemplateSpriteName(string name) => _unknownSpriteName = name;

    protected override TItem CreateItem(Couple<string, object> pair, bool putToTop)
    {
        var item = base.CreateItem(pair, putToTop);
        // Rows reach from the list's edge to its scroll bar, however wide it gets.
        item.Widget.LeftAnchor.Set(ScrollView.Transform, 0, 0);
        item.Widget.RightAnchor.Set(ScrollView.Transform, 1, 0);
        item.Widget.ResetAndUpdateAnchors();
        item.SetTemplateSpriteName(((Room)pair.Second).TemplateId, _unknownSpriteName);
        return item;
    }

    protected override void SubscribeListItem(TItem item) => item.Clicked += (clicked, action) =>
    {
        // Reads the room at the moment of the click, so the row reports whatever room it holds
        // then.
        var room = clicked.GetValue<Room>()!.PRoom;
        if (action == OwnedRoomsAction.Edit)
            _editedRoom = room.Id;
        Clicked?.Invoke(room, action);
    };

    // The anchors place and size the rows.

    protected override void SetItemsWidth()
    {
    }

    protected override void SetItemLocalPosition(TItem item)
    {
    }

    protected override void BackgroundOnChange()
    {
    }

    private void ShowHeader()
    {
        _label.Enabled = true;
        _spinner.Stop();
        _scrollBar.SceneObject.SetActive(true);
    }

    private static string TitleOf(OwnedRoomsFilter filter) => filter switch
    {
        OwnedRoomsFilter.ByLikes => LangResources.OwnedRooms.TopByLikes,
        OwnedRoomsFilter.ByOnline => LangResources.OwnedRooms.TopByOnline,
        _ => LangResources.OwnedRooms.Newest,
    };
}
