using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>
/// The four chunks around the arrival place of the shared creative and survival maps. Nobody builds there, nobody is attacked
/// there, and monsters stay outside.
/// </summary>
internal sealed class SpawnZone(Room room)
{
    public bool Exists => room.Realm.Options.HasSpawnZones && room.Id is RoomKind.Creative or RoomKind.Survival or RoomKind.SurvivalPro;

    public bool Contains(Place place) => Contains(place.Chunk);

    /// <summary>Everybody passes through the chunks around the zone, so nobody may pour out water or lava there.</summary>
    public bool Borders(ChunkPos chunk) =>
        Enumerable.Range(0, 9).Any(near => Contains(new ChunkPos(chunk.X + (near / 3) - 1, chunk.Z + (near % 3) - 1)));

    public bool Contains(ChunkPos chunk) => Exists && room.Land.Spawn.IsAmid(chunk);
}
