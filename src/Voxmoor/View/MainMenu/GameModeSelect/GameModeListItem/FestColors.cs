/*
 * Supplies the four colours of a seasonal event's badge and popup, looked up by the event's type.
 * FestComponent asks For each time it shows an event.
 */
using Voxmoor.Protocol;

namespace Voxmoor.View.MainMenu.GameModeSelect.GameModeListItem;

/// <summary>How a seasonal event dyes its badge.</summary>
internal sealed record FestColors(Color InfoButton, Color Background, Color Title, Color Timer)
{
    private static readonly FestColors Custom = Of((0, 90, 255), (0, 50, 107), (255, 252, 0), (255, 180, 0));

    private static readonly Dictionary<pFestType, FestColors> ByType = new()
    {
        [pFestType.PatricksDay] = Of((0, 146, 86), (2, 69, 48), (0, 255, 150), (125, 255, 0)),
        [pFestType.ValentinesDay] = Of((223, 0, 126), (88, 1, 42), (255, 61, 171), (255, 60, 0)),
        [pFestType.Halloween] = Of((198, 0, 255), (99, 26, 190), (255, 104, 3), (201, 255, 0)),
        [pFestType.Christmas] = Of((0, 156, 255), (0, 63, 122), (0, 255, 240), (0, 255, 174)),
    };

    /// <summary>
    /// A type without an entry in the table gets Custom, so a new type needs no change here to be
    /// shown.
    /// </summary>
    public static FestColors For(pFestType type) => ByType.GetValueOrDefault(type, Custom);

    /// <summary>
    /// Takes red, green and blue as bytes from 0 to 255. The four tuples have the same type, so the
    /// compiler won't notice if two are swapped.
    /// </summary>
    private static FestColors Of((int, int, int) infoButton, (int, int, int) background, (int, int, int) title, (int, int, int) timer)
    {
        return new FestColors(Dye(infoButton), Dye(background), Dye(title), Dye(timer));

        static Color Dye((int R, int G, int B) color) => Color.FromBytes(color.R, color.G, color.B);
    }
}
