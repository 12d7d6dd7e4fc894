namespace Voxmoor.Desktop;

/// <summary>The game can't start. The message is meant for the player.</summary>
public sealed class StartRefusedException(string message, Exception? cause = null) : Exception(message, cause);
