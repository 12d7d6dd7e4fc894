using GameEngine.Scene;

namespace Voxmoor.View.Ui;

/// <summary>One row of a list, used again for other models.</summary>
public interface IUIListItemView<in T>
{
    Transform Transform { get; }

    /// <param name="name">Decides the place among the rows that are sorted by name.</param>
    void Show(string name, T model);

    void Hide();
}
