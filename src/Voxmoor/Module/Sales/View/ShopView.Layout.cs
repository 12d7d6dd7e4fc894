using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module.Sales.View;

// The column of categories, which shows pictures only until it's opened, and the size of the tiles.
public sealed partial class ShopView
{
    private const int TileGap = 12;
    private const int TileHeight = 660;
    private const int WideCell = 600;
    private const int NarrowCell = 552;

    private readonly CategoryButtonsWidget _categoryButtonsWidget;
    private readonly int _collapsedCategoriesRightAnchor;

    private bool IsExpanded => RightOf(Template.CategoryWidget) != _collapsedCategoriesRightAnchor;

    private static int RightOf(UiRect rect) => Math.Abs(rect.RightAnchor.Absolute);

    private int GetCategoriesRightAnchorAbsolute()
    {
        if (!IsExpanded)
            return _collapsedCategoriesRightAnchor;
        return RightOf(Template.CategoryScrollView.VerticalScrollBar is { Alpha: not 0 }
            ? Template.ExpandedCategoriesWithScrollRightAnchor
            : Template.ExpandedCategoriesRightAnchor);
    }

    private IEnumerable<ShopCategoryButtonModel> CategoryModels()
    {
        var selected = VisiblePack?.RootCategory().Id;
        return _shop?.Categories().Select((category, index) =>
            new ShopCategoryButtonModel(index, category, item => item.Id == selected, GetCategoriesRightAnchorAbsolute)) ?? [];
    }

    private void ToggleCategories()
    {
        if (IsExpanded)
            Collapse();
        else
            SetColumn(RightOf(Template.ExpandedCategoriesRightAnchor), true);
    }

    private void Collapse() => SetColumn(_collapsedCategoriesRightAnchor, false);

    private void SetColumn(int right, bool isExpanded)
    {
        ((Sprite)Template.MenuButton.Background!).Flip = isExpanded ? PictureFlip.Nothing : PictureFlip.Horizontally;
        foreach (var widget in new[] { Template.CategoryWidget, Template.ExitButtonBackground })
        {
            widget.RightAnchor.Absolute = right;
            widget.ResetAndUpdateAnchors();
        }

        Template.ExitButton.Label!.SceneObject.SetActive(isExpanded);
        Template.FadeCollider.SceneObject.SetActive(isExpanded);
        if (isExpanded)
            Template.CategoryScroll.SceneObject.SetActive(true);
        Template.CategoryScrollView.ResetUpdateDelayed(2);
        FadeIn(Template.CategoryScrollView.Panel);
        _categoryButtonsWidget.Update();
    }

    private void ShowSelectedCategory()
    {
        if (VisiblePack is not { } pack)
            return;
        if (_categoryButtonsWidget.GetView(pack.RootCategory().Id) is { } button && Template.CategoryScrollView.ShouldMoveVertically)
            Template.CategoryScrollView.CenterDelayed(button.Transform);
        else
            Template.CategoryScrollView.ResetUpdateDelayed(2);
    }

    /// <summary>Scrolling up and down leaves a list where it lies: its lines begin at the left edge of the view.</summary>
    private static void AlignLeft(ScrollView scroll, Grid grid)
    {
        var region = scroll.Panel.BaseClipRegion;
        grid.Transform.LocalPosition = grid.Transform.LocalPosition with { X = region.X - region.Z / 2 + grid.CellWidth / 2 };
    }

    /// <summary>As many columns as there is room for; the window may have another shape than the last time.</summary>
    private void FitTiles()
    {
        var room = (int)Template.ItemsPanel.Width;
        var wanted = (int)MathF.Round((float)room / (DeviceInfo.IsWideScreen ? WideCell : NarrowCell));
        // No tile gets narrower than its content, and none may reach beyond the list.
        var perLine = Math.Max(1, Math.Min(wanted, room / NarrowCell));
        var width = Math.Max(NarrowCell, room / perLine);
        var grid = Template.ShopItemsContainer;
        if (grid.MaxPerLine == perLine && grid.CellWidth == width)
            return;
        (grid.CellWidth, grid.CellHeight, grid.MaxPerLine) = (width, TileHeight, perLine);
        AlignLeft(Template.ShopItemsScroll, grid);
        ShopItemListView.TileSize = new Vector2(width - TileGap, TileHeight - TileGap);
        _shopItemsWidget.Update();
    }
}
