/*
 * Displays one list of rooms with a caption that says so when there are none. Show empties the
 * list, and SetContents later fills it from a model, so a page that is shown again waits for new
 * contents instead of keeping old rooms. Derived pages change the caption through GetLabelText.
 */
using Testables;
using Testables.Impl;
using Voxmoor.Model.View.OwnedRooms;
using Voxmoor.Service.Localization;
using Voxmoor.View.OwnedRooms.List;

namespace Voxmoor.View.OwnedRooms.Partial;

public interface IOwnedRoomsPartialWidget : IBaseWidget
{
    IOwnedRoomsItemsList<IOwnedRoomsExtendedListItem> List { get; }

    void SetContents(IOwnedRoomsItemsListViewModel model);
}

public interface IFriendsRoomsPartialWidget : IOwnedRoomsPartialWidget;

public interface IRecentRoomsPartialWidget : IOwnedRoomsPartialWidget;

/// <summary>A page with one list of rooms.</summary>
public abstract class OwnedRoomsPartialWidget(TestableSceneObject obj, ILocalizationService localizationService)
    : BaseWidget(obj, localizationService), IOwnedRoomsPartialWidget
{
    [Specify("List", CreateIfMissing = true)] private readonly OwnedRoomsItemsList<IOwnedRoomsExtendedListItem> _list = null!;

    /// <summary>
    /// Virtual, and SetContents and Show go through it rather than the field, so that an override
    /// reaches them too.
    /// </summary>
    public virtual IOwnedRoomsItemsList<IOwnedRoomsExtendedListItem> List => _list;

    public virtual void SetContents(IOwnedRoomsItemsListViewModel model)
    {
        List.Label.Text = GetLabelText(model);
        List.SetModel(model, true);
    }

    /// <summary>The list waits for its rooms again.</summary>
    public override void Show()
    {
        base.Show();
        List.PutAll();
    }

    /// <summary>
    /// Rooms that are null count as none, like an empty list; a single room is enough for an empty
    /// caption.
    /// </summary>
    protected virtual string GetLabelText(IOwnedRoomsItemsListViewModel model) => model.Rooms is { Count: > 0 } ? "" : LangResources.Common.EmptyHere;
}

public sealed class FriendsRoomsPartialWidget(TestableSceneObject obj, ILocalizationService localizationService)
    : OwnedRoomsPartialWidget(obj, localizationService), IFriendsRoomsPartialWidget;

public sealed class RecentRoomsPartialWidget(TestableSceneObject obj, ILocalizationService localizationService)
    : OwnedRoomsPartialWidget(obj, localizationService), IRecentRoomsPartialWidget;
