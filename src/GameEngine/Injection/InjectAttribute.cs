namespace GameEngine.Injection;

/// <summary>
/// Marks what the container fills or calls: a constructor to prefer, fields and properties, and methods that are
/// called after construction, base class first. Derived attributes count as well, so that a layer can mark members with its own;
/// on a parameter they only tell its binding more.
/// </summary>
[AttributeUsage(AttributeTargets.Constructor | AttributeTargets.Field | AttributeTargets.Property |
                AttributeTargets.Method | AttributeTargets.Parameter)]
public class InjectAttribute : Attribute;
