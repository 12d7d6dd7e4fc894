/*
 * Shows a single sprite, picked by name, at a place that the caller sets. It starts disabled; Show
 * with a name changes the picture and makes it visible.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Game;

public interface ICustomSprite : IBaseWidget
{
    Sprite Sprite { get; }

    void SetPosition(float x, float y, float z);

    void Show(string spriteName);
}

/// <summary>A picture that is put anywhere on the screen.</summary>
public sealed class CustomSprite : BaseWidget, ICustomSprite
{
    [Specify] private readonly Sprite _sprite = null!;

    public CustomSprite([Resource("CustomSprite", ScenePath = HudPaths.Game)] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService) => Enabled = false;

    public Sprite Sprite => _sprite;

    /// <summary>
    /// Sets the position in the world, not relative to the parent.
    /// </summary>
    public void SetPosition(float x, float y, float z) => _sprite.Transform.Position = new Vector3(x, y, z);

    public void Show(string spriteName)
    {
        // Set before showing, so the picture of the last use does not flash up.
        _sprite.SpriteName = spriteName;
        Show();
    }
}
