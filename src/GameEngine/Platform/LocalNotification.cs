namespace GameEngine.Platform;

/// <summary>A reminder for the player.</summary>
public sealed record LocalNotification(int Id, string Title, string Text, DateTimeOffset FireTime);
