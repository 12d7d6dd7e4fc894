using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Game.Windows.RegionsMapWindow;

/// <summary>The regions that a portal leads to.</summary>
public interface IRegionsMapViewController : IReleasable
{
    /// <summary>Positive with the chosen region.</summary>
    event Action<WindowButtonType, pMapRegion?>? Closed;

    void Show(IReadOnlyList<pMapRegion> regions);
}
