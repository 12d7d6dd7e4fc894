/*
 * Puts the signs of the options window on the shared sheet: one for each option, each texture pack
 * and each group of options. The shapes in the fields lie around (0, 0), about one unit to each
 * side with y growing downwards; Icon moves them to (16, 16) of a 32 pixel tile and scales them by
 * 13.8. Add only stores names with drawing functions, so nothing is drawn before the sheet is
 * packed or its Drawn is read. A pack has no sign but a patch of its own blocks, made by Sample.
 */
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;
using Voxmoor.Content.Packs;
using static Voxmoor.Content.Drawing.Shapes;
using static Voxmoor.Content.Interface.InterfaceSprites;

namespace Voxmoor.Content.Interface;

/// <summary>A sign for each option and each of their groups.</summary>
internal static class OptionSprites
{
    /// <summary>
    /// Angles start at the right and turn upwards as they grow, so -50 to 50 puts both waves to the
    /// right of the horn.
    /// </summary>
    private static readonly Shape Speaker = Poly(-0.95f, -0.3f, -0.5f, -0.3f, 0, -0.8f, 0, 0.8f, -0.5f, 0.3f, -0.95f, 0.3f)
        .Or(Arc(0, 0, 0.5f, 0.2f, -50, 50), Arc(0, 0, 0.9f, 0.2f, -50, 50));
    private static readonly Shape Note = Oval(-0.45f, 0.65f, 0.35f, 0.27f)
        .Or(
            Oval(0.55f, 0.45f, 0.35f, 0.27f),
            Rod(-0.18f, 0.6f, -0.18f, -0.6f, 0.1f),
            Rod(0.82f, 0.4f, 0.82f, -0.8f, 0.1f),
            Rod(-0.18f, -0.6f, 0.82f, -0.8f, 0.18f));
    /// <summary>
    /// The second disc bites out the upper right and leaves a crescent.
    /// </summary>
    private static readonly Shape Moon = Disc(0, 0, 0.9f).Without(Disc(0.45f, -0.25f, 0.75f));
    private static readonly Shape Cloud = Disc(-0.45f, 0.15f, 0.42f)
        .Or(Disc(0.1f, -0.2f, 0.52f), Disc(0.55f, 0.2f, 0.36f), Box(-0.6f, 0.1f, 1.3f, 0.46f, 0.2f));
    private static readonly Shape Bell = Disc(0, -0.2f, 0.55f).Or(Poly(-0.55f, -0.2f, 0.55f, -0.2f, 0.85f, 0.55f, -0.85f, 0.55f), Disc(0, 0.72f, 0.2f));
    private static readonly Shape Envelope = Box(-0.95f, -0.65f, 1.9f, 1.3f, 0.1f)
        .Without(Rod(-0.8f, -0.5f, 0, 0.15f, 0.09f), Rod(0.8f, -0.5f, 0, 0.15f, 0.09f));
    private static readonly Shape Key = Arc(-0.45f, 0, 0.35f, 0.24f, 0, 360)
        .Or(Rod(-0.1f, 0, 0.9f, 0, 0.13f), Box(0.45f, 0, 0.16f, 0.42f), Box(0.75f, 0, 0.16f, 0.36f));
    /// <summary>
    /// The slit ends at -0.2 and the cross line starts at -0.25, so the two cuts meet and part the
    /// buttons from each other and from the body.
    /// </summary>
    private static readonly Shape Mouse = Box(-0.55f, -0.9f, 1.1f, 1.8f, 0.5f).Without(Box(-0.08f, -0.9f, 0.16f, 0.7f), Box(-0.55f, -0.25f, 1.1f, 0.12f));
    /// <summary>
    /// The hole ends at 0.25, above the foot at 0.6, so it opens the frame and leaves the foot
    /// whole.
    /// </summary>
    private static readonly Shape Screen = Box(-0.95f, -0.75f, 1.9f, 1.2f, 0.1f).Or(Box(-0.4f, 0.6f, 0.8f, 0.2f)).Without(Box(-0.75f, -0.55f, 1.5f, 0.8f));
    private static readonly Shape Bars = Box(-0.85f, 0.1f, 0.4f, 0.75f).Or(Box(-0.2f, -0.4f, 0.4f, 1.25f), Box(0.45f, -0.85f, 0.4f, 1.7f));
    /// <summary>
    /// Arrows 0.55 from the middle at a scale of 0.42 reach about 0.97, which keeps the whole pad
    /// within the unit that Icon scales.
    /// </summary>
    private static readonly Shape Pad = Signs.Up.At(0, -0.55f, 0.42f)
        .Or(Signs.Down.At(0, 0.55f, 0.42f), Signs.Left.At(-0.55f, 0, 0.42f), Signs.Right.At(0.55f, 0, 0.42f));
    private static readonly Shape Swap = Signs.Up.At(-0.45f, 0, 0.9f).Or(Signs.Down.At(0.45f, 0, 0.9f));
    private static readonly Shape Fan = Poly(0, 0.9f, -0.9f, -0.4f, -0.45f, -0.8f, 0.45f, -0.8f, 0.9f, -0.4f).Without(Poly(0, 0.4f, -0.4f, -0.3f, 0.4f, -0.3f));
    /// <summary>
    /// The cut must come before the front sheet is added, or it would erase that sheet too. It
    /// starts 0.15 further left and up than the front sheet, which leaves a gap of about two pixels
    /// between the sheets.
    /// </summary>
    private static readonly Shape Copy = Box(-0.8f, -0.9f, 1.1f, 1.3f, 0.1f).Without(Box(-0.35f, -0.45f, 2, 2)).Or(Box(-0.2f, -0.3f, 1, 1.2f, 0.1f));
    /// <summary>
    /// The arc runs from the lower right over the top to the left, where the arrowhead sits on its
    /// end and points down.
    /// </summary>
    private static readonly Shape Back = Arc(0, 0.05f, 0.65f, 0.26f, -70, 200).Or(Poly(-0.98f, -0.05f, -0.3f, -0.05f, -0.64f, 0.5f));

