using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>
/// The four chunks around the arrival place of the shared creative and survival maps. Nobody builds there, nobody is attacked
/// there, and monsters stay outside.
/// </summary>
internal sealed class SpawnZone(Room room)
{
    /// <summary>The zone goes at least so many blocks from the arrival place in each direction.</summary>
    private const int Reach = 8;

    public bool Exists => room.Realm.Options.HasSpawnZones && room.Id is RoomKind.Creative or RoomKind.Survival or RoomKind.SurvivalPro;

    public bool Contains(Place place) => Contains(place.Chunk);

    /// <summary>Everybody passes through the chunks around the zone, so nobody may pour out water or lava there.</summary>
    public bool Borders(ChunkPos chunk) =>
        Enumerable.Range(0, 9).Any(near => Contains(new ChunkPos(chunk.X + (near / 3) - 1, chunk.Z + (near % 3) - 1)));

    public bool Contains(ChunkPos chunk)
    {
        if (!Exists)
            return false;
        var middle = room.SpawnPlace.Block;
        ChunkPos first = (middle + (-Reach, 0, -Reach)).Chunk, last = (middle + (Reach, 0, Reach)).Chunk;
        return chunk.X >= first.X && chunk.X <= last.X && chunk.Z >= first.Z && chunk.Z <= last.Z;
    }
}
