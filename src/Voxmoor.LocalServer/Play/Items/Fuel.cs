using Voxmoor.Data.Items;

namespace Voxmoor.LocalServer.Play.Items;

internal static class Fuel
{
    /// <summary>How long an item burns in a furnace, in ticks.</summary>
    public static int TicksOf(int itemId) =>
        itemId == 0 ? 0 : ItemKinds.Find(itemId)?.FuelTime ?? (BlockItems.Contains((short)itemId) ? BlockItems.FuelTime((short)itemId) : 0);
}
