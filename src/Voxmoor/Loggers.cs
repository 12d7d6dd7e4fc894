/*
 * Creates one logger per area when the class is initialised and keeps it in a read-only field, so
 * that classes write under a common name. The text is the logger's own name and the group is its
 * feature area; the two may differ, as in Friendship and Friend. Not every group has a logger
 * here: Entity, Block, Event, OwnedRoom and AssetCatalogs have none.
 */
namespace Voxmoor;

/// <summary>Loggers that several classes share.</summary>
public static class Loggers
{
    public static readonly Log Map = Log.Get("Map", LogGroup.Map);
    public static readonly Log Network = Log.Get("Network", LogGroup.Network);
    public static readonly Log GUI = Log.Get("GUI", LogGroup.GUI);
    public static readonly Log Options = Log.Get("Options", LogGroup.Option);
    public static readonly Log UserInput = Log.Get("UserInput", LogGroup.Input);
    public static readonly Log Tools = Log.Get("Tools", LogGroup.Tool);
    public static readonly Log Ads = Log.Get("Ads", LogGroup.Ads);
    public static readonly Log Effects = Log.Get("Effects", LogGroup.Effect);
    public static readonly Log Actions = Log.Get("Actions", LogGroup.Action);
    public static readonly Log Friendship = Log.Get("Friendship", LogGroup.Friend);
    public static readonly Log Teleport = Log.Get("Teleport", LogGroup.Teleport);
    public static readonly Log Stats = Log.Get("Stats", LogGroup.Stats);
    /// <summary>
    /// Name and group differ here: the group is Conf.
    /// </summary>
    public static readonly Log GameConfiguration = Log.Get("GameConfiguration", LogGroup.Conf);
    public static readonly Log Items = Log.Get("Items", LogGroup.Items);
    public static readonly Log Player = Log.Get("Player", LogGroup.Player);
    public static readonly Log Clans = Log.Get("Clans", LogGroup.Clan);
    public static readonly Log Quest = Log.Get("Quest", LogGroup.Quest);
    /// <summary>
    /// Takes the window's pause and focus changes from MainApplication.
    /// </summary>
    public static readonly Log Important = Log.Get("Important", LogGroup.Important);
}
