using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A cube whose metadata selects a variant with a name and a tile of its own.</summary>
/// <param name="variants">Key of the name in the sheet "Blocks", and the tile.</param>
public abstract class VariantBlock(short id, BlockMaterial material, params (string Key, string Tile)[] variants)
    : Block(id, material)
{
    private readonly string[] _names = new string[variants.Length];
    private readonly Rect[] _textures = new Rect[variants.Length];
    private Rect _missingTexture;

    public override int SubBlocksCount => variants.Length;

    public override bool MetadataIsAvailable => true;

    /// <summary>Shows the placeholder for a metadata without a variant, not the first variant.</summary>
    protected virtual bool MarksUnknownVariants => false;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        metadata < variants.Length ? _textures[metadata] : MarksUnknownVariants ? _missingTexture : _textures[0];

    public override string GetName(byte metadata) =>
        metadata < variants.Length ? _names[metadata] : MarksUnknownVariants ? "Unknown" : _names[0];

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var i = 0; i < variants.Length; i++)
            _textures[i] = materialResources.GetBlockTextureRect(variants[i].Tile);
        _missingTexture = materialResources.GetBlockTextureRect("missing_block");
    }

    public override void UpdateLocalization()
    {
        for (var i = 0; i < variants.Length; i++)
            _names[i] = LangResources.Get(variants[i].Key, "Blocks");
        Name = _names[0];
    }
}
