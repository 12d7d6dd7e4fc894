namespace Voxmoor.Service.Collision;

/// <summary>A service that finds entities by their boxes, whatever kind of view it searches.</summary>
public interface ICollisionEntityServiceBase;
