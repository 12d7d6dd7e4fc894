/*
 * Keeps the sizes, in blocks, of players, mobs, items and missiles, and finds those of mobs by
 * their type number. Code that knows what it deals with reads a field; code that has only a number
 * from a message calls Of or HasEgg, which look in the table Mobs. Static fields are set in the
 * order they are written, so the sizes must stay above Mobs: an entry made before its size was set
 * would hold zeros.
 */
namespace Voxmoor.Data.Entities;

/// <summary>The boxes of players and of everything that moves on a map.</summary>
public static class BodySizes
{
    /// <summary>
    /// With EyeOffset this puts a standing player's eyes at 1.8 - 0.2 = 1.6. As a constant it is
    /// copied into assemblies that use it, so they must be rebuilt when it changes.
    /// </summary>
    public const float PlayerHeight = 1.8f;

    /// <summary>How far below the top of the box a player's eyes are.</summary>
    public const float EyeOffset = 0.2f;

    /// <summary>
    /// Of returns this for numbers that Mobs lacks. Slimes use it too, so a change here resizes
    /// them as well.
    /// </summary>
    public static readonly BodySize Default = new(1, 1);
    /// <summary>
    /// Creepers share this size through their entry in Mobs.
    /// </summary>
    public static readonly BodySize Player = new(PlayerHeight, 0.6f);
    public static readonly BodySize DroppableItem = new(0.4f, 0.4f);
    /// <summary>
    /// The sizes of the young are written out because no single factor gives them: a piglet has
    /// half of both numbers, but a baby zombie has half the height and two thirds of the width.
    /// </summary>
    public static readonly BodySize Pig = new(1, 1.5f), Piglet = new(0.5f, 0.75f);
    public static readonly BodySize Sheep = new(1.3f, 0.9f), Lamb = new(0.65f, 0.5f);
    public static readonly BodySize Cow = new(1.3f, 0.9f), Calf = new(0.65f, 0.95f);
    public static readonly BodySize Zombie = new(1.95f, 0.6f), ZombieBaby = new(0.975f, 0.4f);
    /// <summary>
    /// Scorpions have this size as well.
    /// </summary>
    public static readonly BodySize Spider = new(0.9f, 0.9f);
    public static readonly BodySize Arrow = new(0.07f, 0.07f);
    public static readonly BodySize Chicken = new(0.7f, 0.4f), Chick = new(0.35f, 0.45f);
    public static readonly BodySize Snowball = new(0.25f, 0.25f);
    public static readonly BodySize Rabbit = new(0.7f, 0.7f), RabbitChild = new(0.35f, 0.35f);
    public static readonly BodySize Skeleton = new(1.99f, 0.6f);
    public static readonly BodySize Egg = new(0.25f, 0.25f);
    /// <summary>
    /// Has no extent at all, so code that divides by a size must not be given this one.
    /// </summary>
    public static readonly BodySize Lightning = new(0, 0);
    public static readonly BodySize Witch = new(1.95f, 0.6f);
    public static readonly BodySize Ocelot = new(0.7f, 0.6f), OcelotKitten = new(0.35f, 0.3f);
    public static readonly BodySize Wolf = new(0.85f, 0.6f), Wolfling = new(0.425f, 0.3f);
    public static readonly BodySize Silverfish = new(0.3f, 0.4f);
    public static readonly BodySize IronGolem = new(2.7f, 1.4f);
    public static readonly BodySize Enderman = new(2.9f, 0.6f);
    public static readonly BodySize Trader = new(2, 0.6f);
    public static readonly BodySize Camel = new(2.375f, 0.9f), CamelBaby = new(1.1875f, 0.45f);
    public static readonly BodySize Goat = new(1.3f, 0.9f), Goatling = new(0.65f, 0.5f);
    public static readonly BodySize Ostrich = new(1.7f, 0.9f), OstrichBaby = new(1, 0.45f);
    public static readonly BodySize Evoker = new(1.95f, 0.6f);
    public static readonly BodySize EvokerFangs = new(0.8f, 0.5f);
    public static readonly BodySize Vex = new(0.8f, 0.7f);
    public static readonly BodySize Fireball = new(0.3125f, 0.3125f);
    public static readonly BodySize Vindicator = new(1.95f, 0.6f);
    /// <summary>
    /// The height also decides where the rider is: SeatOf gives 1.6 * 0.75 - 0.35 = 0.85 for a
    /// grown horse.
    /// </summary>
    public static readonly BodySize Horse = new(1.6f, 0.99f), Foal = new(0.8f, 0.6982f);
    /// <summary>
    /// Mules take both of these sizes too.
    /// </summary>
    public static readonly BodySize Donkey = new(1.5f, 0.99f), DonkeyBaby = new(0.75f, 0.6982f);
    /// <summary>
    /// Boats, like arrows, snowballs and dropped items, have no entry in Mobs. Their sizes are
    /// reached through the fields, not by number.
    /// </summary>
    public static readonly BodySize Boat = new(0.5625f, 0.99f);
    public static readonly BodySize Fox = new(0.7f, 0.6f), FoxBaby = new(0.35f, 0.3f);
    public static readonly BodySize Bat = new(0.9f, 0.5f);
    public static readonly BodySize Phantom = new(0.5f, 0.9f);
    public static readonly BodySize Panda = new(1.25f, 1.3f), PandaBaby = new(0.625f, 0.65f);
    public static readonly BodySize EnderPearl = new(0.25f, 0.25f);
    public static readonly BodySize Bee = new(0.6f, 0.7f), BeeBaby = new(0.3f, 0.35f);
    /// <summary>
    /// This and the bee queen stand in Mobs with null for the egg: they have sizes by number but no
    /// spawn egg.
    /// </summary>
    public static readonly BodySize MagicFlower = new(0.98f, 0.98f);
    public static readonly BodySize BeeQueen = new(2, 1);

