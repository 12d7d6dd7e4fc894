/*
 * Turns chunk coordinates of the server into the client's by subtracting one chunk offset, and
 * back by adding it. Initialize sets the offset and is refused until Reset has put it back to
 * zero. Reset keeps the old value in PreviousOffset, so that positions made with it can still be
 * turned back. World positions are split into chunk and local place, and the chunk alone is
 * shifted.
 */
using System.Diagnostics;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Map;

public sealed class CoordinatesOffsetService : ICoordinatesOffsetService
{
    public const int MinDistanceDifferenceForOffsetUpdate = 10;

    private const string Format = "[{0}:{1}]";

    private long _offset;
    private bool _isInitialized;

    /// <summary>In one 64-bit value: background threads read it while the main thread moves it.</summary>
    public Vector2i Offset
    {
        get
        {
            var both = Volatile.Read(ref _offset);
            return new Vector2i((int)both, (int)(both >> 32));
        }
        // The cast to uint keeps the sign bits of a negative X out of the upper half. X = -1 and Z
        // = 2 become 0x00000002FFFFFFFF, from which the getter reads -1 and 2 again.
        private set => Interlocked.Exchange(ref _offset, (uint)value.X | (long)value.Z << 32);
    }

    public Vector2i PreviousOffset { get; private set; }

    public pChunkPosition ApplyOffset(pChunkPosition chunkPosition)
    {
        // Read once, so that X and Z belong to the same offset even if it moves meanwhile.
        var offset = Offset;
        return new pChunkPosition { X = chunkPosition.X - offset.X, Z = chunkPosition.Z - offset.Z };
    }

    public Vector2i ApplyOffset(int x, int z) => new Vector2i(x, z) - Offset;

    public Vector3i ApplyOffset(Vector3i chunkletPosition) => chunkletPosition - ToVector3i(Offset);

    public Vector2i ApplyOffset(Vector2i chunkPosition) => chunkPosition - Offset;

    public Bounds2i ApplyOffset(Bounds2i bounds) => Move(bounds, Vector2i.Zero - Offset);

    public Vector3 ApplyOffset(Vector3 worldPosition) => Chunk.ToWorldPosition(
        Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(worldPosition)) - Offset,
        Chunk.ToLocalPosition(worldPosition));

    public void Initialize(pChunkPosition chunkPosition, bool setPreviousOffset)
    {
        if (_isInitialized)
        {
            Log.Warn($"Already initialized {this}\n{new StackTrace()}");
            return;
        }

        _isInitialized = true;
        Offset = new Vector2i(chunkPosition.X, chunkPosition.Z);
        // Without the flag, PreviousOffset keeps what the last Reset left there.
        if (setPreviousOffset)
            PreviousOffset = Offset;
        Loggers.Important.Info(() => "Coordinates Offset Initialized: " + Offset.ToString(Format));
    }

    /// <summary>
    /// The first position is the client's and gets its offset back before the two are compared. A
    /// rough distance of exactly 10 is not yet enough.
    /// </summary>
    public bool IsOffsetUpdateNeededForPosition(
        Vector2i currentChunkPositionWithOffset, pChunkPosition newChunkPosition) =>
        Vector2i.RoughDistance(
            RemoveOffset(currentChunkPositionWithOffset), new Vector2i(newChunkPosition.X, newChunkPosition.Z)) >
        MinDistanceDifferenceForOffsetUpdate;

    public pChunkPosition RemoveOffset(pChunkPosition chunkPosition)
    {
        var offset = Offset;
        return new pChunkPosition { X = chunkPosition.X + offset.X, Z = chunkPosition.Z + offset.Z };
    }

    public Vector2i RemoveOffset(Vector2i chunkPosition) => chunkPosition + Offset;

    public Bounds2i RemoveOffset(Bounds2i bounds) => Move(bounds, Offset);

    public Vector3i RemoveOffset(Vector3i chunkletPosition) => chunkletPosition + ToVector3i(Offset);

    public Vector3i RemoveOffsetForWorldPosition(Vector3i worldPosition) => Chunk.ToWorldPosition(
        Chunk.ToChunkPosition(worldPosition) + Offset, Chunk.ToLocalPosition(worldPosition));

    public Vector2i RemovePreviousOffset(Vector2i chunkPosition) => chunkPosition + PreviousOffset;

    public void Reset()
    {
        _isInitialized = false;
        // Has to come before the offset is zeroed, or the old value would be lost.
        PreviousOffset = Offset;
        Offset = Vector2i.Zero;
        Loggers.Important.Info(() => "Coordinates Offset Reset: " + Offset.ToString(Format) +
                                     "; PreviousOffset: " + PreviousOffset.ToString(Format));
    }

    /// <summary>
    /// Y is 0, so the row of a chunklet stays as it is.
    /// </summary>
    private static Vector3i ToVector3i(Vector2i offset) => new(offset.X, 0, offset.Z);

    private static Bounds2i Move(Bounds2i bounds, Vector2i by) => new(bounds.Min + by, bounds.Max + by);
}
