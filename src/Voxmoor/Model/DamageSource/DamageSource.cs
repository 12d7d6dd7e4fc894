/*
 * Looks up both sentences at each read: FALL gives the keys FALL and DEATH_FALL.
 */
namespace Voxmoor.Model.DamageSource;

public class DamageSource(string damageType) : IDamageSource
{
    private const string Sheet = "DamageType";

    public string DeathMessage => LanguageWrapper.Get(damageType, Sheet);

    public string PlayerDeadMessage => LanguageWrapper.Get($"DEATH_{damageType}", Sheet);
}
