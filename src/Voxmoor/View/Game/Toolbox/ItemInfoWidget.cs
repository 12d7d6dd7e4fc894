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
}

/// <summary>The name of an item, over the game or over a window. It fades away; every further line makes it grow upwards.</summary>
public sealed class ItemInfoWidget : BaseWidget, IItemInfoWidget
{
    private const int LineHeight = 40;
    private const int BottomOffset = 20;

    private static readonly Vector2 PlatePadding = new(20, 10);

    [Specify("TopCenteredContainer")] private readonly UIWidget _container = null!;
    [Specify("TopCenteredContainer/Label")] private readonly Label _label = null!;
    [Specify("TopCenteredContainer/Label")] private readonly TweenColor _fading = null!;
    [Specify("TopCenteredContainer/Plate")] private readonly UIWidget _plate = null!;
    [Specify("TopCenteredContainer/Plate")] private readonly TweenColor _plateFading = null!;
    private Transform? _topContainerParent;
    private Transform? _widthTransform;

    public ItemInfoWidget([Resource("View/Game/HUD/ItemInfo", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService) => Obj.SetActive(true);

    public void SetAnchor(Transform topContainerParent, Transform widthTransform, int offsetTop)
    {
        (_topContainerParent, _widthTransform) = (topContainerParent, widthTransform);
        _container.LeftAnchor.Set(widthTransform, 0, 0);
        _container.RightAnchor.Set(widthTransform, 1, 0);
        _container.BottomAnchor.Set(topContainerParent, 0, BottomOffset);
        _container.TopAnchor.Set(topContainerParent, 0, offsetTop + BottomOffset + LineHeight);
        _container.ResetAndUpdateAnchors();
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
