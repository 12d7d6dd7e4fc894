/*
 * Extends the common view manager contract with one entry point for map entity events.
 */
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

public interface IMapEntityViewManagerBase<T> : IEntityViewManagerBase<T> where T : class, IMapEntityView
{
    void ProcessMapEntityUpdatedEvent(MapEntityUpdatedEvent e);
}
