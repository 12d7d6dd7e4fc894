/*
 * Keeps the beings of one room by id and tells the holders of a chunk when one appears in it or
 * leaves. Beings enter through Add or Restore and leave through Remove, which also marks them as
 * gone. Tick drives those present and then, at intervals, the spawner. ToRecords and Restore carry
 * the population over a server stop.
 */
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>All beings of one map.</summary>
internal sealed class Population(Room room)
{
    private const int MostMobs = 1500;

    private readonly Dictionary<long, Being> _all = [];
    private readonly Spawner _spawner = new(room);
    private long _lastId;

    public IReadOnlyDictionary<long, Being> All => _all;

    public IEnumerable<Mob> Mobs => _all.Values.OfType<Mob>();

    /// <summary>
    /// Ids count down from -1. Restore lowers the counter to the smallest id it reads, so after a
    /// restored -7 the next new one is -8 and can't collide.
    /// </summary>
    public long NewId() => --_lastId;

    /// <summary>The living mobs around a place.</summary>
    public IEnumerable<Mob> Near(Place at, double reach)
    {
        // This runs lazily over the live dictionary, so a caller that adds beings while
        // enumerating must copy the result first, or the enumerator throws.
        foreach (var being in _all.Values)
        {
            // Most are far away.
            if (Math.Abs(being.Place.X - at.X) < reach && being is Mob { IsDead: false } mob && mob.Place.DistanceTo(at) < reach)
                yield return mob;
        }
    }

    public T? Find<T>(long id) where T : Being => _all.GetValueOrDefault(id) is T { IsGone: false } being ? being : null;

    /// <summary>The being that a request names by its id and its chunk.</summary>
    public T? Find<T>(long id, pChunkPosition? chunk) where T : Being => Find<T>(id) is { } being && being.Place.IsAround(chunk) ? being : null;

    /// <summary>
    /// At the limit a further mob is dropped without a sign to the caller. Mobs that are dead but
    /// not yet removed count towards it.
    /// </summary>
    public void Add(Being being, long sourceId = 0)
    {
        // Only mobs are limited: everything else may belong to a player, and vanishes by itself.
        if (being is Mob && Mobs.Count() >= MostMobs)
            return;
        _all[being.Id] = being;
        var message = new pMapEntityUpdatedEvent { Entity = being.Describe(), Time = Clock.Now };
        if (sourceId != 0)
            message.SourceEntityId = sourceId;
        room.SendToHolders(being.Place.Chunk, message);
    }

    /// <summary>
    /// Dead mobs are written even if they aren't kept, because their loot falls only 20 ticks after
    /// death; Restore drops it if the server stopped in between.
    /// </summary>
    public IEnumerable<pMapEntity> ToRecords() =>
        _all.Values.Where(being => being is Boat or DroppedItem or FallingBlock or PrimedTnt or Projectile { IsPickable: true }
                or Mob { IsKept: true } or Mob { IsDead: true })
            .Select(being => being.ToRecord());

    public void Restore(pMapEntity record)
    {
        // Metadata of a falling block packs two numbers: 0x20005 gives 5 from the low 16 bits and
        // 2 from the rest. Records that match no other case go to Mob.Of, which returns null for
        // an unknown kind.
        Being? being = record switch
        {
            { Type: pMapEntityType.SmallBoat } => new Boat(room, Place.Of(record.Position), record.Color),
            { Type: pMapEntityType.FallingBlock } => new FallingBlock(room, Place.Of(record.Position), record.Metadata & 0xFFFF, record.Metadata >> 16),
            { Type: pMapEntityType.PrimedTnt } => new PrimedTnt(room, Place.Of(record.Position), fuse: record.Metadata),
            { ItemEntity.ItemStack: { } stack } => new DroppedItem(room, Place.Of(record.Position), stack)
            {
                Owner = record.HasOwnerId ? (record.OwnerId, record.HasMetadata ? record.Metadata : null) : null,
            },
            _ => Mob.Of(room, record),
        };
        if (being == null)
            return;
        // By its number a rider finds his mount again.
        being.Id = record.EntityId;
        _lastId = Math.Min(_lastId, being.Id);
        // Nobody sees it fall any more.
        if (being is Mob { IsDead: true } dead)
            dead.DropLoot();
        else
            _all[being.Id] = being;
    }

    /// <summary>
    /// Returns false if the being is no longer here, so a second call sends no second event.
    /// </summary>
    public bool Remove(Being being, long consumerId = 0)
    {
        if (!_all.Remove(being.Id))
            return false;
        being.IsGone = true;
        var message = new pMapEntityRemovedEvent { Id = being.Id };
        if (consumerId != 0)
            message.ConsumerId = consumerId;
        room.SendToHolders(being.Place.Chunk, message);
        return true;
    }

    /// <summary>
    /// Empty stacks are skipped, so callers can pass every slot of an inventory unchecked.
    /// </summary>
    public void Drop(pItemStack stack, Place place, long throwerId = 0)
    {
        if (!stack.IsEmpty())
            Add(new DroppedItem(room, place, stack), throwerId);
    }

    /// <summary>Shows one player what lives in a chunk that he has just received.</summary>
    public void Show(Player player, ChunkPos chunk)
    {
        foreach (var being in _all.Values)
        {
            if (being.Place.Chunk == chunk)
                player.Send(new pMapEntityUpdatedEvent { Entity = being.Describe(), Time = Clock.Now, IsTeleport = true });
        }
    }

    public void Tick(int tick)
    {
        // A copy is needed because beings add and remove others as they tick. Newcomers wait for
        // the next tick, and the check for IsGone skips those removed earlier in this pass.
        foreach (var being in _all.Values.ToArray())
        {
            if (!being.IsGone)
                being.Tick(tick);
        }
        if (room.Realm.Options.HasMobs && tick % 20 == 0)
            _spawner.Tick();
    }
}
