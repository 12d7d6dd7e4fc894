/*
 * Hands out pooled home point rows, with everything done by LabelListItemFactory.
 */
using GameEngine.Injection;
using Voxmoor.View.Shared.Windows.HomePointWindow;

namespace Voxmoor.View.Factory.HomePointListItemFactory;

public sealed class HomePointListItemFactory(Container container) : LabelListItemFactory<HomePointListItem>(container);
