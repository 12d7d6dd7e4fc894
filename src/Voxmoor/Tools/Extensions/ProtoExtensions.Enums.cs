/*
 * Translates enumerations between the protocol and the game. Some conversions cast the number and
 * rely on both sides being numbered alike; the others pair the members by hand, in a switch or in
 * the MapEntityTypes table. Values without a counterpart are handled in two ways: the hand-made
 * pairings throw, while the room filter and the session type go through Unknown, which logs the
 * value and returns a neutral member.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Tools.Extensions;

// The protocol's enumerations and the game's.
public static partial class ProtoExtensions
{
    /// <summary>
    /// Several game types share one protocol type, so the table can't be turned round: Calf and Cow
    /// both become Cow, Fireball and GhastFireball both become GhastFireball. ToPType throws for a
    /// type that has no row. With this indexer syntax a repeated key replaces the earlier row
    /// without an error.
    /// </summary>
    private static readonly Dictionary<EntityType, pMapEntityType> MapEntityTypes = new()
    {
        [EntityType.Calf] = pMapEntityType.Cow,
        [EntityType.Chick] = pMapEntityType.Chicken,
        [EntityType.Chicken] = pMapEntityType.Chicken,
        [EntityType.Cow] = pMapEntityType.Cow,
        [EntityType.Lamb] = pMapEntityType.Sheep,
        [EntityType.Pig] = pMapEntityType.Pig,
        [EntityType.Piglet] = pMapEntityType.Pig,
        [EntityType.Sheep] = pMapEntityType.Sheep,
        [EntityType.Spider] = pMapEntityType.Spider,
        [EntityType.Skeleton] = pMapEntityType.Skeleton,
        [EntityType.Silverfish] = pMapEntityType.Silverfish,
        [EntityType.Wolf] = pMapEntityType.Wolf,
        [EntityType.Wolfling] = pMapEntityType.Wolf,
        [EntityType.Zombie] = pMapEntityType.Zombie,
        [EntityType.ZombieBaby] = pMapEntityType.Zombie,
        [EntityType.Item] = pMapEntityType.ItemEntity,
        [EntityType.Rabbit] = pMapEntityType.Rabbit,
        [EntityType.RabbitChild] = pMapEntityType.Rabbit,
        [EntityType.Creeper] = pMapEntityType.Creeper,
        [EntityType.Slime] = pMapEntityType.Slime,
        [EntityType.TNT] = pMapEntityType.PrimedTnt,
        [EntityType.Arrow] = pMapEntityType.Arrow,
        [EntityType.Egg] = pMapEntityType.Egg,
        [EntityType.SplashPotion] = pMapEntityType.SplashPotion,
        [EntityType.FallingBlock] = pMapEntityType.FallingBlock,
        [EntityType.Lightning] = pMapEntityType.Lightning,
        [EntityType.Snowball] = pMapEntityType.Snowball,
        [EntityType.Witch] = pMapEntityType.Witch,
        [EntityType.Fireball] = pMapEntityType.GhastFireball,
        [EntityType.GhastFireball] = pMapEntityType.GhastFireball,
        [EntityType.Ghast] = pMapEntityType.Ghast,
        [EntityType.Blaze] = pMapEntityType.Blaze,
        [EntityType.Enderman] = pMapEntityType.Enderman,
        [EntityType.Ocelot] = pMapEntityType.Ocelot,
        [EntityType.OcelotKitten] = pMapEntityType.Ocelot,
        [EntityType.ZombiePigman] = pMapEntityType.ZombiePigman,
        [EntityType.ZombiePigmanBaby] = pMapEntityType.ZombiePigman,
        [EntityType.IronGolem] = pMapEntityType.IronGolem,
        [EntityType.MagmaCube] = pMapEntityType.MagmaCube,
        [EntityType.Camel] = pMapEntityType.Camel,
        [EntityType.CamelBaby] = pMapEntityType.Camel,
        [EntityType.Ostrich] = pMapEntityType.Ostrich,
        [EntityType.OstrichBaby] = pMapEntityType.Ostrich,
        [EntityType.Scorpion] = pMapEntityType.Scorpion,
        [EntityType.Goat] = pMapEntityType.Goat,
        [EntityType.Goatling] = pMapEntityType.Goat,
        [EntityType.Vindicator] = pMapEntityType.Vindicator,
        [EntityType.Vex] = pMapEntityType.Vex,
        [EntityType.Evoker] = pMapEntityType.Evoker,
        [EntityType.EvokerFangs] = pMapEntityType.EvokerFang,
        [EntityType.EnderPearl] = pMapEntityType.EnderPearl,
    };

    /// <summary>
    /// Pairs the modes by member and not by number, so the two enumerations may be numbered
    /// differently. A mode without a line here throws instead of passing for another.
    /// </summary>
    public static GameType ToGameType(this pGameMode gameMode) => gameMode switch
    {
        pGameMode.Creative => GameType.Creative,
        pGameMode.Survival => GameType.Survival,
        pGameMode.HideAndSeek => GameType.HideAndSeek,
        pGameMode.Spleef => GameType.Spleef,
        pGameMode.HungerGames => GameType.HungerGames,
        pGameMode.TntRun => GameType.TntRun,
        pGameMode.SkyWars => GameType.SkyWars,
        pGameMode.BossBeeQueen => GameType.BossBeeQueen,
        _ => throw new ArgumentOutOfRangeException(nameof(gameMode), gameMode, "Unknown pGameMode value"),
    };

    /// <summary>
    /// The check is made against pRoomListType, and the cast then carries the number over. Each
    /// member defined there therefore needs an OwnedRoomsFilter member with the same number. An
    /// undefined number is logged and becomes OwnedRoomsFilter.Unknown.
    /// </summary>
    public static OwnedRoomsFilter ToOwnedRoomsFilter(this pRoomListType roomListType) =>
        Enum.IsDefined(roomListType)
            ? (OwnedRoomsFilter)roomListType
            : Unknown(nameof(ToOwnedRoomsFilter), nameof(roomListType), roomListType, OwnedRoomsFilter.Unknown);

    /// <summary>
    /// The accepted types are listed one by one, so any other member of pCredentialsType gives None
    /// and a log entry. The three accepted ones keep their number, which SessionType must share.
    /// </summary>
    public static SessionType ToSessionType(this pCredentialsType type) =>
        type is pCredentialsType.Guest or pCredentialsType.Facebook or pCredentialsType.Email
            ? (SessionType)type
            : Unknown(nameof(ToSessionType), nameof(type), type, SessionType.None);

    /// <summary>
    /// A bare cast without a check, so both enumerations must give the same number to the same
    /// inventory.
    /// </summary>
    public static pInventoryType ToPInventoryType(this InventoryType type) => (pInventoryType)type;

    public static TileEntityType ToTileEntityType(this pBlockEntityType blockEntityType) => blockEntityType switch
    {
        pBlockEntityType.Cauldron => TileEntityType.Cauldron,
        pBlockEntityType.Sign => TileEntityType.Sign,
        pBlockEntityType.Dispenser => TileEntityType.Dispenser,
        pBlockEntityType.Dropper => TileEntityType.Dropper,
        pBlockEntityType.Chest => TileEntityType.Chest,
        pBlockEntityType.Furnace => TileEntityType.Furnace,
        pBlockEntityType.BrewingStand => TileEntityType.Brewing,
        pBlockEntityType.Hopper => TileEntityType.Hopper,
        _ => throw new ArgumentOutOfRangeException(nameof(blockEntityType), blockEntityType, null),
    };

    public static pMapEntityType ToPType(this EntityType type) => MapEntityTypes.TryGetValue(type, out var mapEntityType)
        ? mapEntityType
        : throw new ArgumentOutOfRangeException(type.ToString());

    /// <summary>
    /// T is inferred from the answer, so a call fits as one arm of the conditional expressions
    /// above.
    /// </summary>
    private static T Unknown<T>(string operation, string parameter, object value, T answer)
    {
        // The exception is built but not thrown: it carries the parameter's name and value into
        // the log, and the caller goes on with the answer.
        Log.Error(operation, new ArgumentOutOfRangeException(parameter, value, null));
        return answer;
    }
}
