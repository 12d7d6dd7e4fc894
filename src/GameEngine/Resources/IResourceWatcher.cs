namespace GameEngine.Resources;

/// <summary>Stands between the program and the engine's ways to its resources.</summary>
public interface IResourceWatcher
{
    /// <summary>Has to make the call, and gives its result.</summary>
    /// <param name="call">The operation with its arguments, for a log.</param>
    T Run<T>(string call, Func<T> operation);
}
