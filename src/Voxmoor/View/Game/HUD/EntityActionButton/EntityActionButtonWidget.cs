/*
 * Puts a HUD button on the screen whose caption the caller sets and whose clicks are passed on
 * through an event. The widget decides nothing about the action: a caller anchors it, sets the
 * text and listens to Clicked.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Game.HUD.EntityActionButton;

public interface IEntityActionButtonWidget : IWidget
{
    event Action? Clicked;

    void SetAnchor(GameEngine.Ui.Widgets.Widget parent);

    void SetLabelText(string text);
}

/// <summary>Names what can be done with the creature in front of the player.</summary>
public sealed class EntityActionButtonWidget : Widget, IEntityActionButtonWidget
{
    [Specify] private readonly UIButtonAdv _button = null!;
    [Specify("Frame")] private readonly Sprite _frame = null!;

    public EntityActionButtonWidget([Resource("View/Game/HUD/EntityActionButton", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        SetAnchorNull = false;
        // The lambda reads Clicked at the moment of the click, so handlers added after
        // construction are reached, and a click with no handler does nothing.
        _button.Clicked += () => Clicked?.Invoke();
        _frame.Color = GameConstants.OutlineColor;
    }

    public event Action? Clicked;

    protected override bool HasLegacyAlignment => false;

    public void SetLabelText(string text) => _button.Text = text;
}
