using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

/// <summary>Stands for kinds that this client doesn't know.</summary>
public class UnknownProjectileEntity(IMap map) : ProjectileEntity(map), IUnknownProjectileEntity;
