/*
 * Turns a player's statistics into a fixed series of rows, each a key with its value. Initialize
 * builds them at once, and null statistics give an empty list.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.View.Clans;

public class UserStatsListViewModel : IUserStatsListViewModel
{
    public IList<Couple<string, object>> Items { get; private set; } = [];

    public bool IsValid(object? value) => true;

    /// <summary>
    /// Nothing to discard: the rows change only with another Initialize.
    /// </summary>
    public void Reset()
    {
    }

    public void Initialize(pUserStats? userStats) => Items = userStats is not { } stats ? [] :
    [
        new("PveFrags", stats.PveFrags), new("PveHardFrags", stats.PveHardFrags), new("PvpFrags", stats.PvpFrags),
        new("PveDeaths", stats.PveDeaths), new("PvpDeaths", stats.PvpDeaths), new("BlocksPut", stats.BlocksPut),
        new("BlocksMined", stats.BlocksMined), new("DiamondsMined", stats.DiamondsMined), new("MobsTamed", stats.MobsTamed),
        new("WeaponsCrafted", stats.WeaponsCrafted), new("ShootersCrafted", stats.ShootersCrafted),
        new("ArmorsCrafted", stats.ArmorsCrafted), new("PotionsBrewed", stats.PotionsBrewed), new("Enchants", stats.Enchants),
        new("Skins", stats.Skins), new("TimePlayed", ToText(TimeSpan.FromSeconds(stats.SecondsPlayed))),
        new("Friends", stats.Friends),
    ];

    /// <summary>
    /// Takes the parts of the time, not totals, and drops the seconds: 93784 seconds are 1 day, 2
    /// hours and 3 minutes, with 4 seconds left out.
    /// </summary>
    private static string ToText(TimeSpan time) => string.Join(
        ' ', string.Format(LangResources.Clans.Day, time.Days),
        string.Format(LangResources.Clans.Hours, time.Hours),
        string.Format(LangResources.Clans.Minutes, time.Minutes));
}
