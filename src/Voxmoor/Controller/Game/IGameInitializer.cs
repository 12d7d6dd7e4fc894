namespace Voxmoor.Controller.Game;

/// <summary>The rules of a mode.</summary>
public partial interface IGameInitializer
{
    /// <summary>Whether home points cost nothing.</summary>
    bool HasFreeHomePoints { get; }
}
