using System.Xml.Linq;
using Voxmoor.LocalServer.Play;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Web;

/// <summary>The game configuration that the server hands out: the game's own with the season, unless a file takes its place.</summary>
internal static class ServedConfiguration
{
    /// <summary>In the server's folder. It is read for each request, so that a change needs no restart.</summary>
    public const string FileName = "configuration.xml";

    public static string Read(string folder, int gamePort, DateTime now)
    {
        var file = Path.Combine(folder, FileName);
        if (File.Exists(file))
            return File.ReadAllText(file);
        var configuration = BuiltIn();
        configuration.Element("server")!.SetAttributeValue("port", gamePort);
        configuration.SetElementValue("seasonalResources", SeasonOf(Festival.At(now).Type));
        return configuration.ToString();
    }

    /// <summary>The document that comes with the game.</summary>
    public static XElement BuiltIn()
    {
        using var document = typeof(ServedConfiguration).Assembly.GetManifestResourceStream("DefaultGameConfiguration.xml")!;
        return XElement.Load(document);
    }

    private static string? SeasonOf(pFestType festival) => festival switch
    {
        pFestType.ValentinesDay => "ValentinesDay",
        pFestType.PatricksDay => "SaintPatricksDay",
        pFestType.Halloween => "Halloween",
        pFestType.Christmas => "Christmas",
        _ => null,
    };
}
