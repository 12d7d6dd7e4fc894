using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Interface;

/// <summary>All sprites of the interface, by the names under which windows ask for them.</summary>
internal static class InterfaceSprites
{
    public static SpriteSheet Shared(PictureBook book)
    {
        var sheet = new SpriteSheet("Interface/Interface");
        StatSprites.Add(sheet);
        EffectSprites.Add(sheet);
        HudSprites.Add(sheet, book);
        StoreSprites.Add(sheet, book);
        SocialSprites.Add(sheet);
        OptionSprites.Add(sheet, book);
        FlagSprites.Add(sheet);
        return sheet;
    }

    public static IEnumerable<ContentFile> Files(PictureBook book) =>
        [.. Shared(book).Files(), .. AchievementSprites.Sheet(book).Files(), .. SpinnerSprites.Sheet().Files()];

    public static IEnumerable<(string Name, Tile Tile)> All(PictureBook book) =>
        Shared(book).Drawn.Concat(AchievementSprites.Sheet(book).Drawn).Concat(SpinnerSprites.Sheet().Drawn);

    /// <summary>A sign as a small solid thing.</summary>
    public static Tile Icon(Ramp ramp, Shape sign, int side = 32, float tone = 3.6f)
    {
        float half = side / 2f;
        return Tile.Sprite(side, side).Form(ramp, sign.At(half, half, half - 2.2f), 1.6f, 2, tone).Outlined();
    }

    /// <summary>A sign on a coloured stone with cut corners.</summary>
    public static Tile Badge(Ramp ground, Shape sign, Ramp? ramp = null, float size = 9.4f) => Tile.Sprite()
        .Form(ground, Shapes.Poly(6, 2, 26, 2, 30, 6, 30, 26, 26, 30, 6, 30, 2, 26, 2, 6), 2, 2)
        .Form(ramp ?? Items.Stuff.White, sign.At(16, 16, size), 1.2f, 1.2f, 5).Outlined();
}
