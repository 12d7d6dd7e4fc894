namespace GameEngine.Injection;

/// <summary>An extra argument for one construction: it fills the first open parameter that takes its type.</summary>
public readonly record struct Argument(Type Type, object? Value)
{
    /// <summary>Names the type, which a null value can't tell by itself.</summary>
    public static Argument Of<T>(T value) => new(typeof(T), value);

    internal static Argument[] From(object?[] values)
    {
        var arguments = new Argument[values.Length];
        for (var i = 0; i < values.Length; i++)
        {
            arguments[i] = values[i] switch
            {
                Argument argument => argument,
                null => throw new ArgumentNullException(nameof(values), "Use Argument.Of<T>(null) for a missing value"),
                var value => new Argument(value.GetType(), value)
            };
        }

        return arguments;
    }
}
