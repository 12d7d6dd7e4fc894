using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The map that the player enters, or what changed about it.</summary>
public sealed class RoomDataEvent(pRoomDataEvent payload) : ProtoEvent<pRoomDataEvent>(payload)
{
    private static readonly string[] Skipped =
        ["achievements", "daily_tasks", "inventory", "private_chest", "subscribed_chunks"];

    public pRoom? Room => Event.Room;
    public pPlayer? Player => Event.Player;

    /// <summary>Not empty when the player comes back into a session that still goes on.</summary>
    public IReadOnlyList<pChunkPosition> SubscribedChunks => Event.SubscribedChunks;

    public bool HasMapBounds => Event is { MinChunk: not null, MaxChunk: not null };

    public Bounds2i MapBounds =>
        new(ProtoFactory.ToVector2i(Event.MinChunk), ProtoFactory.ToVector2i(Event.MaxChunk));

    public bool IsWeatherSpecified => Event.HasWeather;
    public pWeatherState WeatherState => Event.Weather;

    /// <summary>A whole record that has none ends the one before.</summary>
    public bool IsPartOfDaySpecified => Event.Room is { HasFixedPartOfDay: true } or { HasGameMode: true };
    public pPartOfDay? PartOfDay => Event.Room is { HasFixedPartOfDay: true } room ? room.FixedPartOfDay : null;

    protected override IReadOnlyCollection<string> SkipFields => Skipped;

    public override void ProcessEvent(IProcessEventService service) => service.ProcessRoomDataEvent(this);
}
