/*
 * Serves nine flowers from one block id, with the metadata as index into the Flowers table. Names,
 * tiles and boxes are all looked up through Variant, so they agree on the flower. RegisterTexture
 * and UpdateLocalization fill the two arrays and must run before GetFace and GetName give useful
 * results.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Nine flowers, by metadata.</summary>
public class PoppyBlock(short id) : FlowerBlock(id)
{
    /// <summary>Key of the name, tile, and the margin and height of the box.</summary>
    private static readonly (string Key, string Tile, float Margin, float Height)[] Flowers =
    [
        ("POPPY", "poppy", 0.305f, 0.71f),
        ("BlueOrchid", "blue_orchid", 0.19f, 0.69f),
        ("Allium", "allium", 0.25f, 0.6f),
        ("AzureBluet", "azure_bluet", 0.3f, 0.5f),
        ("RedTulip", "red_tulip", 0.3f, 0.78f),
        ("OrangeTulip", "orange_tulip", 0.3f, 0.78f),
        ("WhiteTulip", "white_tulip", 0.3f, 0.78f),
        ("PinkTulip", "pink_tulip", 0.3f, 0.78f),
        ("OxeyeDaisy", "oxeye_daisy", 0.385f, 0.64f),
    ];

    /// <summary>
    /// Both arrays run parallel to Flowers: a new row there lengthens them and widens the allowed
    /// metadata without further changes.
    /// </summary>
    private readonly string[] _names = new string[Flowers.Length];
    private readonly Rect[] _textures = new Rect[Flowers.Length];

    public override int SubBlocksCount => Flowers.Length;

    public override bool MetadataIsAvailable => true;

    public override bool IsAllowedMetadata(byte metadata) => metadata < Flowers.Length;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => _textures[Variant(metadata)];

    public override string GetName(byte metadata) => _names[Variant(metadata)];

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata)
    {
        // The margin is taken off on both sides: metadata 3 has margin 0.3 and height 0.5, so its
        // box runs from 0.3 to 0.7 and is 0.5 high.
        var (_, _, margin, height) = Flowers[Variant(metadata)];
        return [ShiftedBox(position, new Vector3(margin, 0, margin), new Vector3(1 - margin, height, 1 - margin))];
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var i = 0; i < Flowers.Length; i++)
            _textures[i] = materialResources.GetBlockTextureRect(Flowers[i].Tile);
    }

    public override void UpdateLocalization()
    {
        for (var i = 0; i < Flowers.Length; i++)
            _names[i] = LangResources.Get(Flowers[i].Key, "Blocks");
        Name = _names[0];
    }

    /// <summary>
    /// Metadata of 9 or more falls back to the first flower, which keeps the array lookups in
    /// range.
    /// </summary>
    private static int Variant(byte metadata) => metadata < Flowers.Length ? metadata : 0;
}
