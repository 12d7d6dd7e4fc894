using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

/// <summary>Axes: a shaft from the lower left to the upper right, the head round its upper end.</summary>
internal static class AxePictures
{
    private static readonly Shape Hatchet = Poly(1.8f, 26, 1.8f, 34, -3, 34, -8.6f, 37, -9.6f, 30, -8, 23.5f, -3, 26.5f);
    private static readonly Shape Bearded = Poly(2, 28, 2, 35, -4, 35, -9.4f, 37, -10, 28, -7.6f, 19.5f, -4.6f, 24, -3, 28);
    private static readonly Shape Twin = Poly(-2, 27.5f, -7, 22.5f, -9, 29.5f, -7, 36.5f, -2, 32.5f, 2, 32.5f, 7, 36.5f, 9, 29.5f, 7, 22.5f, 2, 27.5f);
    private static readonly Shape Moon = Disc(-2.5f, 29.5f, 7.6f).Without(Disc(3.4f, 29.5f, 6.2f)).Or(Box(-5, 27.9f, 7.4f, 3.2f));
    private static readonly Shape Hammer = Poly(-2, 27, -8.5f, 23.5f, -9.5f, 30, -8, 36, -2, 33, 7, 33.8f, 7, 26.2f);
    private static readonly Shape Spiked = Poly(-2, 27, -8, 22, -7, 27, -10.5f, 29.5f, -7, 32, -8, 37.5f, -2, 33, 2, 33, 8.5f, 30, 2, 27);
    private static readonly Shape Crystal = Poly(2, 27, 2, 33, -2, 34, -5, 38, -9.5f, 31.5f, -8.5f, 24, -3, 25);
    private static readonly Shape Scythe = Poly(3, 29, 3, 34.5f, -4, 36, -10, 31, -11.5f, 20, -8, 26, -3, 29);

    public static void Add(PictureBook book)
    {
        Ramp moss = Ramp.Of(0x6E9A3C, 1.2f), elder = Ramp.Of(0x7C5A8C, 1.1f), earth = Ramp.Of(0x8E6A4A, 1.15f), basalt = Ramp.Of(0x50505E, 1.25f);
        book.Add("DefaultWoodAxe", () => Axe(Stuff.Wood, Hatchet, Stuff.DarkWood));
        book.Add("TimberCleaverWoodAxe", () => Axe(Ramp.Of(0xC89858, 1.2f), Bearded, Stuff.DarkWood, edge: Stuff.Cream[5], band: Stuff.Red));
        book.Add("WoodlandSlayerWoodAxe", () => Axe(moss, Twin, Stuff.Wood, band: Stuff.Green, gem: Stuff.Yellow[5]));
        book.Add("ElderwoodCutterWoodAxe", () => Axe(elder, Moon, Stuff.DarkWood, edge: Stuff.Teal[6], gem: Stuff.Teal[6]));

        book.Add("DefaultStoneAxe", () => Axe(Stuff.Stone, Hatchet, Stuff.Wood));
        book.Add("RockSplitterStoneAxe", () => Axe(Stuff.Stone, Hammer, Stuff.Leather, band: Stuff.Orange));
        book.Add("EarthshatterStoneAxe", () => Axe(earth, Spiked, Stuff.DarkWood, crack: Stuff.Orange[5]));
        book.Add("ColossusBreakerStoneAxe", () => Axe(basalt, Twin, Stuff.Steel, gem: Stuff.Sky[6], edge: Stuff.Sky[5]));

        book.Add("DefaultIronAxe", () => Axe(Stuff.Iron, Hatchet, Stuff.Wood));
        book.Add("IronbaneIronAxe", () => Axe(Stuff.Steel, Bearded, Stuff.Black, edge: Stuff.White[6], band: Stuff.Steel));
        book.Add("SentinelsReaverIronAxe", () => Axe(Stuff.Iron, Moon, Stuff.Blue, band: Stuff.Gold, gem: Stuff.Blue[4]));
        book.Add("TitansBaneIronAxe", () => Axe(Stuff.Iron, Spiked, Stuff.DarkWood, band: Stuff.Red, gem: Stuff.Red[4], edge: Stuff.Red[5]));

        book.Add("DefaultDiamondAxe", () => Axe(Stuff.Diamond, Hatchet, Stuff.Wood));
        book.Add("CrystalChopperDiamondAxe", () => Axe(Stuff.Diamond, Crystal, Stuff.Steel, crack: Stuff.White[6]));
        book.Add("RadiantReaverDiamondAxe", () => Axe(Ramp.Of(0x78E0E8, 1.2f), Scythe, Stuff.Gold, edge: Stuff.Yellow[6], gem: Stuff.Yellow[5]));
        book.Add("EternitysEdgeDiamondAxe", () => Axe(Ramp.Of(0x5C74E8, 1.3f), Twin, Stuff.Violet, edge: Stuff.Diamond[6], gem: Stuff.Pink[5]));

        book.Add("DefaultGoldAxe", () => Axe(Stuff.Gold, Hatchet, Stuff.Wood));
        book.Add("GildedBladeGoldAxe", () => Axe(Stuff.Gold, Moon, Stuff.White, band: Stuff.Gold, edge: Stuff.White[6]));
        book.Add("SovereignsReaverGoldAxe", () => Axe(Stuff.Gold, Bearded, Stuff.Red, band: Stuff.Violet, gem: Stuff.Violet[4]));
        book.Add("SolsticeReaperGoldAxe", () => Axe(Stuff.Orange, Scythe, Stuff.DarkWood, edge: Stuff.Yellow[6], band: Stuff.Gold));
    }

    private static Tile Axe(Ramp head, Shape form, Ramp shaft, Rgba? edge = null, Ramp? band = null, Rgba? gem = null, Rgba? crack = null)
    {
        const float low = -4;
        form = form.Moved(0, low);
        Tile tile = Tile.Sprite().Form(shaft, Box(-1.45f, 0, 2.9f, 34, 0.5f).Held(), 1, 1.5f);
        if (band is not null)
            foreach (float y in new[] { 3f, 10f, 20f }) tile.Form(band, Box(-1.5f, y, 3, 2.6f).Held(), 1, 1.4f, apart: false);
        tile.Form(head, form.Held(), 2.6f, 2.2f, grain: (x, y) => Across(x, y) is > -4.8f and < -3.4f ? -0.8f : 0);
        if (edge is { } ground)
            tile.Flat(ground, ((Shape)((x, y) => MathF.Max(MathF.Max(form(x, y), -form(x, y) - 1.2f), MathF.Abs(x) < 4.5f ? 1 : -1))).Held());
        if (crack is { } bolt) tile.Flat(bolt, Rod(-8, 31, -5, 29, 0.5f).Or(Rod(-5, 29, -3.5f, 31.5f, 0.5f), Rod(-3.5f, 31.5f, 0, 29.5f, 0.5f)).Moved(0, low).Held());
        if (gem is { } stone)
        {
            tile.Flat(Forms.Ink(stone), Disc(0, 30 + low, 2.3f).Held()).Flat(stone, Disc(0, 30 + low, 1.5f).Held());
            tile.Flat(stone.Mix(Rgba.Grey(255), 0.6f), Disc(-0.6f, 30.7f + low, 0.6f).Held());
        }
        return tile.Outlined();
    }
}
