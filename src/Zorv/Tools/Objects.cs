/*
 * Checks references: RequireNonNull hands the reference back for use inline or throws
 * NullReferenceException, and RequireNull throws ArgumentException for anything but null.
 */
using System.Diagnostics.CodeAnalysis;

namespace Zorv.Tools;

public static class Objects
{
    public static T RequireNonNull<T>([NotNull] T? o) where T : class =>
        o ?? throw new NullReferenceException("Object is null");

    public static void RequireNull(object? o)
    {
        if (o != null)
            throw new ArgumentException($"Expected object to be null but was {o}");
    }
}
