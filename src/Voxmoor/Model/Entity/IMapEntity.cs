namespace Voxmoor.Model.Entity;

/// <summary>Moves on a map and isn't the local player.</summary>
public interface IMapEntity : IEntity;
