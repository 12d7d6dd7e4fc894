using Testables.Interface;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Survival;

/// <summary>Finds out where a portal leads.</summary>
public interface IPortalActivationService : IReleasable
{
    event Action<IReadOnlyList<pMapRegion>>? MapRegionsEvent;

    void ActivatePortal();
}
