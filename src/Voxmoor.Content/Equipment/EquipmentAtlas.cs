/*
 * Packs the equipment pictures into one square sheet and writes the XML list that tells where each
 * sprite lies on it. Picture and List both walk EquipmentLayout.Places(), which is what keeps the
 * rectangles in the list on the pixels that were drawn.
 */
using System.Text;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Mobs;
using Voxmoor.Data.Pictures;

namespace Voxmoor.Content.Equipment;

/// <summary>Armour, wings, tools and weapons as bodies show them.</summary>
public static class EquipmentAtlas
{
    public static IEnumerable<ContentFile> Files() =>
    [
        new("Atlases/Equipment/Equipment.png", () => Picture().ToPng()),
        new("Atlases/Equipment/Equipment.xml", List),
    ];

    private static Tile Picture()
    {
        Tile atlas = Tile.Sprite(EquipmentLayout.Size, EquipmentLayout.Size);
        foreach ((string name, int x, int y, int size) in EquipmentLayout.Places())
        {
            // The size of a place picks the painter before its name does: a tool-sized place goes
            // to ToolSkins, and among the rest "HorseIron" would reach RidingSkins as "Iron".
            atlas.Over(size == EquipmentLayout.ToolSize ? ToolSkins.Draw(name)
                : name.StartsWith("Horse", StringComparison.Ordinal) ? RidingSkins.Armour(name[5..]) : ArmourSkins.Draw(name), x, y);
        }

        return atlas;
    }

    private static byte[] List()
    {
        var text = new StringBuilder($"<TextureAtlas width=\"{EquipmentLayout.Size}\" height=\"{EquipmentLayout.Size}\">\n");
        foreach ((string name, int x, int y, int size) in EquipmentLayout.Places())
            text.Append($"  <sprite n=\"{name}.png\" x=\"{x}\" y=\"{y}\" w=\"{size}\" h=\"{size}\"/>\n");
        return Encoding.UTF8.GetBytes(text.Append("</TextureAtlas>\n").ToString());
    }
}
