/*
 * Keeps a sign's title in a container without slots; Write stores it in the block's record, and
 * Read restores it, or an empty title if the record has none.
 */
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

internal sealed class Sign(Room room, BlockPos at) : Container(room, at, pBlockEntityType.Sign, slots: 0)
{
    public string Title { get; set; } = "";

    protected override void Write(pBlockEntity record, long start) => record.Sign = new pSign { Title = Title };

    protected override void Read(pBlockEntity record, long start) => Title = record.Sign?.Title ?? "";
}
