/*
 * Maps each damage type to a source of two sentences and fills a name into the one that fits.
 * GetDeathMessage first settles which type counts, then takes its source through the indexer, then
 * chooses the sentence by whose death it is. Release empties the map.
 */
using System.Globalization;
using Testables.Interface;
using Voxmoor.Protocol;

namespace Voxmoor.Model.DamageSource;

/// <summary>What is said when somebody dies.</summary>
public class DamageSourceLibrary : IDamageSourceLibrary
{
    public static readonly IDamageSource UnknownDamageSource = new DamageSource("UNKNOWN_DAMAGE");

    private readonly Dictionary<pDamageType, IDamageSource> _sources = new()
    {
        [pDamageType.Cactus] = new DamageSource("CACTUS"),
        [pDamageType.Drown] = new DamageSource("DROWN"),
        [pDamageType.Fall] = new DamageSource("FALL"),
        [pDamageType.Fire] = new DamageSource("FIRE"),
        [pDamageType.Hit] = new DamageSource("HIT"),
        [pDamageType.Walled] = new DamageSource("IN_WALL"),
        [pDamageType.Lava] = new DamageSource("LAVA"),
        [pDamageType.Poisoned] = new DamageSource("POISONED"),
        [pDamageType.Potion] = new DamageSource("POTION"),
        [pDamageType.Shot] = new DamageSource("SHOT"),
        [pDamageType.Starve] = new DamageSource("STARVE"),
        [pDamageType.Suicide] = new DamageSource("SUICIDE"),
        [pDamageType.Explosion] = new DamageSource("EXPLOSION"),
        [pDamageType.LightningDamage] = new DamageSource("LIGHTNING_DAMAGE"),
        [pDamageType.Reflected] = new DamageSource("REFLECTED"),
        [pDamageType.Anvil] = new DamageSource("ANVIL"),
        [pDamageType.Zone] = new DamageSource("ZONE"),
    };

    /// <summary>
    /// A type without an entry gets the shared unknown source, so callers never receive null.
    /// </summary>
    public IDamageSource this[pDamageType damageType] => _sources.GetValueOrDefault(damageType, UnknownDamageSource);

    public string GetDeathMessage(string killerName, pDamageType damageType, DeathTarget deathTarget)
    {
        // What somebody caused counts as a kill. Lines about others come with the name of the dead.
        if (deathTarget == DeathTarget.Player && killerName.Length > 0 &&
            damageType is pDamageType.Fire or pDamageType.Poisoned or pDamageType.Potion or pDamageType.Reflected)
        {
            // For the local player, Fire with the name Ann is told with DEATH_HIT. With an empty
            // name it stays DEATH_FIRE, as there is nobody to name.
            damageType = pDamageType.Hit;
        }

        // Must follow the change of type above, or the sentence would still be that of the first
        // type.
        var source = this[damageType];
        return string.Format(
            CultureInfo.InvariantCulture,
            deathTarget == DeathTarget.Player ? source.PlayerDeadMessage : source.DeathMessage, killerName);
    }

    public IList<IReleasable> Release()
    {
        // From here on each lookup falls back to the unknown source.
        _sources.Clear();
        return [];
    }
}
