using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

/// <summary>A lit block of TNT.</summary>
public class TNTItem(IMap map) : MapEntity(map), ITNTItem;
