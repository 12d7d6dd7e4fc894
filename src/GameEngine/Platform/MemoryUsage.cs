namespace GameEngine.Platform;

public enum MemoryUsage
{
    Normal,

    /// <summary>Above the mark from which the runtime saves memory.</summary>
    High,

    /// <summary>Nearly nothing is left.</summary>
    Critical,
}
