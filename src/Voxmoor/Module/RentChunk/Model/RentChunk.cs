/*
 * Keeps the player's rents as the server last listed them, and marks the chunks of the map by who
 * may use them. UpdateRentedChunks replaces the list, while both Update overloads write RentStatus
 * into the chunks through UpdateStatus; neither path changes the other's data. Views learn of
 * changes through signals, published after the state is written, so a handler reads the new
 * values.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.RentChunk.Model;
using Zorv.Model;

namespace Voxmoor.Module.RentChunk.Model;

public class RentChunk(IPlayer player, IToolsService toolsService) : BaseModel, IRentChunk
{
    /// <summary>
    /// Worked out anew on each read, since a rent ends by the clock and not by a change to the
    /// list.
    /// </summary>
    public List<Vector2i> ExpiredChunks => [.. RentedChunks.Where(chunk => chunk.IsExpired).Select(chunk => chunk.Position)];
    public HashSet<Vector2i> IgnoredChunkRentSuggestions { get; } = [];
    public int MaxChunksPerRentAction => toolsService.SetupProtocolSettings.MaxChunksPerRentAction;
    public List<RentedChunk> RentedChunks { get; } = [];

    public RentedChunk? GetRentedChunk(Vector2i chunkPosition) => RentedChunks.Find(chunk => chunk.Position == chunkPosition);

    public bool IsChunkMineAndNotExpired(Vector2i position) =>
        RentedChunks.Exists(chunk => chunk.Position == position && !chunk.IsExpired);

    public void Reset()
    {
        RentedChunks.Clear();
        IgnoredChunkRentSuggestions.Clear();
    }

    public void Update()
    {
        foreach (var position in player.Map.GetChunksPositions())
            UpdateStatus(player.Map.GetChunk(position));
        Publish(new RentChunkUpdatedSignal());
    }

    public void Update(IChunk chunk)
    {
        UpdateStatus(chunk);
        if (player.Map.IsMapRentable)
            Publish(new RentChunkUpdatedSignal(chunk));
    }

    public void UpdateRentedChunks(IReadOnlyList<pRentedChunk> chunks)
    {
        // Cleared first, so a chunk that is absent from the new list no longer counts as rented.
        RentedChunks.Clear();
        foreach (var chunk in chunks)
        {
            Log.Info(() => $"title: {chunk.Title}; {chunk.Position}; time left: {chunk.RentTimeLeft}");
            RentedChunks.Add(new RentedChunk(chunk, DateTime.UtcNow));
        }

        Publish(new RentedChunksUpdatedSignal(ExpiredChunks.Count));
    }

    /// <summary>
    /// Null, disposed and stub chunks are left as they are. For the rest the first match wins: the
    /// player's own rent comes before the rentable check, then a rentable chunk with RentLeftTime 5
    /// is RentedByOtherPlayer and one with 0 is AvailableForRent.
    /// </summary>
    private void UpdateStatus(IChunk? chunk)
    {
        if (chunk is not { IsDisposed: false, IsStub: false })
            return;
        chunk.RentStatus = chunk.IsRentedBy(player.Id) ? ChunkRentStatus.RentedByCurrentPlayer
            : chunk.IsRentable ? chunk.RentLeftTime > 0 ? ChunkRentStatus.RentedByOtherPlayer : ChunkRentStatus.AvailableForRent
            : chunk.IsSpawnChunk ? ChunkRentStatus.SpawnZone
            : ChunkRentStatus.NonRentable;
    }
}
