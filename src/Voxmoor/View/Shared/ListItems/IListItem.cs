using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Shared.ListItems;

/// <summary>A pooled row of a paged list.</summary>
public interface IListItem : IPoolable, ITestableComponent, IReleasable
{
    event Action<IListItem>? Clicked;

    int Height { get; }
    Widget Widget { get; }
    int Width { get; }

    /// <summary>Places the row directly below another.</summary>
    void SetAfter(IListItem? last);

    /// <summary>Places the row directly above another.</summary>
    void SetBefore(IListItem? next);

    void SetWidth(int width);

    /// <param name="itemsWidth">Below 1 the row keeps its width.</param>
    void Initialize(ITransform parent, string name, object? value, ScrollView? scrollView, int itemsWidth);

    /// <summary>What the row stands for.</summary>
    T? GetValue<T>();

    void SetValue(object? value);
}

public interface ILabelListItem : IListItem
{
    void Initialize(ITransform parent, string text, object? value, FontType fontType, ScrollView? scrollView, int itemsWidth);

    void Initialize(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView, int itemsWidth);
}

public interface ITextureListItem : IListItem
{
    TextureWidget MainTexture { get; }

    void SetWidgetSize(Vector2 size);

    void UpdateBackground(int textureSize, Color color);
}

public interface IIconListItem : Game.Shared.ListItem.ISelectableListItem
{
    void SetIconSpriteName(string spriteName);
}

/// <summary>A chat line. Its value tells whether it is the player's own.</summary>
public interface IChatItem : ILabelListItem
{
    /// <summary>The extra gap above a line of another speaker.</summary>
    int Offset { get; }
}
