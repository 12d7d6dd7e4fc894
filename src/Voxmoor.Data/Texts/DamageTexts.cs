/*
 * Tells each cause of death in two English sentences, one about the player who died and one
 * addressed to that player. Both stand in a single sheet, and the prefix DEATH_ before the cause's
 * key picks the second. EnglishTexts.Sheets passes the sheet on along with the names of blocks,
 * items and creatures; EnglishTexts.NameOf doesn't use it.
 */
namespace Voxmoor.Data.Texts;

/// <summary>How deaths are told; those that begin with DEATH_ speak to the one who died.</summary>
public static class DamageTexts
{
    /// <summary>
    /// Every cause needs both lines, so add or rename them in pairs. The string isn't interpolated,
    /// so {0} stays in the text as a placeholder, and its meaning depends on the line: without the
    /// prefix it is the one who died, as in "{0} was slain", but in DEATH_HIT and DEATH_SHOT it is
    /// the killer. The other DEATH_ lines have no placeholder. UNKNOWN_DAMAGE is worded without any
    /// cause.
    /// </summary>
    public static readonly TextSheet Sheet = TextSheet.Parse("DamageType", """
        CACTUS: {0} hugged a cactus
        DEATH_CACTUS: You hugged a cactus
        DROWN: {0} drowned
        DEATH_DROWN: You drowned
        FALL: {0} fell from a high place
        DEATH_FALL: You fell from a high place
        FIRE: {0} burned to death
        DEATH_FIRE: You burned to death
        HIT: {0} was slain
        DEATH_HIT: You were slain. Killer: {0}
        IN_WALL: {0} suffocated in a wall
        DEATH_IN_WALL: You suffocated in a wall
        LAVA: {0} tried to swim in lava
        DEATH_LAVA: You tried to swim in lava
        POISONED: {0} was poisoned
        DEATH_POISONED: You were poisoned
        POTION: {0} was killed by magic
        DEATH_POTION: You were killed by magic
        SHOT: {0} was shot
        DEATH_SHOT: You were shot. Killer: {0}
        STARVE: {0} starved to death
        DEATH_STARVE: You starved to death
        SUICIDE: {0} gave up
        DEATH_SUICIDE: You died
        EXPLOSION: {0} blew up
        DEATH_EXPLOSION: You were blown up
        LIGHTNING_DAMAGE: {0} was struck by lightning
        DEATH_LIGHTNING_DAMAGE: You were struck by lightning
        REFLECTED: {0} was hurt by thorns
        DEATH_REFLECTED: You were hurt by thorns
        ANVIL: {0} was squashed by an anvil
        DEATH_ANVIL: You were squashed by an anvil
        ZONE: {0} left the safe zone
        DEATH_ZONE: You left the safe zone
        UNKNOWN_DAMAGE: {0} died
        DEATH_UNKNOWN_DAMAGE: You died
        """);
}
