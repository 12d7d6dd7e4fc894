namespace GameEngine.Injection;

/// <summary>
/// Marks what the container fills or calls: a constructor to prefer, fields and properties, and methods that are
/// called after construction, base class first. On a parameter it only adds the details below.
/// Derived attributes count as well, so that a layer can mark members with its own.
/// </summary>
[AttributeUsage(AttributeTargets.Constructor | AttributeTargets.Field | AttributeTargets.Property |
                AttributeTargets.Method | AttributeTargets.Parameter)]
public class InjectAttribute : Attribute
{
    /// <summary>Asks for the binding with this identifier; strings and enumeration values compare as text.</summary>
    public object? Id { get; set; }

    /// <summary>Leaves the member as it is when nothing serves it.</summary>
    public bool Optional { get; set; }
}
