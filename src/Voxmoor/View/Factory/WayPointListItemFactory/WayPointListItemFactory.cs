/*
 * Closes the generic label item factory over WayPointListItem and hands it the container.
 */
using GameEngine.Injection;
using Voxmoor.View.Shared.Windows.WayPointWindow;

namespace Voxmoor.View.Factory.WayPointListItemFactory;

public sealed class WayPointListItemFactory(Container container) : LabelListItemFactory<WayPointListItem>(container);
