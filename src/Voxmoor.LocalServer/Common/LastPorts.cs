using System.Net;
using System.Net.Sockets;
using System.Text.RegularExpressions;

namespace Voxmoor.LocalServer.Common;

/// <summary>
/// Games that joined a server know its ports from their start on. A server that is started again takes the same ones, so that they
/// find it with their next try.
/// </summary>
internal static class LastPorts
{
    /// <summary>Listens on the wanted port; if that is 0, on the last server's, which the clients' settings name, or on any if it is taken.</summary>
    public static TcpListener Listen(int wanted, string settings, string setting)
    {
        if (wanted == 0 && File.Exists(settings))
        {
            var line = Regex.Match(File.ReadAllText(settings), $@"^{setting} = .*localhost:(\d+)", RegexOptions.Multiline);
            try
            {
                if (ushort.TryParse(line.Groups[1].Value, out var last))
                    return Listen(last);
            }
            catch (SocketException)
            {
                // Another program has it by now.
            }
        }
        return Listen(wanted);
    }

    private static TcpListener Listen(int port)
    {
        var listener = new TcpListener(IPAddress.Loopback, port);
        listener.Start();
        return listener;
    }
}
