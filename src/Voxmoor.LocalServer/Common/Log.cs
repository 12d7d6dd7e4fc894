/*
 * Passes each line to the delegate it was given; without one, the line is dropped.
 */
namespace Voxmoor.LocalServer.Common;

internal sealed class Log(Action<string>? write) : ILog
{
    public void Write(string line) => write?.Invoke(line);
}
