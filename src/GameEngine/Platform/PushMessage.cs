namespace GameEngine.Platform;

/// <param name="WasOpened">The player started the program from this message.</param>
public sealed record PushMessage(IReadOnlyDictionary<string, string> Data, bool WasOpened);
