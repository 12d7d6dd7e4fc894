/*
 * Adds small helpers for sequences and lists; both AddRange forms change the list they get and
 * return it, so calls can be chained.
 */
namespace Zorv.Extensions;

public static class LinqExtensions
{
    public static void ForEach<T>(this IEnumerable<T> enumeration, Action<T> action)
    {
        foreach (var item in enumeration)
            action(item);
    }

    public static bool IsEmpty<T>(this IEnumerable<T> enumerable) => !enumerable.Any();

    public static IList<T> AddRange<T>(this IList<T> to, IEnumerable<T> what)
    {
        what.ForEach(to.Add);
        return to;
    }

    /// <summary>
    /// The cast picks the overload above; without it this method would call itself without end.
    /// </summary>
    public static IList<T> AddRange<T>(this IList<T> to, params T[] what) => to.AddRange((IEnumerable<T>)what);

    public static IEnumerable<T> WhereNotNull<T>(this IEnumerable<T?> source) where T : class => source.Where(item => item != null)!;
}
