/*
 * Shows a text on a plate and lets both fade together. SetTopCenteredBlockNameText restarts the
 * fades, SetAnchor remembers the transforms to stand by, and SetOverWindow switches between the
 * place over the hotbar and the one at a window. A new text and a new mode both end in Arrange,
 * which sets the text, anchors the container through SetAnchor and at last fits the plate to the
 * result.
 */
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.Toolbox;

public interface IItemInfoWidget : IBaseWidget
{
    void SetAnchor(Transform topContainerParent, Transform widthTransform, int offsetTop);

    void SetTopCenteredBlockNameText(string text);

    /// <param name="title">Of the window; none where it has none.</param>
    void SetOverWindow(bool isOverWindow, Transform? title);
}

/// <summary>
/// The name of an item, which fades away. In the game it stands over the hotbar, and every further line makes it grow upwards; over a
/// window it takes the place of the title, since all else there may be clicked.
/// </summary>
public sealed class ItemInfoWidget : BaseWidget, IItemInfoWidget
{
    private const int LineHeight = 40;
    private const int BottomOffset = 20;
    private const int TitleOffset = 8;

    private static readonly Vector2 PlatePadding = new(20, 10);

    [Specify("TopCenteredContainer")] private readonly UIWidget _container = null!;
    [Specify("TopCenteredContainer/Label")] private readonly Label _label = null!;
    [Specify("TopCenteredContainer/Label")] private readonly TweenColor _fading = null!;
    [Specify("TopCenteredContainer/Plate")] private readonly UIWidget _plate = null!;
    [Specify("TopCenteredContainer/Plate")] private readonly TweenColor _plateFading = null!;
    private readonly Color _plateColor;
    private Transform? _topContainerParent;
    private Transform? _widthTransform;
    private Transform? _title;
    private string _text = "";
    private bool _isOverWindow;

    public ItemInfoWidget([Resource("View/Game/HUD/ItemInfo", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        // Kept because SetOverWindow overwrites From and needs the first colour to go back to.
        _plateColor = _plateFading.From;
        Obj.SetActive(true);
    }

    /// <summary>
    /// A call from outside sets the offset only until the next Arrange, which works it out from the
    /// text again.
    /// </summary>
    public void SetAnchor(Transform topContainerParent, Transform widthTransform, int offsetTop)
    {
        (_topContainerParent, _widthTransform) = (topContainerParent, widthTransform);
        if (_title != null)
        {
            // With a title the container covers it exactly, and offsetTop has no effect.
            _container.SetAnchor(_title, 0, 0, 0, 0);
            return;
        }

        // Three lines give an offsetTop of 80 and a height of 120. Over the hotbar the container
        // then reaches from 20 to 140 above the edge, so it grows upwards; at a window it reaches
        // from -128 to -8, so its top stays fixed.
        var height = LineHeight + offsetTop;
        var (target, edge, bottom) = _isOverWindow ? (widthTransform, 1, -TitleOffset - height) : (topContainerParent, 0, BottomOffset);
        _container.LeftAnchor.Set(widthTransform, 0, 0);
        _container.RightAnchor.Set(widthTransform, 1, 0);
        _container.BottomAnchor.Set(target, edge, bottom);
        _container.TopAnchor.Set(target, edge, bottom + height);
        _container.ResetAndUpdateAnchors();
    }

    public void SetOverWindow(bool isOverWindow, Transform? title)
    {
        (_isOverWindow, _title) = (isOverWindow, title);
        // A title would be seen through it.
        _plateFading.From = title == null ? _plateColor : _plateColor with { A = 1 };
        // A running fade takes on the new start colour at the point it has reached, without
        // starting over.
        if (_plateFading.Enabled)
            _plateFading.Sample(_plateFading.Factor);
        Arrange();
    }

    public void SetTopCenteredBlockNameText(string text)
    {
        // Ends the former fade first; activating comes after it, so that the object is active
        // whatever closing did.
        Close();
        Obj.SetActive(true);
        _text = text;
        foreach (var fading in (TweenColor[])[_fading, _plateFading])
        {
            fading.ResetToBeginning();
            fading.PlayForward();
        }

        Arrange();
    }

    public override void Close()
    {
        _fading.Finish();
        _label.Color = Color.Clear;
        base.Close();
    }

    /// <summary>Only in its place a text shows how many lines it takes.</summary>
    private void Arrange()
    {
        // Lifts the limit left by the previous text, so that the lines can be counted anew. Over a
        // window "Sword\nA\nB" becomes "Sword\nA, B".
        _label.MaxLineCount = 0;
        // A title is too low for a line for each enchantment.
        _label.Text = _isOverWindow && _text.Split('\n', 2) is [var name, var enchantments] ? $"{name}\n{enchantments.Replace("\n", ", ")}" : _text;
        // A first guess from the line breaks alone. Wrapping may add lines: with one break the
        // offset is 40, but if the second line wraps once, LineCount is 3 and the second call
        // makes it 80.
        Anchor(_isOverWindow ? 0 : LineHeight * _text.Count('\n'));
        if (!_isOverWindow)
        {
            _label.MaxLineCount = _label.LineCount;
            Anchor(LineHeight * (_label.LineCount - 1));
        }

        // In place of a title the plate takes the container's whole size, so that it hides the
        // title; elsewhere it hugs the printed text.
        var size = _title == null ? _label.PrintedSize + PlatePadding : _container.LocalSize;
        _plate.SetDimensions((int)size.X, (int)size.Y);
    }

    /// <summary>
    /// Until SetAnchor has given both transforms, the container stays where it is and only the
    /// label is updated.
    /// </summary>
    private void Anchor(int offsetTop)
    {
        if (_topContainerParent != null && _widthTransform != null)
            SetAnchor(_topContainerParent, _widthTransform, offsetTop);
        _label.ResetAndUpdateAnchors();
    }
}
