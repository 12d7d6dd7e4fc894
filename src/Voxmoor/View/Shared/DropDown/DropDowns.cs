/*
 * Builds the drop-down variants on BaseDropDown by overriding where the list panel comes from, how
 * much room is left above and below the items, and what happens to each new item. An item passes
 * through the InitializeItem chain from the base upwards: first the common set-up, then the
 * anchor, then the colour. The framed variants anchor items to the light grey sprite, the
 * frameless one to the list panel itself.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.View.Shared.DropDown.DropDownItem;

namespace Voxmoor.View.Shared.DropDown;

/// <summary>The usual drop-down, whose list has a frame.</summary>
public class DropDown<T>(TestableSceneObject obj) : BaseDropDown<T>(obj)
{
    [Specify("Items/Background/Grey/LightGrey")] private Sprite _lightGreyBackground = null!;

    public Sprite Background => Button.Background!;

    public Color LabelColor => Button.Label!.Color;

    /// <summary>The chosen model.</summary>
    public T? Value => Items.FirstOrDefault(item => item.Selected) is { } chosen ? chosen.Model : default;

    protected override int TopBottomIndents => IndentsBetweenItemsInPixels * _lightGreyBackground.BottomAnchor.Absolute;

    [Specify("Items/Background/Grey/LightGrey/List")]
    protected override Panel ListPanel { get; set; } = null!;

    protected override void SetTemplate(DropDownTemplate template)
    {
        // Both parts are taken from the template before the base method runs, so that it already
        // finds the list panel in place.
        ListPanel = template.Panel;
        _lightGreyBackground = template.LightGreyBackground;
        base.SetTemplate(template);
    }

    protected override void InitializeItem(IDropDownItem<T>? previous, IDropDownItem<T> item)
    {
        base.InitializeItem(previous, item);
        item.SetAnchor(_lightGreyBackground.Transform);
    }
}

/// <summary>The same with colours for the edition with the blue design.</summary>
public class LegacyColorDropDown<T>(TestableSceneObject obj) : DropDown<T>(obj)
{
    protected override void InitializeItem(IDropDownItem<T>? previous, IDropDownItem<T> item)
    {
        base.InitializeItem(previous, item);
        // Items that only implement the plain interface are let through uncoloured.
        if (item is IColorDropDownItem<T> colored)
            colored.SetBackgroundColor(Constants.IsAlternativeDesign);
    }
}

/// <summary>Its arrow turns over while the list is open.</summary>
public class ArrowDropDown<T> : LegacyColorDropDown<T>
{
    [Specify("Arrow")] private readonly Sprite _arrowSprite = null!;
    /// <summary>
    /// The scene's own flip counts as the closed state, so it is read once, before any opening
    /// changes it.
    /// </summary>
    private readonly PictureFlip _defaultFlipState;

    public ArrowDropDown(TestableSceneObject obj) : base(obj) => _defaultFlipState = _arrowSprite.Flip;

    protected override void SetDropDownState(bool value)
    {
        base.SetDropDownState(value);
        // Closed gives back the default and open the opposite. With a default of Nothing, open
        // compares true with false and yields Vertically; with a default of Vertically, open
        // compares true with true and yields Nothing.
        _arrowSprite.Flip = value == (_defaultFlipState == PictureFlip.Vertically) ? PictureFlip.Nothing : PictureFlip.Vertically;
    }
}

/// <summary>Stands in a typed template.</summary>
public class ColorDropDown<T> : LegacyColorDropDown<T>
{
    public ColorDropDown(DropDownTemplate template) : base(EngineSceneObject.Of(template.SceneObject)) => SetTemplate(template);

    protected override bool SpecifyInitialization => false;
}

/// <summary>Shows an icon with the choice.</summary>
public class IconDropDown<T>(TestableSceneObject obj) : LegacyColorDropDown<T>(obj)
{
    [Specify("Icon")] private readonly Sprite _icon = null!;

    public Sprite Icon => _icon;

    public void Update(T model, string sprite, string name)
    {
        _icon.SpriteName = sprite;
        Update(model, name);
    }
}

/// <summary>A list without a frame, its items further apart.</summary>
public class FancyDropDown<T>(TestableSceneObject obj) : BaseDropDown<T>(obj)
{
    /// <summary>
    /// Anchors may be negative when they point inwards, hence the absolute values: -10 at the top
    /// and 10 at the bottom make 20.
    /// </summary>
    protected override int TopBottomIndents => Math.Abs(ListPanel.TopAnchor.Absolute) + Math.Abs(ListPanel.BottomAnchor.Absolute);

    protected override int IndentsBetweenItemsInPixels => 12;

    [Specify("Items/Background/List")]
    protected override Panel ListPanel { get; set; } = null!;

    protected override void InitializeItem(IDropDownItem<T>? previous, IDropDownItem<T> item)
    {
        base.InitializeItem(previous, item);
        item.SetAnchor(ListPanel.Transform);
    }
}
