/*
 * Supplies the keys and localised texts for the drop-downs of the room form. Each key is an enum
 * member's name, since the form shows a value by its name and parses the picked key back. Every
 * call builds the dictionary anew, so calling again after a change of language looks the texts up
 * again.
 */
using Voxmoor.Enums.OwnedRooms;

namespace Voxmoor.View.OwnedRooms.Partial;

/// <summary>The names of all values that a room's settings can have, in the order in which they are offered.</summary>
internal static class RoomSettingNames
{
    public static IReadOnlyDictionary<string, string> Privileges() => new OrderedDictionary<string, string>
    {
        [nameof(MapPrivilege.Private)] = LangResources.OwnedRooms.PrivateAccess,
        [nameof(MapPrivilege.Friends)] = LangResources.OwnedRooms.FriendsAccess,
        [nameof(MapPrivilege.All)] = LangResources.OwnedRooms.All,
    };

    public static IReadOnlyDictionary<string, string> Difficulties() => SameKeys<DifficultyType>();

    public static IReadOnlyDictionary<string, string> PartsOfDay() => SameKeys<FixedPartOfDay>();

    /// <summary>
    /// The resource keys differ from the member names here, so SameKeys wouldn't ask for the right
    /// ones.
    /// </summary>
    public static IReadOnlyDictionary<string, string> Fights() => new OrderedDictionary<string, string>
    {
        [nameof(PvpMode.PvpEnabled)] = Text("PVP_ENABLED"),
        [nameof(PvpMode.FriendlyFire)] = Text("FRIENDLY_FIRE"),
        [nameof(PvpMode.PvpDisabled)] = Text("PVP_DISABLED"),
    };

    public static IReadOnlyDictionary<string, string> Mobs() => new OrderedDictionary<string, string>
    {
        [nameof(MobsMode.AllEnabled)] = Text("MOBS_ENABLED"),
        [nameof(MobsMode.PassiveOnly)] = Text("PASSIVE_ONLY"),
        [nameof(MobsMode.AllDisabled)] = Text("MOBS_DISABLED"),
    };

    /// <summary>
    /// Takes the texts from resources named exactly like the enum members, in the order of the
    /// members' values, so a renamed or added member needs a matching resource.
    /// </summary>
    private static OrderedDictionary<string, string> SameKeys<T>() where T : struct, Enum
    {
        var names = new OrderedDictionary<string, string>();
        foreach (var key in Enum.GetNames<T>())
            names[key] = Text(key);
        return names;
    }

    private static string Text(string key) => LangResources.Get(key, "OwnedRooms");
}
