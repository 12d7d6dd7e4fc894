/*
 * Passes a request for the map regions to the server and hands the answer on: ActivatePortal sends
 * it and returns at once, and the regions come later through MapRegionsReceived and are raised
 * again as MapRegionsEvent.
 */
using Testables.Interface;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Service.Survival;

public class PortalActivationService : IPortalActivationService
{
    private readonly IProcessActionService _processActionService;
    private readonly IProcessEventService _processEventService;

    public PortalActivationService(IProcessActionService processActionService, IProcessEventService processEventService)
    {
        _processActionService = processActionService;
        _processEventService = processEventService;
        _processEventService.MapRegionsReceived += OnMapRegionsReceivedEvent;
    }

    public event Action<IReadOnlyList<pMapRegion>>? MapRegionsEvent;

    public void ActivatePortal() => _processActionService.GetMapRegionsAction();

    public void OnMapRegionsReceivedEvent(IReadOnlyList<pMapRegion> regions) => MapRegionsEvent?.Invoke(regions);

    /// <summary>
    /// Drops the listeners too, so nobody is called or kept alive through this service afterwards.
    /// </summary>
    public IList<IReleasable> Release()
    {
        _processEventService.MapRegionsReceived -= OnMapRegionsReceivedEvent;
        MapRegionsEvent = null;
        return [];
    }
}
