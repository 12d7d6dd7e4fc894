/*
 * Offers the Items object as the transform under which the signs of the player's effects can be
 * hung, and creates no signs itself.
 */
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Game.HUD.StatusEffects;

public interface IStatusEffectsWidget : IWidget
{
    ITransform ItemsTransform { get; }

    void SetAnchor(GameEngine.Ui.Widgets.Widget parent);
}

/// <summary>The place of the signs of all effects on the player.</summary>
public sealed class StatusEffectsWidget : Widget, IStatusEffectsWidget
{
    [Specify("Items")] private readonly GameEngine.Scene.SceneObject _items = null!;

    public StatusEffectsWidget([Resource("View/Game/HUD/StatusEffects", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        // Otherwise the base class would remove the anchors at the first change of size, and the
        // widget would no longer follow its parent.
        SetAnchorNull = false;
        ItemsTransform = new EngineTransform(_items);
    }

    public ITransform ItemsTransform { get; }

    protected override bool HasLegacyAlignment => false;
}
