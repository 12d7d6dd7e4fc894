/*
 * Tells listeners and the console's printer what sort of message arrived.
 */
namespace GameEngine.Diagnostics;

public enum ConsoleMessageKind
{
    Error,
    Assert,
    Warning,
    Log,
    Exception,
}
