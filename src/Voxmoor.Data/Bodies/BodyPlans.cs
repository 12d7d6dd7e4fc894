namespace Voxmoor.Data.Bodies;

/// <summary>The bodies of all creatures, by the names of their templates.</summary>
/// <remarks>A mount's player point is where the rider's feet would be if he stood: nine texels below the seat.</remarks>
public static partial class BodyPlans
{
    private static readonly Dictionary<string, BodyPlan> All =
        new[] { OnFarms, Ridden, InTheWild, Monsters, OnTwoLegs }.SelectMany(plans => plans).ToDictionary(plan => plan.Name);

    public static IEnumerable<string> Names => All.Keys;

    public static BodyPlan Get(string name) => All[name];

    /// <summary>The young are small and have large heads.</summary>
    private static BodyPlan Make(string name, float scale = 1) => new(name, scale) { HeadScale = scale < 0.7f ? 1.45f : 1 };
}
