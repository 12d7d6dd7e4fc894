using Voxmoor.Data.Bodies;

namespace Voxmoor.Content.Mobs;

/// <summary>The skins of all creatures, with the number of their looks.</summary>
public static class MobSkins
{
    private const string Folder = "Images/MapEntitySkins";

    /// <summary>Name of the picture, its body, how many there are and who paints them.</summary>
    private static readonly (string Name, string Body, int Count, Func<BodyPlan, int, Hide> Paint)[] Many =
    [
        ("Cow", "Cow", 4, FarmSkins.Cow), ("Calf", "Calf", 3, FarmSkins.Cow), ("Pig", "Pig", 3, FarmSkins.Pig), ("Piglet", "Piglet", 3, FarmSkins.Pig),
        ("Sheep", "Sheep", 2, FarmSkins.Sheep), ("Lamb", "Lamb", 2, FarmSkins.Sheep), ("Goat", "Goat", 3, FarmSkins.Goat),
        ("Goatling", "Goatling", 3, FarmSkins.Goat),
        ("Chicken", "Chicken", 3, FarmSkins.Chicken), ("Chick", "Chick", 3, FarmSkins.Chicken), ("Ostrich", "Ostrich", 3, FarmSkins.Ostrich),
        ("OstrichBaby", "OstrichBaby", 3, FarmSkins.Ostrich), ("Rabbit", "Rabbit", 7, FarmSkins.Rabbit), ("RabbitBaby", "RabbitBaby", 7, FarmSkins.Rabbit),
        ("Horse", "Horse", 7, RidingSkins.Horse), ("Foal", "Foal", 7, RidingSkins.Horse), ("Camel", "Camel", 3, RidingSkins.Camel),
        ("CamelBaby", "CamelBaby", 3, RidingSkins.Camel),
        ("Wolf", "Wolf", 3, (plan, i) => WildSkins.Wolf(plan, Math.Min(i, 1))), ("Wolfling", "Wolfling", 3, (plan, i) => WildSkins.Wolf(plan, Math.Min(i, 1))),
        ("Cat", "Ocelot", 7, WildSkins.Cat), ("Kitten", "OcelotKitten", 7, WildSkins.Cat), ("Fox", "Fox", 2, WildSkins.Fox),
        ("FoxBaby", "FoxBaby", 2, WildSkins.Fox),
        ("Panda", "Panda", 7, WildSkins.Panda), ("PandaBaby", "PandaBaby", 7, WildSkins.Panda), ("Spider", "Spider", 3, MonsterSkins.Spider),
        ("Scorpion", "Scorpion", 4, MonsterSkins.Scorpion),
        ("Silverfish", "Silverfish", 6, MonsterSkins.Silverfish), ("Creeper", "Creeper", 3, MonsterSkins.Creeper), ("Slime", "Slime", 3, MonsterSkins.Slime),
        ("Phantom", "Phantom", 2, MonsterSkins.Phantom), ("Zombie", "Zombie", 12, PeopleSkins.Zombie), ("ZombieBaby", "ZombieBaby", 6, PeopleSkins.Zombie),
        ("Skeleton", "Skeleton", 7, PeopleSkins.Skeleton), ("Vex", "Vex", 2, PeopleSkins.Vex), ("Trader", "Trader", 6, PeopleSkins.Trader),
        ("SmallBoat", "Boat", 6, MonsterSkins.Boat),
    ];

    private static readonly (string Name, string Body, Func<BodyPlan, Hide> Paint)[] Single =
    [
        ("Bat", "Bat", WildSkins.Bat), ("Bee", "Bee", WildSkins.Bee), ("BeeBaby", "BeeBaby", WildSkins.Bee), ("BeeQueen", "BeeQueen", WildSkins.BeeQueen),
        ("MagicFlower", "MagicFlower", WildSkins.MagicFlower), ("Enderman", "Enderman", PeopleSkins.Enderman), ("Evoker", "Evoker", PeopleSkins.Evoker),
        ("IronGolem", "IronGolem", PeopleSkins.IronGolem), ("Vindicator", "Vindicator", PeopleSkins.Vindicator), ("Witch", "Witch", PeopleSkins.Witch),
        ("Donkey", "Donkey", RidingSkins.Donkey),
        ("DonkeyBaby", "DonkeyBaby", RidingSkins.Donkey),
        ("Mule", "Mule", RidingSkins.Mule),
        ("MuleBaby", "MuleBaby", RidingSkins.Mule),
        ("UnknownMob", "UnknownMob", MonsterSkins.Unknown), ("Fangs", "EvokerFangs", MonsterSkins.Fangs), ("Harness", "Horse", RidingSkins.Harness),
        ("PigSaddle", "Pig", RidingSkins.PigSaddle),
        ("DonkeyChest", "Donkey", plan => RidingSkins.Chest(plan, "DonkeyChest")),
        ("CamelChest", "Camel", plan => RidingSkins.Chest(plan, "CamelChest")),
    ];

    public static IEnumerable<ContentFile> Files()
    {
        foreach (var (name, body, count, paint) in Many)
        {
            for (int i = 0; i < count; i++)
            {
                int index = i;
                yield return File($"{Folder}/{name}/{name}_{i}", () => paint(BodyPlans.Get(body), index));
            }
        }

        foreach (var (name, body, paint) in Single)
            yield return File($"{Folder}/Single/{name}", () => paint(BodyPlans.Get(body)));
        foreach (string name in new[] { "Horse", "Foal" })
        {
            for (int i = 0; i < 5; i++)
            {
                int index = i;
                yield return File($"{Folder}/{name}/{name}Spot/{name}Spot_{i}", () => RidingSkins.Spots(BodyPlans.Get(name), index));
            }
        }

        foreach (string season in new[] { "Christmas", "SaintPatricksDay", "ValentinesDay" })
            yield return File($"Images/Seasonal/{season}/Trader/{season}Trader", () => PeopleSkins.Festive(season));
    }

    private static ContentFile File(string path, Func<Hide> paint) => new($"{path}.png", () => paint().Picture.ToPng());
}
