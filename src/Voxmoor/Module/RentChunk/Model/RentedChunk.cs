/*
 * Wraps a rent as the server sent it and counts its time down locally from receivedTime, which
 * must be UTC, so that it expires without another message.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Module.RentChunk.Model;

/// <summary>A chunk that the player rents. Its position is the server's.</summary>
public class RentedChunk(pRentedChunk chunk, DateTime receivedTime)
{
    /// <summary>
    /// Divided by 1000 to get seconds: 90000 becomes a minute and a half.
    /// </summary>
    private readonly TimeSpan _timeLeft = TimeSpan.FromSeconds(chunk.RentTimeLeft / 1000);

    public long DailyRentPrice => chunk.DailyRentPrice;
    public Vector2i Position { get; } = new(chunk.Position.X, chunk.Position.Z);
    public TimeSpan TimeLeft => _timeLeft - (DateTime.UtcNow - receivedTime);
    public bool IsExpired => TimeLeft <= TimeSpan.Zero;
    public string Title => string.IsNullOrEmpty(chunk.Title) ? $"{Position.X}:{Position.Z}" : chunk.Title;
}
