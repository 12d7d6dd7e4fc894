/*
 * Offers the Items object as the transform under which signs that run out can be hung; adding and
 * removing them is left to the users of ItemsTransform.
 */
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Game.MiscStats;

public interface IMiscStatsWidget : HUD.IWidget
{
    ITransform ItemsTransform { get; }

    void SetAnchor(GameEngine.Ui.Widgets.Widget parent);
}

/// <summary>The place of the signs that run out.</summary>
public sealed class MiscStatsWidget : HUD.Widget, IMiscStatsWidget
{
    [Specify("Items")] private readonly GameEngine.Scene.SceneObject _items = null!;

    public MiscStatsWidget([Resource("View/Game/HUD/MiscStats", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        // With true, the first change of size would make the base class remove the anchors and
        // stop listening.
        SetAnchorNull = false;
        ItemsTransform = new EngineTransform(_items);
    }

    public ITransform ItemsTransform { get; }

    protected override bool HasLegacyAlignment => false;
}
