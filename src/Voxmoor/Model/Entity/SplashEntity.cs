/*
 * Behaves as a DroppableItem for which gravity is switched on.
 */
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

/// <summary>A thrown potion.</summary>
public class SplashEntity : DroppableItem, ISplashEntity
{
    public SplashEntity(IMap map) : base(map) => IsGravity = true;
}
