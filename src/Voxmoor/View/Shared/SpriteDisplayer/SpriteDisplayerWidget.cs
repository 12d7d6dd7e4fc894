/*
 * Puts one named sprite on a HUD widget; callers change the picture by name through SetSprite, and
 * a debug build logs a name that gives no valid sprite.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Shared.SpriteDisplayer;

public interface ISpriteDisplayerWidget : Game.HUD.IWidget
{
    void SetSprite(string spriteName);
}

/// <summary>Shows one sign on the HUD.</summary>
public sealed class SpriteDisplayerWidget : Game.HUD.Widget, ISpriteDisplayerWidget
{
    [Specify("Panel/Sprite")] private readonly Sprite _sprite = null!;

    public SpriteDisplayerWidget([Resource("View/Game/HUD/SpriteDisplayer", ScenePath = "UIRoot/GameView/Game/HUD")] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService) => SetAnchorNull = false;

    public void SetSprite(string spriteName)
    {
        _sprite.SpriteName = spriteName;
        // Checked after the assignment, because IsValid has to speak of the new name. Other builds
        // skip the check and log nothing.
        if (DeviceInfo.IsDebugBuild && !_sprite.IsValid)
            Loggers.GUI.Error($"Missing sprite {spriteName} in atlas {_sprite.Atlas?.Name}");
    }
}
