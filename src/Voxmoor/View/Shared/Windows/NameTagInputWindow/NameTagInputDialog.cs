/*
 * Adds a picture to the plain text dialog and leaves the input and the buttons to the inherited
 * code.
 */
using GameEngine.Graphics;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.View.Shared.Windows.InputWindow;

namespace Voxmoor.View.Shared.Windows.NameTagInputWindow;

/// <summary>Asks for a mob's name, beside the picture of its tag.</summary>
public sealed class NameTagInputDialog([Resource("View/Shared/Windows/NameTagInputWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
    ILocalizationService localizationService) : InputDialog(obj, localizationService)
{
    [Specify("ItemTexture")] private readonly TextureWidget _itemTexture = null!;

    /// <summary>
    /// The rectangle picks the part of the texture to show, so both are set together: a new texture
    /// with an old rectangle would show the wrong part.
    /// </summary>
    public void SetItemTexture(Texture texture, Rect textureRect)
    {
        _itemTexture.MainTexture = texture;
        _itemTexture.UvRect = textureRect;
    }
}