    public static void Add(SpriteSheet sheet, PictureBook book)
    {
        (string Name, Ramp Ramp, Shape Sign)[] options =
        [
            ("ParentalControlLock", Stuff.Gold, Signs.Lock), ("ParentalControlUnlock", Stuff.Green, Signs.OpenLock), ("UserProfile", Stuff.Sky, Signs.Person),
            ("SoundVolume", Stuff.White, Speaker), ("MusicVolume", Stuff.Violet, Note), ("DisableNight", Stuff.Yellow, Moon),
            ("EnableClouds", Stuff.White, Cloud),
            ("EnableFPS", Stuff.Green, Bars), ("AverageFPSInterval", Stuff.Cream, Signs.Hourglass), ("InvertYAxis", Stuff.Sky, Swap),
            ("SplitControlMode", Stuff.White, Pad),
            ("HorizontalMovementMode", Stuff.White, Signs.Right), ("HideMovePad", Stuff.Steel, Pad), ("EnableNotifications", Stuff.Gold, Bell),
            ("EnableAutoHighlightMyChunks", Stuff.Green, Signs.Eye), ("HighlightRentedChunks", Stuff.Orange, Signs.Eye),
            ("ParentalControlPassword", Stuff.Gold, Key), ("EnableChat", Stuff.White, Signs.Bubble),
            ("FancyGraphics", Stuff.Yellow, Signs.Star5), ("Shadows", Stuff.Steel, Disc(0.25f, 0.25f, 0.65f).Or(Disc(-0.25f, -0.25f, 0.65f))),
            ("UserAuthEmail", Stuff.Cream, Envelope),
            ("UserAuthPassword", Stuff.Gold, Key), ("ShowInfoButtonOnPlayers", Stuff.Sky, Signs.Exclamation.Turned(180, 0, 0)),
            ("Sensitivity", Stuff.White, Mouse), ("ViewDistance", Stuff.Sky, Signs.Eye),
            ("FieldOfView", Stuff.Teal, Fan), ("WSATouchOrClassical", Stuff.White, Mouse), ("CopyDeviceId", Stuff.Cream, Copy),
            ("RestoreDefaults", Stuff.Orange, Back), ("DeleteAccount", Stuff.Red, Signs.Cross),
        ];
        // The loop variables are new in each round, so a function that runs much later still finds
        // its own ramp and sign.
        foreach ((string name, Ramp ramp, Shape sign) in options)
            sheet.Add("OptionsIcons/OptItem_" + name, () => Icon(ramp, sign));
        // The name comes from the pack: one named Foo becomes OptItem_FooTexture. A pack added to
        // Pack.All gets its entry without a change here.
        foreach (Pack pack in Pack.All)
            sheet.Add($"OptionsIcons/OptItem_{pack.Name}Texture", () => Sample(book, pack));

        (string Name, Ramp Ramp, Shape Sign)[] groups =
        [
            ("ParentalControl", Stuff.Gold, Signs.Lock), ("Profile", Stuff.Sky, Signs.Person), ("GraphicsAndSound", Stuff.White, Screen),
            ("Controls", Stuff.White, Pad), ("RentChunk", Stuff.Green, Signs.House),
        ];
        foreach ((string name, Ramp ramp, Shape sign) in groups)
            sheet.Add("OptionsIcons/OptGroup_" + name, () => Icon(ramp, sign));
        sheet.Add("OptionsIcons/OptGroup_TexturePack", () => Cube.Draw(book, "grass_top", "grass_side"));
    }

    /// <summary>Turf over bricks and cobbles, seen from the front: a pack's patterns would get lost on the faces of a small cube.</summary>
    private static Tile Sample(PictureBook book, Pack pack)
    {
        // The frame covers row 0, so eight of the nine turf rows are seen, 1 to 8.
        const int turfRows = 9, edge = Tile.Size - 1;
        Tile turf = Drawn("grass_side"), bricks = Drawn("brick"), cobbles = Drawn("cobble");
        // The frame is tested first, so it wins at all four edges. Patterns are read at the same x
        // and y as they are written, hence unscaled, and the full alpha keeps holes in a pattern
        // from showing as holes in the sign.
        return Tile.Sprite().Each((x, y, _) => x is 0 or edge || y is 0 or edge
            ? Rgba.Hex(0x141C26)
            : (y < turfRows ? turf : x < Tile.Size / 2 ? bricks : cobbles)[x, y].WithAlpha(255));

        // The name chooses both the picture and its tint, so both calls must get the same one.
        Tile Drawn(string name) => Tints.Apply(name, pack.Draw(book, name));
    }
}
