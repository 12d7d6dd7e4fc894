namespace Voxmoor.LocalServer.World;

/// <summary>Where players arrive: the free cell at their feet, and the direction of the best view in degrees.</summary>
public readonly record struct Site(int X, int Y, int Z, float Yaw);
