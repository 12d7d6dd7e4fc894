/*
 * Passes the container on to the generic list item factory, with ITextureListItem as the item
 * type.
 */
using GameEngine.Injection;
using Voxmoor.View.Shared.ListItems;

namespace Voxmoor.View.Factory.TextureListItemFactory;

public interface ITextureListItemFactory : IListItemFactory<ITextureListItem>;

public sealed class TextureListItemFactory(Container container) : ListItemFactory<ITextureListItem>(container), ITextureListItemFactory;
