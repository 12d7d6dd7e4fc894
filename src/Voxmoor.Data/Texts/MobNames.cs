/*
 * Turns a block of "KEY: Name" lines into the sheet "Mobs" through TextSheet.Parse, once, when the
 * class is initialised. The sheet stays as it is from then on, and a name is found by its exact
 * key.
 */
namespace Voxmoor.Data.Texts;

/// <summary>English names of everything alive.</summary>
public static class MobNames
{
    /// <summary>
    /// Keys are compared with their case, so PIG and pig are two entries, and a name wanted under
    /// both spellings needs two lines. BEE_QUEEN stands here in capitals only: asking for bee_queen
    /// makes the sheet's indexer throw. A key given twice makes ToDictionary throw while the class
    /// initialises, and so the whole sheet is lost, not just that name.
    /// </summary>
    public static readonly TextSheet Sheet = TextSheet.Parse("Mobs", """
        PIG: Pig
        PIGLET: Piglet
        CHICKEN: Chicken
        CHICK: Chick
        SHEEP: Sheep
        LAMB: Lamb
        COW: Cow
        CALF: Calf
        ZOMBIE: Zombie
        SPIDER: Spider
        SCORPION: Scorpion
        CREEPER: Creeper
        SLIME: Slime
        RABBIT: Rabbit
        SKELETON: Skeleton
        SILVERFISH: Silverfish
        WITCH: Witch
        CAT: Cat
        OCELOT: Ocelot
        ENDERMAN: Enderman
        WOLF: Wolf
        WOLFLING: Wolfling
        IRON_GOLEM: Iron Golem
        CAMEL: Camel
        CAMEL_BABY: Baby Camel
        GOAT: Goat
        GOATLING: Goatling
        OSTRICH: Ostrich
        OSTRICH_BABY: Baby Ostrich
        VINDICATOR: Vindicator
        VEX: Vex
        EVOKER: Evoker
        UNKNOWN: Unknown
        HORSE: Horse
        FOAL: Foal
        DONKEY: Donkey
        DONKEY_BABY: Baby Donkey
        MULE: Mule
        MULE_BABY: Baby Mule
        FOX: Fox
        FOX_BABY: Fox Cub
        BAT: Bat
        PANDA: Panda
        PANDA_BABY: Panda Cub
        PHANTOM: Phantom
        BEE: Bee
        BEE_BABY: Baby Bee
        BEE_QUEEN: Bee Queen
        MAGIC_FLOWER: Magic Flower
        BLAZE: Blaze
        GHAST: Ghast
        MAGMA_CUBE: Magma Cube
        ZOMBIE_PIGMAN: Zombie Pigman
        pig: Pig
        sheep: Sheep
        cow: Cow
        zombie: Zombie
        spider: Spider
        creeper: Creeper
        chicken: Chicken
        rabbit: Rabbit
        slime: Slime
        skeleton: Skeleton
        witch: Witch
        ocelot: Ocelot
        wolf: Wolf
        silverfish: Silverfish
        iron_golem: Iron Golem
        enderman: Enderman
        camel: Camel
        goat: Goat
        ostrich: Ostrich
        scorpion: Scorpion
        evoker: Evoker
        vex: Vex
        vindicator: Vindicator
        horse: Horse
        donkey: Donkey
        mule: Mule
        fox: Fox
        bat: Bat
        phantom: Phantom
        panda: Panda
        bee: Bee
        """);
}
