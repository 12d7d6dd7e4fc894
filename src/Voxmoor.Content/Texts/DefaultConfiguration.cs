/*
 * Builds one XML tree with the menu's modes, one local server, options and ads, and offers it as a
 * content file whose bytes come from a callback. Write lays out the tree and Mode makes the
 * element for a mode, with the mini games passed in as nested elements. Captions come from
 * TextTables, so a type used here needs its title and description there in each language.
 */
using System.Text;
using System.Xml.Linq;

namespace Voxmoor.Content.Texts;

/// <summary>
/// The game configuration that comes with the game, for when none can be downloaded: every mode, on a server on this computer.
/// </summary>
public static class DefaultConfiguration
{
    /// <summary>
    /// Goes into the server element and into each mode's serverId, so that the modes point at the
    /// server written here.
    /// </summary>
    private const int ServerId = 1;
    private const int ServerPort = 7443;

    public static ContentFile File() => new("DefaultGameConfiguration.xml", () => Encoding.UTF8.GetBytes(Write().ToString()));

    private static XElement Write()
    {
        return new XElement("configuration",
            Mode(1, "Survival", 2, 0x322485),
            Mode(2, "CreativeRentable", 1, 0x017BB6),
            Mode(5, "OwnedRooms", null, 0x541C58),
            Mode(10, "MiniGames", null, 0x1C6E4A,
                Mode(11, "HideAndSeek", 4, 0x8F6801),
                Mode(12, "Spleef", 6, 0x2F7F9E),
                Mode(13, "HungerGames", 7, 0x8A2E1F),
                Mode(14, "TntRun", 9, 0xA8481C),
                Mode(15, "SkyWars", 10, 0x3C62B0)),
            Mode(3, "SurvivalPro", 13, 0x5A1A2B),
            Mode(20, "BossBeeQueen", 11, 0xB07C0A),
            new XElement("server",
                new XAttribute("id", ServerId), new XAttribute("address", "localhost"), new XAttribute("port", ServerPort)),
            new XElement("optionsSettings",
                new XElement("maxDistanceInChunksToShowTeleportButton", new XAttribute("value", 3)),
                new XElement("ownedRoomsTemplateNameAsDefault", new XAttribute("value", true))),
            new XElement("tvBlockDialogEnabled", true),
            // Only boards, and the videos that a player asks for.
            new XElement("ads", new XAttribute("enabled", true),
                new XElement("ad", new XAttribute("enabled", true), new XAttribute("type", "Rewarded"),
                    new XElement("name", "mediation"), new XElement("id", "posters"), new XElement("weight", 1)),
                new XElement("nativeAdsAppKey", "posters")));

        // XElement skips null content, so a mode without a room gets no roomId at all. The colour
        // is split by shifts: 0x322485 gives 50, 36 and 133; red is not masked, so the number must
        // fit in 24 bits. A missing "MainMenu/" key throws here, and each language adds its own
        // captions element.
        XElement Mode(int id, string type, int? room, int colour, params XElement[] nested) => new("mode",
            new XAttribute("id", id), new XAttribute("type", type),
            room == null ? null : new XAttribute("roomId", room), new XAttribute("serverId", ServerId),
            new XElement("image", new XElement("backgroundColor",
                new XElement("r", colour >> 16), new XElement("g", colour >> 8 & 255), new XElement("b", colour & 255), new XElement("a", 255))),
            TextTables.Languages.Select(language => new XElement("captions", new XAttribute("languageCode", language.Key),
                new XElement("top", language.Value[$"MainMenu/{type}"]),
                new XElement("bottom", language.Value[$"MainMenu/{type}Description"]))),
            nested);
    }
}
