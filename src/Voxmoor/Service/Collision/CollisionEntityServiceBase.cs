namespace Voxmoor.Service.Collision;

/// <summary>The common base of the box queries for each kind of view.</summary>
public abstract class CollisionEntityServiceBase : ICollisionEntityServiceBase;
