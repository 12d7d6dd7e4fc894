namespace Voxmoor.Service.Network;

/// <summary>Two slots to mix at a block, for instance an anvil or an enchanting table.</summary>
public record struct MixItemsActionData
{
    public int RequestId { get; set; }
    public int SourceSlot { get; set; }
    public int IngredientSlot { get; set; }

    /// <summary>Counts only together with <see cref="BlockIndex"/>.</summary>
    public Vector2i? ChunkPosition { get; set; }

    public int? BlockIndex { get; set; }

    /// <summary>The offer that the player chose; none while the player only looks.</summary>
    public int? HintId { get; set; }
}
