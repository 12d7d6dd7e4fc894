/*
 * Names the kinds of console message, numbered from 0 in this order.
 */
namespace GameEngine.Platform;

public enum ConsoleMessageKind
{
    Error,
    Assert,
    Warning,
    Log,
    Exception,
}
