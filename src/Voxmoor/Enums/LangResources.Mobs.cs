/*
 * Supplies the display names of creatures from the sheet "Mobs". The keys there are upper case
 * with underscores, so each property passes its key explicitly instead of letting
 * LangResources.Text take the property's name. The result is the finished text in the current
 * language, unlike the constants in Items, which are bare keys. A property can be renamed here
 * without touching the table, as long as its second argument stays the same.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Names of everything alive.</summary>
    public static class Mobs
    {
        private const string SheetTitle = "Mobs";

        /// <summary>
        /// Without the second argument the key would become the property's name, "Bat", instead of
        /// "BAT". The code would still compile, so nothing but the lookup would show the
        /// difference.
        /// </summary>
        public static string Bat => Text(SheetTitle, "BAT");
        public static string Bee => Text(SheetTitle, "BEE");
        public static string BeeQueen => Text(SheetTitle, "BEE_QUEEN");
        /// <summary>
        /// One of the young whose key is the adult's plus "_BABY", like those of camel, donkey,
        /// fox, mule, ostrich and panda.
        /// </summary>
        public static string BeeBaby => Text(SheetTitle, "BEE_BABY");
        public static string Blaze => Text(SheetTitle, "BLAZE");
        /// <summary>
        /// Some young have a word of their own as key, like Chick, Foal, Goatling, Lamb, Piglet and
        /// Wolfling. Code that builds keys by adding "_BABY" to an adult's would get "COW_BABY"
        /// here, which matches no key in this class.
        /// </summary>
        public static string Calf => Text(SheetTitle, "CALF");
        public static string Camel => Text(SheetTitle, "CAMEL");
        public static string CamelBaby => Text(SheetTitle, "CAMEL_BABY");
        public static string Cat => Text(SheetTitle, "CAT");
        public static string Chick => Text(SheetTitle, "CHICK");
        public static string Chicken => Text(SheetTitle, "CHICKEN");
        public static string Cow => Text(SheetTitle, "COW");
        public static string Creeper => Text(SheetTitle, "CREEPER");
        public static string Donkey => Text(SheetTitle, "DONKEY");
        public static string DonkeyBaby => Text(SheetTitle, "DONKEY_BABY");
        public static string Enderman => Text(SheetTitle, "ENDERMAN");
        public static string Evoker => Text(SheetTitle, "EVOKER");
        public static string Foal => Text(SheetTitle, "FOAL");
        public static string Fox => Text(SheetTitle, "FOX");
        public static string FoxBaby => Text(SheetTitle, "FOX_BABY");
        public static string Ghast => Text(SheetTitle, "GHAST");
        public static string Goat => Text(SheetTitle, "GOAT");
        public static string Goatling => Text(SheetTitle, "GOATLING");
        public static string Horse => Text(SheetTitle, "HORSE");
        public static string IronGolem => Text(SheetTitle, "IRON_GOLEM");
        public static string Lamb => Text(SheetTitle, "LAMB");
        public static string MagmaCube => Text(SheetTitle, "MAGMA_CUBE");
        public static string Mule => Text(SheetTitle, "MULE");
        public static string MuleBaby => Text(SheetTitle, "MULE_BABY");
        public static string Ocelot => Text(SheetTitle, "OCELOT");
        public static string Ostrich => Text(SheetTitle, "OSTRICH");
        public static string OstrichBaby => Text(SheetTitle, "OSTRICH_BABY");
        public static string Panda => Text(SheetTitle, "PANDA");
        public static string PandaBaby => Text(SheetTitle, "PANDA_BABY");
        public static string Phantom => Text(SheetTitle, "PHANTOM");
        public static string Pig => Text(SheetTitle, "PIG");
        public static string Piglet => Text(SheetTitle, "PIGLET");
        public static string Rabbit => Text(SheetTitle, "RABBIT");
        public static string Scorpion => Text(SheetTitle, "SCORPION");
        public static string Sheep => Text(SheetTitle, "SHEEP");
        public static string Silverfish => Text(SheetTitle, "SILVERFISH");
        public static string Skeleton => Text(SheetTitle, "SKELETON");
        public static string Slime => Text(SheetTitle, "SLIME");
        public static string Spider => Text(SheetTitle, "SPIDER");
        /// <summary>
        /// A text to show, whereas Items.Unknown and Potions.Unknown are constants that still need
        /// a lookup.
        /// </summary>
        public static string Unknown => Text(SheetTitle, "UNKNOWN");
        public static string Vex => Text(SheetTitle, "VEX");
        public static string Vindicator => Text(SheetTitle, "VINDICATOR");
        public static string Witch => Text(SheetTitle, "WITCH");
        public static string Wolf => Text(SheetTitle, "WOLF");
        public static string Wolfling => Text(SheetTitle, "WOLFLING");
        public static string Zombie => Text(SheetTitle, "ZOMBIE");
        public static string ZombiePigman => Text(SheetTitle, "ZOMBIE_PIGMAN");
        /// <summary>
        /// Stands outside the alphabetical run above; the order of the properties has no effect on
        /// any lookup.
        /// </summary>
        public static string MagicFlower => Text(SheetTitle, "MAGIC_FLOWER");
    }
}
