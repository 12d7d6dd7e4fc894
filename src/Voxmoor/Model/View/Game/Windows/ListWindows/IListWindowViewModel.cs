namespace Voxmoor.Model.View.Game.Windows.ListWindows;

/// <summary>The content of a paged list.</summary>
public interface IListWindowViewModel
{
    /// <summary>Texts with what they stand for, in their order. Stays the same until <see cref="Reset"/>.</summary>
    IList<Couple<string, object>> Items { get; }

    /// <summary>Whether the row of this value takes clicks.</summary>
    bool IsValid(object? value);

    /// <summary>The next read builds the content anew.</summary>
    void Reset();
}

public interface ISelectableListWindowViewModel : IListWindowViewModel
{
    bool Contains(long key);

    int GetItemIndexById(long id);
}
