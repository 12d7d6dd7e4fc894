using Voxmoor.Data.Bodies;

namespace Voxmoor.Content.Mobs;

/// <summary>The skins of all creatures, with the number of their looks.</summary>
public static class MobSkins
{
    private const string Folder = "Images/MapEntitySkins";

    public static IEnumerable<ContentFile> Files()
    {
        foreach (var skin in new[] { FarmSkins.All, RidingSkins.All, WildSkins.All, MonsterSkins.All, PeopleSkins.All }.SelectMany(skins => skins))
        {
            var body = BodyPlans.Get(skin.Body ?? skin.Name);
            if (skin.Count == 0)
                yield return File($"{Folder}/Single/{skin.Name}", () => skin.Paint(body, 0));
            for (int i = 0; i < skin.Count; i++)
            {
                int index = i;
                yield return File($"{Folder}/{skin.Name}/{skin.Name}_{i}", () => skin.Paint(body, index));
            }
        }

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

/// <param name="Name">That of its pictures.</param>
/// <param name="Count">How many looks there are; 0 for a kind that has only one.</param>
/// <param name="Body">The name of its body, if that is another.</param>
internal sealed record MobSkin(string Name, int Count, Func<BodyPlan, int, Hide> Paint, string? Body = null)
{
    public MobSkin(string name, Func<BodyPlan, Hide> paint, string? body = null) : this(name, 0, (plan, _) => paint(plan), body)
    {
    }
}
