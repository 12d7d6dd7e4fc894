namespace Voxmoor.View.Entity;

/// <summary>The view of a projectile that bursts where it hits.</summary>
public interface IThrowableEntityView : IProjectileEntityView;
