/*
 * Adds a selected state to a labelled list item.
 */
using Voxmoor.View.Shared.ListItems;

namespace Voxmoor.View.Game.Shared.ListItem;

public interface ISelectableListItem : ILabelListItem
{
    void Select(bool state);
}
