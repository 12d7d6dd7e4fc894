using Voxmoor.Data;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>What a player has on him when he enters a map for the first time.</summary>
internal static class FirstItems
{
    private static readonly (int Item, int Metadata)[] Builder =
    [
        (Ids.StoneBrickId, 0), (Ids.WoodenPlanksId, 0), (Ids.WoodId, 0), (Ids.GlassId, 0), (Ids.WoodStairsId, 0), (Ids.WoodDoorItemId, 0),
        (Ids.TorchId, 0), (Ids.FlowersId, 0), (Ids.DirtWithGrassId, 0),
    ];

    public static pInventory? For(pGameMode mode) =>
        mode == pGameMode.Creative ? new pInventory { ItemStacks = { Builder.Select(thing => Stacks.Make(thing.Item, 64, thing.Metadata)) } } : null;
}
