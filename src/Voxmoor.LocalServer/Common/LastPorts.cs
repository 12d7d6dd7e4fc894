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
    public static LocalServerOptions Fill(LocalServerOptions options)
    {
        if (!File.Exists(options.ClientSettingsPath))
            return options;
        var settings = File.ReadAllText(options.ClientSettingsPath);
        return options with
        {
            Port = Choose(options.Port, "GameServer"),
            ServicesPort = Choose(options.ServicesPort, "ConfigurationServer"),
            PagesPort = Choose(options.PagesPort, "WebSite"),
        };

        int Choose(int wanted, string key)
        {
            var line = Regex.Match(settings, $@"^{key} = .*localhost:(\d+)", RegexOptions.Multiline);
            return wanted == 0 && ushort.TryParse(line.Groups[1].Value, out var last) && IsFree(last) ? last : wanted;
        }
    }

    private static bool IsFree(int port)
    {
        try
        {
            using var listener = new TcpListener(IPAddress.Loopback, port);
            listener.Start();
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }
}
