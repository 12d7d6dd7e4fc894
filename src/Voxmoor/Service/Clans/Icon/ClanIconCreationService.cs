/*
 * Builds a clan logo by laying tinted and plain pictures over each other in one texture. Load must
 * come first: it fetches the fixed pictures, lists the choices for the four layers and picks a
 * random one for each. SetTexture and RandomizeClanIcon change the choices and then redraw
 * FinalIconTexture from scratch. EncodeTextureToPng turns a reduced copy of it into bytes. Release
 * drops everything, after which Load can start anew.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using Voxmoor.Enums.View;
using Voxmoor.Service.Clans.Icon.Data;
using Voxmoor.Tools.Engine;

namespace Voxmoor.Service.Clans.Icon;

public class ClanIconCreationService : IClanIconCreationService
{
    private const int ViewTextureSize = 256;
    private const string Folder = "Images/Clans/Logo/";

    /// <summary>
    /// Offered twice, for the background and for its shape, so these 13 colours make 26 entries in
    /// TextureData.
    /// </summary>
    private static readonly Color[] ColorPalette =
    [
        new(0.93f, 0.18f, 0.15f), new(0.94f, 0.49f, 0.15f), new(0.97f, 0.63f, 0.10f), new(0.97f, 0.82f, 0.03f),
        new(0.63f, 0.80f, 0.21f), new(0.29f, 0.71f, 0.28f), new(0.22f, 0.68f, 0.82f), new(0.18f, 0.46f, 0.73f),
        new(0.22f, 0.28f, 0.61f), new(0.42f, 0.25f, 0.60f), new(0.77f, 0.16f, 0.56f), new(0.30f, 0.30f, 0.30f),
        new(0.85f, 0.85f, 0.85f),
    ];

    /// <summary>
    /// Holds one choice per layer. Merging looks up four layers by key and throws if one is
    /// missing, so they have to be filled before the first merge.
    /// </summary>
    private readonly OrderedDictionary<ClanIconLayer, ClanIconTextureData> _selectedTextures = [];
    private Texture2D? _backgroundTexture;
    private Texture2D? _iconShadowTexture;
    private Texture2D? _iconBorder;

    public Texture2D? FinalIconTexture { get; private set; }
    public IReadOnlyList<ClanIconTextureData> TextureData { get; private set; } = [];
    public IEnumerable<ClanIconTextureData> SelectedTextures => _selectedTextures.Values;

    public void Load()
    {
        // The background marks the service as loaded. A second Load keeps the player's choices,
        // until Release sets the field to null.
        if (_backgroundTexture != null)
            return;
        _backgroundTexture = LoadPicture("IconBackground");
        _iconShadowTexture = LoadPicture("IconShadow");
        _iconBorder = LoadPicture("IconBorder");
        FinalIconTexture = new Texture2D(ViewTextureSize, ViewTextureSize) { Name = "ClanIcon", Wrap = TextureWrap.Clamp };
        TextureData =
        [
            .. Colors(ClanIconLayer.BackgroundColor), .. Pictures(ClanIconLayer.BackgroundShape, "BackgroundShapes"),
            .. Colors(ClanIconLayer.BackgroundShapeColor), .. Pictures(ClanIconLayer.Badge, "Badges"),
        ];
        // Fills the four layers, which the first merge needs, and draws the first icon.
        RandomizeClanIcon();
    }

    /// <summary>
    /// Until the next Load, the methods that draw or encode must not be called, since they use
    /// textures that are null from here on.
    /// </summary>
    public void Release()
    {
        (FinalIconTexture, _backgroundTexture, _iconShadowTexture, _iconBorder) = (null, null, null, null);
        TextureData = [];
        _selectedTextures.Clear();
    }

    /// <summary>
    /// Replaces the earlier choice of the same layer and leaves the other layers as they are.
    /// </summary>
    public void SetTexture(ClanIconTextureData textureData)
    {
        _selectedTextures[textureData.Layer] = textureData;
        MergeLayersIntoFinalTexture();
    }

    public void RandomizeClanIcon()
    {
        // Grouping by layer gives each layer one pick of its own, however many choices the others
        // have. The merge follows once, after the loop.
        foreach (var layer in TextureData.GroupBy(choice => choice.Layer))
            _selectedTextures[layer.Key] = Voxmoor.Tools.Tools.GetRandomItem(layer.ToArray())!;
        MergeLayersIntoFinalTexture();
    }

    public byte[] EncodeTextureToPng()
    {
        var texture = GetTextureResizedViaMipMap();
        var png = texture.EncodePng();
        // The reduced copy belongs to this method, while FinalIconTexture stays for the view.
        texture.Destroy();
        return png;
    }

    public Texture2D GetTextureResizedViaMipMap() => FinalIconTexture!.Halved();

    /// <summary>
    /// Draws from back to front: shadow, background, shape, badge, border. Another order would
    /// cover parts that should be seen.
    /// </summary>
    private void MergeLayersIntoFinalTexture()
    {
        var icon = FinalIconTexture!;
        // Overwrites the pixels of the previous icon, so that nothing of it shines through the new
        // one.
        icon.SetPixels(_iconShadowTexture!.Pixels);
        MergeTinted(_backgroundTexture!, ClanIconLayer.BackgroundColor);
        MergeTinted(_selectedTextures[ClanIconLayer.BackgroundShape].Texture, ClanIconLayer.BackgroundShapeColor);
        icon.MergeSrcAlphaOneMinusSourceAlpha(_selectedTextures[ClanIconLayer.Badge].Texture, shouldApply: false);
        // Just this last merge applies the changes; the steps before it pass false to spare that
        // work.
        icon.MergeSrcAlphaOneMinusSourceAlpha(_iconBorder!, shouldApply: true);
    }

    private void MergeTinted(Texture2D layer, ClanIconLayer color)
    {
        // The tint goes onto a copy, because the loaded picture is used again for the next colour.
        var tinted = layer.CloneTexture2D(shouldApply: false);
        // A swatch has the same colour in its four pixels, so the first one is enough.
        tinted.SetColorMask(_selectedTextures[color].Texture.Pixels[0], shouldApply: false);
        FinalIconTexture!.MergeSrcAlphaOneMinusSourceAlpha(tinted, shouldApply: false);
        tinted.Destroy();
    }

    /// <summary>
    /// Select is lazy: the textures come into being when the list in Load is built, and running
    /// through the result again would create new ones.
    /// </summary>
    private static IEnumerable<ClanIconTextureData> Colors(ClanIconLayer layer) => ColorPalette.Select(color =>
    {
        var swatch = new Texture2D(2, 2);
        swatch.SetPixels(Enumerable.Repeat((Color32)color, 4).ToArray());
        swatch.Apply();
        return new ClanIconTextureData(swatch, layer, false);
    });

    private static IEnumerable<ClanIconTextureData> Pictures(ClanIconLayer layer, string folder) =>
        ResourceLibrary.Index.PathsIn(Folder + folder)
            .Select(path => new ClanIconTextureData(ResourceLibrary.Load<Texture2D>(path)!, layer, true));

    private static Texture2D LoadPicture(string name) => ResourceLibrary.Load<Texture2D>(Folder + name)!;
}
