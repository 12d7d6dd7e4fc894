namespace Voxmoor.Data.Bodies;

/// <summary>The bodies of all creatures, by the names of their templates.</summary>
/// <remarks>A mount's player point is where the rider's feet would be if he stood: nine texels below the seat.</remarks>
public static partial class BodyPlans
{
    private static readonly Dictionary<string, BodyPlan> All = ToTable(
    [
        Cow("Cow"), Cow("Calf", 0.55f), Pig("Pig"), Pig("Piglet", 0.55f), Sheep("Sheep"), Sheep("Lamb", 0.55f), Goat("Goat"), Goat("Goatling", 0.55f),
        Chicken("Chicken"), Chicken("Chick", 0.55f), Ostrich("Ostrich"), Ostrich("OstrichBaby", 0.55f), Rabbit("Rabbit"), Rabbit("RabbitBaby", 0.55f),
        Equine("Horse"), Foal("Foal"), Equine("Donkey"), Foal("DonkeyBaby"), Equine("Mule"), Foal("MuleBaby"), Camel("Camel"), Camel("CamelBaby", 0.52f),
        Wolf("Wolf"), Wolf("Wolfling", 0.55f), Cat("Ocelot"), Cat("OcelotKitten", 0.55f), Fox("Fox", "foxRoot"), Fox("FoxBaby", "babyFoxRoot", 0.55f),
        Panda("Panda"), PandaBaby("PandaBaby"), Bat("Bat"), Bee("Bee"), Bee("BeeBaby", 0.6f), BeeQueen("BeeQueen"), MagicFlower("MagicFlower"),
        Spider("Spider"), Scorpion("Scorpion"), Silverfish("Silverfish"), Creeper("Creeper"), Slime("Slime"), Phantom("Phantom"), UnknownMob("UnknownMob"),
        Person("Zombie", 0.97f), Person("ZombieBaby", 0.5f), Person("Skeleton", 0.99f, 2), Enderman("Enderman"), IronGolem("IronGolem"),
        Witch("Witch"), Evoker("Evoker"), Vindicator("Vindicator"), Vex("Vex"), Trader("Trader"), Fangs("EvokerFangs"), Boat("Boat"),
    ]);

    public static IEnumerable<string> Names => All.Keys;

    public static BodyPlan Get(string name) => All[name];

    private static Dictionary<string, BodyPlan> ToTable(IEnumerable<BodyPlan> plans) => plans.ToDictionary(plan => plan.Name);

    /// <summary>The young are small and have large heads.</summary>
    private static BodyPlan Make(string name, float scale = 1) => new(name, scale) { HeadScale = scale < 0.7f ? 1.45f : 1 };
}
