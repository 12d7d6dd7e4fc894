/*
 * Gives a glass pane one name and one colour for each key it is built with, both found by
 * metadata. Metadata past the last key falls back to white and the first name, so the list of keys
 * mustn't be empty.
 */
namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A pane in the 16 colours of the dyes.</summary>
public abstract class ColoredCrossPaneBlock(short id, BlockMaterial material, string[] blockKeys) : GlassPane(id, material)
{
    private readonly string[] _blockNames = new string[blockKeys.Length];

    public override int SubBlocksCount => blockKeys.Length;

    public override bool MetadataIsAvailable => true;

    public override Color GetColor(byte metadata) =>
        metadata < blockKeys.Length ? BlockColors.GetColor(metadata) : Color.White;

    public override string GetName(byte metadata) => _blockNames[metadata < blockKeys.Length ? metadata : 0];

    public override void UpdateLocalization()
    {
        for (var i = 0; i < blockKeys.Length; i++)
            _blockNames[i] = LangResources.Get(blockKeys[i], "Blocks");
        Name = _blockNames[0];
    }
}
