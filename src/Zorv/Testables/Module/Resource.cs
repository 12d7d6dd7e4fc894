using GameEngine.Injection;

namespace Testables.Module;

/// <summary>Names the resource from which the container makes a scene object or an asset for a parameter or member.</summary>
public class Resource(string path) : InjectAttribute
{
    public string Path { get; } = path;

    /// <summary>The object's name; the last part of the path when missing.</summary>
    public string? Name { get; set; }

    /// <summary>Where the object is placed, such as "UIRoot"; at the top of the scene when missing.</summary>
    public string? ScenePath { get; set; }

    /// <summary>Takes an object of that name that is there already.</summary>
    public bool DontCreateDuplicates { get; set; }
}
