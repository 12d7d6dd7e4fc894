namespace Voxmoor.LocalServer.Play.Rounds;

internal enum Phase
{
    /// <summary>Players gather. Nothing hurts, and the arena can't be changed.</summary>
    Waiting,
    Playing,
    Over,
}
