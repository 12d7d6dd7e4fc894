namespace Voxmoor.LocalServer.Accounts;

/// <summary>A region of a room's map in which a player has been, by the chunk in its middle.</summary>
internal readonly record struct Discovery(long Room, int X, int Z);
