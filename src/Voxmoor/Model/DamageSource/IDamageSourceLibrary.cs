using Testables.Interface;
using Voxmoor.Protocol;

namespace Voxmoor.Model.DamageSource;

public interface IDamageSourceLibrary : IReleasable
{
    /// <param name="killerName">Of the killer, or of the dead one in lines about others. May be empty.</param>
    string GetDeathMessage(string killerName, pDamageType damageType, DeathTarget deathTarget);
}
