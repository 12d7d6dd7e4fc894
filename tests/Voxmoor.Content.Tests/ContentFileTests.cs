/*
 * Checks the finished content files as a whole: their paths, the atlases with their lists, the
 * pictures that other code asks for, the language tables, and the colours of water and light. The
 * list of files is gathered once and shared by the tests. Make finds a file by its exact path and
 * gets its bytes, and Picture decodes such bytes into pixels. Where a test looks into an atlas, it
 * finds the sprite through a list or layout table and then reads the pixels there, so a shift in
 * either one fails.
 */
using System.Xml.Linq;
using SkiaSharp;
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Packs;
using Voxmoor.Data.Pictures;
using Xunit;

namespace Voxmoor.Content.Tests;

public sealed class ContentFileTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so the list is static to be gathered
    /// only once.
    /// </summary>
    private static readonly ContentFile[] Files = [.. AllContent.Files()];

    [Fact]
    public void EveryPathIsWrittenOnce()
    {
        // Paths are compared in lower case because two that differ only in case would overwrite
        // each other on a file system that ignores it. The keys are selected so that a failure
        // names the paths.
        Assert.Empty(Files.GroupBy(f => f.Path.ToLowerInvariant()).Where(g => g.Count() > 1).Select(g => g.Key));
    }

    [Fact]
    public void TheAtlasLiesAsItsListSaysAndKeepsMarksAndHiddenColours()
    {
        using SKBitmap atlas = Picture("Atlases/Items/Classic.png");
        // The list is that of Renovation while the picture is Classic, so these checks hold only
        // as long as both packs put a sprite in the same place.
        XElement list = XElement.Parse(System.Text.Encoding.UTF8.GetString(Make("Atlases/Items/Renovation.xml")));
        // The key is the name up to its first dot. Two sprites with the same key would make
        // ToDictionary throw.
        Dictionary<string, XElement> sprites = list.Elements("sprite").ToDictionary(s => s.Attribute("n")!.Value.Split('.')[0]);
        Assert.Equal(AtlasLayout.Tiles.Keys.Order(), sprites.Keys.Order());
        SKColor At(string name, int x, int y) => atlas.GetPixel((int)sprites[name].Attribute("x")! + x, (int)sprites[name].Attribute("y")! + y);

        // Alpha serves as a mark here and not as plain opacity, so the exact value must survive
        // the encoding of the picture.
        Assert.Equal(EarthTiles.Untinted, At("dirt", 5, 5).Alpha);
        Assert.Equal(255, At("grass_top", 5, 5).Alpha);
        Assert.Equal(0, atlas.GetPixel(0, 1023).Alpha);
        // 0.975 * 1024 is 998.4, so this reads column 998 of the lowest row.
        SKColor flame = atlas.GetPixel((int)(0.975f * 1024), 1023);
        Assert.True(flame.Alpha == 255 && flame.Red > 200 && flame.Blue < 160);

        // Far leaves are drawn without gaps, so what is under the gaps must be leaf-dark, not black.
        SKColor[] gaps = [.. from x in Enumerable.Range(0, 32) from y in Enumerable.Range(0, 32) let c = At("leaves", x, y) where c.Alpha == 0 select c];
        // Without this, the next check would pass on an empty list.
        Assert.NotEmpty(gaps);
        Assert.All(gaps, c => Assert.InRange(c.Red, 40, 150));
    }

    [Fact]
    public void EveryModeAndEveryLessonHasItsPicture()
    {
        string[] modes =
        [
            "Survival", "SurvivalPro", "SurvivalGames", "CreativeRentable", "CreativeRenewable", "CreativeEarth", "OwnedRooms", "HideAndSeek",
            "Spleef", "HungerGames", "TntRun", "SkyWars", "BossBeeQueen", "MiniGames"
        ];
        // A lesson is any English key that starts with "Tutorial/" and has an underscore; the
        // whole key becomes the path of its picture below Images.
        IEnumerable<string> lessons = Texts.TextTables.Languages["en"].Keys.Where(k => k.StartsWith("Tutorial/") && k.Contains('_'));
        string[] needed = [.. modes.Select(m => $"Images/GameModes/{m}.png"), .. lessons.Select(l => $"Images/{l}.png")];
        Assert.Equal([], needed.Except(Files.Select(f => f.Path)));
        // With 14 modes, more than 50 means at least 37 lessons, so a filter that suddenly matches
        // nothing can't pass unnoticed.
        Assert.True(needed.Length > 50);
    }

    [Fact]
    public void EachLanguageHasTheSameTextsInTheSameOrder()
    {
        var english = Texts.TextTables.Languages["en"].Keys;
        // Both directions are gathered before anything is asserted, so one failure lists the
        // missing and the surplus terms of all languages. The comparison of the order comes last,
        // when the sets are known to be equal.
        string[] differences =
        [
            .. from language in Texts.TextTables.Languages
               from difference in english.Except(language.Value.Keys).Select(term => $"lacks {term}")
                   .Concat(language.Value.Keys.Except(english).Select(term => $"has {term}, which English lacks"))
               select $"{language.Key} {difference}",
        ];
        Assert.True(differences.Length == 0, string.Join(Environment.NewLine, differences));
        Assert.All(Texts.TextTables.Languages.Values, texts => Assert.Equal(english, texts.Keys));
    }

    /// <summary>Windows ask for these by name; the rest of the sprites are found by the tests of the templates.</summary>
    [Theory]
    [InlineData("Interface/Interface", "HUD/Stats/life-half-hl-poisoned HUD/Stats/horse-life-empty HUD/StatusEffect/Heartbeat HUD/LockIcon " +
        "Store/Snowflake Categories/DEFAULT DE ALL UniversalFlag")]
    [InlineData("Achievements/Achievements", "Groups/BeeQueen Skins Bee_queen/bq_fight_boss")]
    public void SpritesLieWhereTheirTableSays(string atlas, string names)
    {
        using SKBitmap picture = Picture($"Atlases/{atlas}.png");
        // Each line holds a name and then, parted by tabs, x, y, width and height.
        Dictionary<string, int[]> table = System.Text.Encoding.UTF8.GetString(Make($"Atlases/{atlas}.atlas")).Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Select(line => line.Split('\t')).ToDictionary(p => p[0], p => p[1..].Select(int.Parse).ToArray());
        foreach (string name in names.Split(' '))
        {
            int[] place = table[name];
            // The table counts y from the bottom of the picture, but pixels are counted from the
            // top. In a picture 1024 high, a sprite with y 10 and height 20 begins at row 994.
            int top = picture.Height - place[1] - place[3];
            Assert.Contains(Enumerable.Range(0, place[2]), x => picture.GetPixel(place[0] + x, top + place[3] / 2).Alpha > 0);
            // The row right above must be clear over the whole width, which shows that the sprite
            // doesn't begin higher than its table says.
            Assert.All(Enumerable.Range(0, place[2]), x => Assert.Equal(0, picture.GetPixel(place[0] + x, top - 1).Alpha));
        }
    }

    [Fact]
    public void PacksShareTheirPlacesButNotTheirColours()
    {
        using SKBitmap classic = Picture("Atlases/Items/Classic.png"), medieval = Picture("Atlases/Items/Medieval.png");
        (int column, int row) = AtlasLayout.Tiles["brick"];
        int changed = 0;
        for (int i = 0; i < 32 * 32; i++)
        {
            // The index runs through the tile row by row: i % 32 is the column and i / 32 the row,
            // so 33 is the second pixel of the second row.
            SKColor a = classic.GetPixel(column * 32 + i % 32, row * 32 + i / 32), b = medieval.GetPixel(column * 32 + i % 32, row * 32 + i / 32);
            Assert.Equal(a.Alpha, b.Alpha);
            if (a != b)
                changed++;
        }
        // A tile has 1024 pixels, so nearly all of them must differ in colour.
        Assert.True(changed > 1000);
    }

    /// <summary>Another tint keeps the order of light and dark between neighbouring pixels; another drawing doesn't.</summary>
    [Theory]
    [InlineData("Medieval")]
    [InlineData("Modern")]
    [InlineData("Technology")]
    [InlineData("Renovation")]
    public void EachStyleDrawsTheLandAnewWithAllThatIsDrawnOverIt(string name)
    {
        PictureBook book = AllContent.Pictures();
        Pack pack = Pack.All.Single(p => p.Name == name);
        foreach (string tile in new[] { "grass_top", "Stone", "coal_ore", "wood", "cobble" })
        {
            Tile own = pack.Draw(book, tile), classic = book[tile];
            // Compares a pixel with its neighbour to the lower right: 1 if it is lighter, -1 if
            // darker, 0 if equal. In the last column and row the neighbour has the index 32, which
            // the tile's indexer has to accept.
            int Slope(Tile t, int i) => Math.Sign(t[i % 32, i / 32].Luma - t[i % 32 + 1, i / 32 + 1].Luma);
            // 250 of 1024 is about a quarter of the tile; a tint that keeps the order of light and
            // dark would count nearly none.
            Assert.True(Enumerable.Range(0, 32 * 32).Count(i => Slope(own, i) != Slope(classic, i)) > 250, tile);
        }
    }

    [Fact]
    public void WaterIsBlueInThePackThatTheGameDoesNotTint()
    {
        using SKBitmap water = Picture("Images/AnimatedBlocks/Technology/Water/0.png");
        Assert.All(water.Pixels, pixel => Assert.True(pixel.Blue > 2 * pixel.Red));
    }

    [Fact]
    public void DayIsWhiteAndFullAndNightIsBlueButNeverBlack()
    {
        using SKBitmap day = Picture("Images/TextureMaps/DayLight.png"), night = Picture("Images/TextureMaps/NightLight.png");
        // The game adds 0.15 to every channel.
        SKColor noon = day.GetPixel(day.Width - 1, 0);
        // 0.15 of 255 is about 38, so a channel of 217 or more reaches full white after the game's
        // addition.
        Assert.True(noon.Red > 216 && noon.Green > 216 && noon.Blue > 216);
        // The width is multiplied before it is divided, as 4 / 15 by itself is 0 in whole numbers.
        SKColor moonlit = night.GetPixel(night.Width * 4 / 15, 0), lamp = day.GetPixel(day.Width * 12 / 15, day.Height - 1);
        Assert.True(moonlit.Blue > moonlit.Red + 20);
        Assert.True(lamp.Red > lamp.Blue + 30);
    }

    /// <summary>
    /// Single throws if the path is missing or written twice. Case matters here, and the bytes are
    /// asked for again at each call.
    /// </summary>
    private static byte[] Make(string path) => Files.Single(f => f.Path == path).Make();

    private static SKBitmap Picture(string path)
    {
        using SKCodec codec = SKCodec.Create(new MemoryStream(Make(path)));
        // Unpremultiplied alpha keeps the colour of pixels whose alpha is 0. Premultiplied, they
        // would turn black, and the check of the leaves' gaps would fail.
        return SKBitmap.Decode(codec, new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
    }
}
