/*
 * Turns a row into a button: a touch on the collider ends the highlight and raises Clicked. The
 * touch area is measured again when the name is set or when the icon or label changes size.
 * Derived rows override the UpdateCollider without parameters to hand their own content width to
 * the one that does the sums.
 */
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.MainMenu.Options.OptionsItem;

/// <summary>A row to touch. Its hit area is as wide as what is written on it.</summary>
public class ClickableOptionsItem : OptionsItem
{
    [Specify("Collider")] protected readonly BoxCollider Collider = null!;

    public ClickableOptionsItem(TestableSceneObject obj) : base(obj)
    {
        EventListener.Of(Collider.SceneObject).Clicked += _ =>
        {
            Highlighted = false;
            OnClicked();
        };
        // Names are set before the first layout, when nothing has its size yet.
        Icon.DimensionsChanged += UpdateCollider;
        Label.DimensionsChanged += UpdateCollider;
    }

    public event Action? Clicked;

    public override bool Active
    {
        get => base.Active;
        set
        {
            // The base only greys the row; switching the collider off is what stops the touches.
            Collider.Enabled = value;
            base.Active = value;
        }
    }

    public override string Name
    {
        get => base.Name;
        set
        {
            base.Name = value;
            UpdateCollider();
        }
    }

    public override void SetValue(object? value) => Loggers.GUI.Error("This shouldn't be used in ClickableOptionsItem");

    public void OnClicked() => Clicked?.Invoke();

    public virtual void UpdateCollider() => UpdateCollider(Label.PrintedSize.X);

    protected void UpdateCollider(float contentWidth)
    {
        // With an icon 40 wide centred on its origin and a label starting at 30, the gap is 10.
        // Content of 100 then gives a width of 150 and a centre of 55, so the area starts at -20,
        // the icon's left edge. An overlap counts as no gap.
        var gap = Label.GetLocalPosition().X + Label.LocalRect.XMin - Icon.GetLocalPosition().X - Icon.LocalRect.XMax;
        var width = contentWidth + Math.Max(0, gap) + Icon.Width;
        Collider.Size = new Vector3(width, Icon.Height, 0);
        Collider.Center = new Vector3(width / 2 - Icon.Width / 2f, 0, 0);
    }
}
