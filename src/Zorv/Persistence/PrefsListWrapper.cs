namespace Zorv.Persistence;

/// <summary>The stored form of a list.</summary>
public class PrefsListWrapper<T>
{
    public List<T> Items { get; set; } = [];
}
