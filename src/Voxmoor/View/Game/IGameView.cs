using Testables.Interface;
using Voxmoor.Controller.Game;

namespace Voxmoor.View.Game;

/// <summary>Lies over the world while the player is on a map, and holds the whole HUD.</summary>
public interface IGameView : IView, IReleasable
{
    void SetController(IGameProcessController controller);

    /// <summary>In interface units.</summary>
    int Height { get; }

    /// <summary>Hangs a part on the whole HUD and calls it in every frame from now on.</summary>
    void Add(IGameWidget widget);

    void Remove(IGameWidget widget);
}
