using Voxmoor.Controller.Game;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>The head of a monster. Players carry it, but only the server puts it down.</summary>
public class HeadBlock(short id, BlockMaterial material) : Block(id, material)
{
    private static readonly HeadMetadata[] Heads =
        [HeadMetadata.SkeletonHead, HeadMetadata.ZombieHead, HeadMetadata.Creeper];

    private static readonly string[] Tiles = ["skeleton_head", "zombie_head", "creeper_head"];

    /// <summary>The ends of the tiles' names, by face.</summary>
    private static readonly string[] Sides = ["_face", "_back", "_right", "_left", "_top", "_bottom"];

    private readonly string[] _names = new string[Heads.Length];
    private readonly Rect[][] _textures = [.. Heads.Select(_ => new Rect[Sides.Length])];

    public enum HeadMetadata : short
    {
        SkeletonHead = 0,
        ZombieHead = 2,
        Creeper = 4,
    }

    public override bool MetadataIsAvailable => true;

    public override bool IsValidInventoryMetadata(short metadata) => Heads.Contains((HeadMetadata)metadata);

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        Decide(false, out interactionResult);

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        _textures[IndexOf(metadata)][(int)face];

    public override string GetName(byte metadata) => _names[IndexOf(metadata)];

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var head = 0; head < Heads.Length; head++)
            for (var face = 0; face < Sides.Length; face++)
                _textures[head][face] = materialResources.GetBlockTextureRect(Tiles[head] + Sides[face]);
    }

    public override void UpdateLocalization()
    {
        for (var i = 0; i < Heads.Length; i++)
            _names[i] = LangResources.Get(Tiles[i].ToUpperInvariant(), "Items");
    }

    /// <summary>Any other number shows the skeleton.</summary>
    private static int IndexOf(byte metadata) => Math.Max(Array.IndexOf(Heads, (HeadMetadata)metadata), 0);
}
