using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

/// <summary>The model of something that the server moves. Views own models and use them again and again.</summary>
public abstract class MapEntity(IMap map) : Entity(map), IMapEntity;
