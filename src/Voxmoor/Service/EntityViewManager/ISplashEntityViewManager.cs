/*
 * Binds the map entity manager contract to splash views, adding nothing.
 */
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

public interface ISplashEntityViewManager : IMapEntityViewManagerBase<ISplashEntityView>;
