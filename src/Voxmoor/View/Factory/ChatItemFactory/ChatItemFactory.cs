/*
 * Hands out pooled chat rows; LabelListItemFactory does the work, fixed here to IChatItem.
 */
using GameEngine.Injection;
using Voxmoor.View.Shared.ListItems;

namespace Voxmoor.View.Factory.ChatItemFactory;

public interface IChatItemFactory : ILabelListItemFactory<IChatItem>;

public sealed class ChatItemFactory(Container container) : LabelListItemFactory<IChatItem>(container), IChatItemFactory;
