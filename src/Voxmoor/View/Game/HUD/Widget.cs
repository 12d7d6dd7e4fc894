using Testables;
using Testables.Impl;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD;

/// <summary>A part of the HUD that lies in one widget, which can be hung elsewhere.</summary>
public class Widget : GameWidget, IWidget
{
    [Specify] private readonly UIWidget _widget = null!;

    public Widget(TestableSceneObject obj, ILocalizationService localizationService) : base(obj, localizationService) =>
        _widget.DimensionsChanged += () => WidgetOnChange();

    public virtual UIWidget UiWidget => _widget;

    /// <summary>Whether the widget stays where the first layout puts it.</summary>
    protected bool SetAnchorNull { get; set; } = true;

    /// <summary>Keeps the distances that the template has.</summary>
    public override void SetAnchor(UIWidget parent) => UiWidget.SetAnchor(parent.Transform);

    public virtual void SetAnchor(AnchorAdvanced anchor) => UiWidget.SetAnchorAdvanced(anchor);

    public virtual void SetScale(float scale) => SetLocalScale(scale);

    protected virtual void WidgetOnChange()
    {
        if (!SetAnchorNull)
            return;
        UiWidget.DimensionsChanged = null;
        UiWidget.RemoveAnchors();
    }
}