    /// <summary>How high above a mount's feet its rider's are.</summary>
    public static float SeatOf(float mountHeight) => mountHeight * 0.75f - 0.35f;

    /// <summary>Mobs by the type number in messages: the name of the spawn egg, where there is one, and the sizes.</summary>
    private static readonly Dictionary<int, (string? Egg, BodySize Grown, BodySize Baby)> Mobs = new()
    {
        [2] = Mob("pig", Pig, Piglet),
        [3] = Mob("sheep", Sheep, Lamb),
        [4] = Mob("cow", Cow, Calf),
        [5] = Mob("zombie", Zombie, ZombieBaby),
        [6] = Mob("spider", Spider),
        [8] = Mob("creeper", Player),
        [9] = Mob("chicken", Chicken, Chick),
        [11] = Mob("rabbit", Rabbit, RabbitChild),
        [12] = Mob("slime", Default),
        [14] = Mob("skeleton", Skeleton),
        [19] = Mob("witch", Witch),
        [20] = Mob("ocelot", Ocelot, OcelotKitten),
        [21] = Mob("wolf", Wolf, Wolfling),
        [22] = Mob("silverfish", Silverfish),
        [23] = Mob("iron_golem", IronGolem),
        [24] = Mob("enderman", Enderman),
        [30] = Mob("camel", Camel, CamelBaby),
        [31] = Mob("goat", Goat, Goatling),
        [32] = Mob("ostrich", Ostrich, OstrichBaby),
        [33] = Mob("scorpion", Spider),
        [36] = Mob("evoker", Evoker),
        [38] = Mob("vex", Vex),
        [41] = Mob("vindicator", Vindicator),
        [42] = Mob("horse", Horse, Foal),
        [43] = Mob("donkey", Donkey, DonkeyBaby),
        [44] = Mob("mule", Donkey, DonkeyBaby),
        [46] = Mob("fox", Fox, FoxBaby),
        [47] = Mob("bat", Bat),
        [48] = Mob("phantom", Phantom),
        [49] = Mob("panda", Panda, PandaBaby),
        [51] = Mob("bee", Bee, BeeBaby),
        [52] = Mob(null, MagicFlower),
        [53] = Mob(null, BeeQueen),
    };

    /// <summary>
    /// OfType leaves out the nulls of mobs without an egg. The sequence is lazy and goes through
    /// the table again each time it is read.
    /// </summary>
    public static IEnumerable<string> Eggs => Mobs.Values.Select(mob => mob.Egg).OfType<string>();

    /// <summary>
    /// False both for numbers that are not in the table, such as 7, and for mobs without an egg,
    /// such as 52.
    /// </summary>
    public static bool HasEgg(int entityType) => Mobs.TryGetValue(entityType, out var mob) && mob.Egg != null;

    /// <summary>
    /// Of(3, true) gives the lamb's 0.65 by 0.5. Of(6, true) gives the grown spider's size, as
    /// spiders have no young here.
    /// </summary>
    public static BodySize Of(int entityType, bool isBaby = false)
    {
        // An unknown number is no error: the caller gets one block by one, whatever isBaby says,
        // and can't tell this from a slime.
        if (!Mobs.TryGetValue(entityType, out var mob))
            return Default;
        return isBaby ? mob.Baby : mob.Grown;
    }

    /// <summary>
    /// A mob without young gets its grown size in both places, so Of needs no check for a missing
    /// one.
    /// </summary>
    private static (string?, BodySize, BodySize) Mob(string? egg, BodySize grown, BodySize? baby = null) => (egg, grown, baby ?? grown);
}
