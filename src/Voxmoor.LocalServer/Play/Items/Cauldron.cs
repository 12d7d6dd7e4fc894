/*
 * Keeps the liquid of a cauldron as an item that travels in the container's records, since there
 * are no slots to hold it.
 */
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>How full it is stands in its cell; here is with what.</summary>
internal sealed class Cauldron(Room room, BlockPos at) : Container(room, at, pBlockEntityType.Cauldron, slots: 0)
{
    public pItem Liquid { get; set; } = new() { Metadata = 0 };

    public void Explode()
    {
        // The flag goes on a fresh record, so later messages do not repeat the explosion.
        var record = ToMessage();
        record.Cauldron.Exploding = true;
        Tell(record);
    }

    protected override void Write(pBlockEntity record, long start) => record.Cauldron = new pCauldron { Potion = Liquid.Clone() };

    /// <summary>
    /// A record without a potion leaves the present liquid.
    /// </summary>
    protected override void Read(pBlockEntity record, long start) => Liquid = record.Cauldron?.Potion ?? Liquid;
}
