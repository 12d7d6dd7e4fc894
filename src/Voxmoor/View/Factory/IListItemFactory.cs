using GameEngine.Ui.Controls;
using Testables.Interface;
using Voxmoor.Enums.View;

namespace Voxmoor.View.Factory;

/// <summary>Hands out pooled rows and knows them in their order on the screen.</summary>
public interface IListItemFactory<out T> : IEnumerable<T>, IReleasable
{
    /// <summary>Rows handed out.</summary>
    int Count { get; }

    T CreateListItem(ITransform parent, string name, object? value, ScrollView? scrollView, int itemsWidth, bool putToTop = false);

    void PutAll();

    /// <summary>Takes rows back from the top.</summary>
    void PutFirst(int count);

    /// <summary>Takes rows back from the bottom.</summary>
    void PutLast(int count);
}

public interface ILabelListItemFactory<out T> : IListItemFactory<T>
{
    T CreateListItem(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView,
        int itemsWidth, bool putToTop = false);
}
