/*
 * Shows a picture on a coloured ground as a list row; the caller sets the tile's size, the ground
 * and the picture after the shared row set-up.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Shared.ListItems;

/// <summary>A tile with a picture.</summary>
public sealed class TextureListItem([Resource("View/Shared/ListItems/TextureListItem")] TestableSceneObject obj) : ListItem(obj), ITextureListItem
{
    [Specify("MainTexture")] private readonly TextureWidget _texture = null!;
    [Specify("Background")] private readonly TextureWidget _backTexture = null!;

    public TextureWidget MainTexture => _texture;

    public void SetWidgetSize(Vector2 size) => Background.SetVector2Scale(size);

    public void UpdateBackground(int textureSize, Color color)
    {
        _backTexture.SetDimensions(textureSize, textureSize);
        _backTexture.Color = color;
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // The picture is let go with the row, so that a reused tile does not show the old one.
        _texture.MainTexture = null;
    }
}
