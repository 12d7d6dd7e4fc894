using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Multiplayer;

/// <summary>One movement step of an entity: where it goes, and when.</summary>
public struct EntityMove
{
    private const float SmallestSqrDifference = 9.9999994e-11f;
    private const int ShortestDurationMs = 2;

    /// <summary>A step that is stamped in the future happens now.</summary>
    public EntityMove(Vector3 worldPosition, Vector3 rotation, long timestampMs, int durationMs, int headYaw)
    {
        TimestampMs = timestampMs < 1 ? timestampMs : Math.Min(timestampMs, ServerTime.Now);
        DurationMs = durationMs;
        MapPosition = new MapPosition(worldPosition, rotation);
        HeadYaw = headYaw;
    }

    public EntityMove(Vector3 worldPosition, Vector3 rotation) : this(worldPosition, rotation, 0, 0, 0)
    {
    }

    /// <summary>The record's angles are taken as they stand.</summary>
    public EntityMove(long timestampMs, int durationMs, pMapPosition position)
        : this(new MapPosition(position), timestampMs, durationMs, position.Heading)
    {
    }

    public EntityMove(long timestampMs, pMapPosition position) : this(timestampMs, 0, position)
    {
    }

    public EntityMove(pMapPosition position) : this(0, 0, position)
    {
    }

    private EntityMove(MapPosition position, long timestampMs, int durationMs, int headYaw)
        : this(position.WorldPosition, position.Rotation, timestampMs, durationMs, headYaw)
    {
    }

    /// <summary>Server time.</summary>
    public long TimestampMs { get; }

    /// <summary>0 when the server gave none.</summary>
    public int DurationMs { get; private set; }

    public MapPosition MapPosition { get; set; }

    /// <summary>When playback starts and ends; 0 until it is timed.</summary>
    public long StartMs { get; private set; }

    public long EndMs { get; private set; }

    public int HeadYaw { get; private set; }

    /// <summary>The step is applied at once, without interpolation.</summary>
    public bool IsInstant { get; private set; }

    public readonly Vector3 WorldPosition => MapPosition.WorldPosition;

    /// <summary>Pitch and yaw.</summary>
    public readonly Vector2 Rotation => new(Pitch, Yaw);

    public readonly float Pitch => MapPosition.Pitch;
    public readonly float Yaw => MapPosition.Yaw;

    public EntityMove SetInstant(bool isInstant)
    {
        IsInstant = isInstant;
        return this;
    }

    public void SetHeadYaw(int headYaw) => HeadYaw = headYaw;

    public void UpdateTiming(long now, int defaultDuration, float acceleration)
    {
        StartMs = now;
        EndMs = now;
        if (IsInstant)
            return;
        if (DurationMs < ShortestDurationMs)
            DurationMs = defaultDuration;
        EndMs += (int)(DurationMs * acceleration);
    }

    public void ShiftBack(long milliseconds)
    {
        StartMs -= milliseconds;
        EndMs -= milliseconds;
    }

    /// <summary>Same place, same pitch and yaw; times don't count.</summary>
    public readonly bool EqualsTo(EntityMove other) =>
        Vector3.DistanceSquared(WorldPosition, other.WorldPosition) < SmallestSqrDifference &&
        Vector2.DistanceSquared(Rotation, other.Rotation) < SmallestSqrDifference;
}
