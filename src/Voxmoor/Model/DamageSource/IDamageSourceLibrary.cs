using Testables.Interface;
using Voxmoor.Protocol;

namespace Voxmoor.Model.DamageSource;

public interface IDamageSourceLibrary : IReleasable
{
    /// <param name="killerName">May be empty.</param>
    string GetDeathMessage(string killerName, pDamageType damageType, DeathTarget deathTarget);
}
