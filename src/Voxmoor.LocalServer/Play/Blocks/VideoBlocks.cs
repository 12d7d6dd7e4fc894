using Voxmoor.Data;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Blocks that offer a video for coins when they are broken. None turn up for a player whose videos are no longer paid today.</summary>
internal sealed class VideoBlocks(Room room) : ScatteredBlocks(room, Ids.TvBlockId, most: 1)
{
    protected override bool AreFor(Player player) => Videos.AreLeft(player.Account, Clock.Now);
}
