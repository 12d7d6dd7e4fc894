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

    void SetOverWindow(bool isOverWindow);
}

/// <summary>
/// The name of an item, which fades away. In the game it stands over the hotbar, and every further line makes it grow upwards; over a
/// window it stands where the title is, since all else there may be clicked.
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
    private Transform? _topContainerParent;
    private Transform? _widthTransform;
    private int _offsetTop;
    private bool _isOverWindow;

    public ItemInfoWidget([Resource("View/Game/HUD/ItemInfo", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService) => Obj.SetActive(true);

    public void SetAnchor(Transform topContainerParent, Transform widthTransform, int offsetTop)
    {
        (_topContainerParent, _widthTransform, _offsetTop) = (topContainerParent, widthTransform, offsetTop);
        var height = LineHeight + (_isOverWindow ? offsetTop / 2 : offsetTop);
        var (target, edge, bottom) = _isOverWindow ? (widthTransform, 1, -TitleOffset - height) : (topContainerParent, 0, BottomOffset);
        _container.LeftAnchor.Set(widthTransform, 0, 0);
        _container.RightAnchor.Set(widthTransform, 1, 0);
        _container.BottomAnchor.Set(target, edge, bottom);
        _container.TopAnchor.Set(target, edge, bottom + height);
        _container.ResetAndUpdateAnchors();
    }

    public void SetOverWindow(bool isOverWindow)
    {
        _isOverWindow = isOverWindow;
        if (_topContainerParent != null && _widthTransform != null)
            SetAnchor(_topContainerParent, _widthTransform, _offsetTop);
    }

    public void SetTopCenteredBlockNameText(string text)
    {
        Close();
        Obj.SetActive(true);
        _label.MaxLineCount = 0;
        _label.Text = text;
        foreach (var fading in (TweenColor[])[_fading, _plateFading])
        {
            fading.ResetToBeginning();
            fading.PlayForward();
        }

        var lines = _label.ProcessedText.Count(c => c == '\n') + 1;
        _label.MaxLineCount = lines;
        if (_topContainerParent != null && _widthTransform != null)
            SetAnchor(_topContainerParent, _widthTransform, LineHeight * (lines - 1));
        _label.ResetAndUpdateAnchors();
        var size = _label.PrintedSize + PlatePadding;
        _plate.SetDimensions((int)size.X, (int)size.Y);
    }

    public override void Close()
    {
        _fading.Finish();
        _label.Color = Color.Clear;
        base.Close();
    }
}
