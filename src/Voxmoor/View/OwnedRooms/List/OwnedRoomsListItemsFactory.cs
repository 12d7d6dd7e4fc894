/*
 * Binds the generic row factory to the two room row interfaces, basic and extended, handing on the
 * container.
 */
using GameEngine.Injection;
using Voxmoor.View.Factory;

namespace Voxmoor.View.OwnedRooms.List;

public sealed class OwnedRoomsListItemsFactory(Container container) : LabelListItemFactory<IOwnedRoomsListItem>(container);

public sealed class OwnMapsListItemsFactory(Container container) : LabelListItemFactory<IOwnedRoomsExtendedListItem>(container);
