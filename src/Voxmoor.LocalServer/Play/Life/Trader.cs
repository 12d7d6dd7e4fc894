using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Stands where everybody arrives and sells. Nobody can harm him.</summary>
internal sealed class Trader(Room room, Place place) : Being(room, pMapEntityType.Trader, place)
{
    private const double Distance = 5;

    /// <summary>Finds him a place that newcomers look at, on their own level if there is one.</summary>
    public static Trader? Near(Room room, Place arrival)
    {
        var places = new List<Place>();
        for (var turn = 25; turn <= 335; turn += 31)
        {
            var angle = (arrival.Yaw + turn) * Math.PI / 180;
            var place = (arrival with { X = arrival.X + (Math.Sin(angle) * Distance), Z = arrival.Z + (Math.Cos(angle) * Distance) })
                .Facing(arrival.Yaw + turn + 180);
            if (Ground.FloorAt(room.Chunks, place, BodySizes.Trader, 2.05, 3.5) is { } floor
                && !Cells.IsFluid(room.Chunks[(place with { Y = floor }).Block].Id))
            {
                places.Add(place with { Y = floor });
            }
        }
        return places.Count == 0 ? null : new Trader(room, places.MinBy(place => Math.Abs(place.Y - arrival.Y)));
    }

    public override pMapEntity Describe()
    {
        var record = base.Describe();
        record.ShopId = (int)pShopType.TraderShop;
        record.Color = Room.Id.GetHashCode() & 15;
        return record;
    }

    public override void Tick(int tick)
    {
        if (tick % 20 != 0 || Room.Chunks.Peek(Place.Chunk) == null)
            return;
        // Clients never move traders. When the ground below one is dug away, a new one takes its place there.
        var floor = Ground.Below(Room.Chunks, Place, BodySizes.Trader.Width);
        if (floor < 0 || Math.Abs(floor - Place.Y) < 0.1)
            return;
        Room.Life.Remove(this);
        Room.Life.Add(new Trader(Room, Place with { Y = floor }));
    }
}
