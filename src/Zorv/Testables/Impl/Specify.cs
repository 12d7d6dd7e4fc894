namespace Testables.Impl;

/// <summary>
/// Has a component's member filled at construction with what lies at a path of child names below its object, or on the
/// object itself without a path.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Parameter, Inherited = false)]
public class Specify : Attribute
{
    public Specify()
    {
    }

    public Specify(string path) => Path = path;

    /// <summary>Builds the element when none is attached.</summary>
    public bool CreateIfMissing { get; set; }

    public string? Path { get; }
}
