using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Ui.Widgets;
using Xunit;

namespace GameEngine.Tests.Ui;

public sealed class AtlasTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("atlas").FullName;
    private readonly UiScene _ui = new();

    public void Dispose()
    {
        _ui.Dispose();
        ResourceLibrary.UseFolder(Path.Combine(AppContext.BaseDirectory, "content"));
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void PackedPicturesKeepTheirPixelsAndRepeatTheirEdges()
    {
        var pictures = new List<(string, Texture2D, SpriteBorder)>();
        for (var i = 1; i <= 20; i++)
        {
            var picture = new Texture2D(i, 21 - i);
            picture.Fill(new Color32((byte)i, 0, 0));
            pictures.Add(($"{i}", picture, default));
        }

        var atlas = Atlas.Pack("Test", pictures);
        var texture = (Texture2D)atlas.Texture;
        foreach (var sprite in atlas.Sprites)
        {
            for (var y = -1; y <= sprite.Height; y++)
            {
                for (var x = -1; x <= sprite.Width; x++)
                    Assert.Equal(sprite.Name, $"{texture.GetPixel((int)sprite.Pixels.X + x, (int)sprite.Pixels.Y + y).R}");
            }
        }
    }

    [Fact]
    public void AnAtlasComesFromAPictureAndATableAndMissingNamesDrawNothing()
    {
        File.WriteAllBytes(Path.Combine(_folder, "Icons.png"), new Texture2D(16, 16).EncodePng());
        File.WriteAllText(Path.Combine(_folder, "Icons.atlas"), "Store/Coin\t0\t0\t8\t8\nFrame\t8\t0\t8\t16\t1\t2\t3\t4\n");
        ResourceLibrary.UseFolder(_folder);
        var atlas = ResourceLibrary.Load<Atlas>("Icons")!;
        Assert.Equal(["Store/Coin", "Frame"], atlas.Sprites.Select(s => s.Name));
        Assert.Equal(new SpriteBorder(1, 2, 3, 4), atlas.Find("Frame")!.Border);

        var sprite = _ui.Add<Sprite>("Sprite");
        sprite.Atlas = atlas;
        sprite.SpriteName = "Frame";
        sprite.Type = PictureType.Sliced;
        Assert.Equal((true, 4, 6), (sprite.IsValid, sprite.MinWidth, sprite.MinHeight));
        sprite.SpriteName = "Nothing";
        GameLoop.Step();
        Assert.Equal((false, 0), (sprite.IsValid, sprite.Panel!.DrawCalls));
    }
}
