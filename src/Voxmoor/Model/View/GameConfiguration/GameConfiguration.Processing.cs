/*
 * Makes a freshly read configuration usable. ProcessPostDeserialize applies overrides, drops what
 * this edition doesn't offer, settles servers and ids, and then ties modes to servers and removes
 * the disabled ones. That last walk also fills _availableModes and _type, from which
 * AvailableModes, HasMode and HasType answer. UseDefaults only adds coded modes and servers, so
 * ProcessPostDeserialize has to run after it.
 */
using Voxmoor.Config;
using Voxmoor.Enums.View.GameConfiguration;
using Voxmoor.Tools.Performance;

namespace Voxmoor.Model.View.GameConfiguration;

// What is done to a document after it was read, and the modes of last resort.
public partial class GameConfiguration
{
    private const int SurvivalServerId = 1;
    private const int MainServerId = 10;

    /// <summary>
    /// Stays null until the first enabled mode is processed, which tells "not processed" from a set
    /// of modes.
    /// </summary>
    private GlobalGameType? _availableModes;
    private GameConfigurationType _type;

    public GlobalGameType AvailableModes
    {
        get
        {
            if (_availableModes is { } modes)
                return modes;
            LogNotProcessed();
            // Sets the lower 31 bits, so before processing nearly any mode looks available here,
            // while HasMode answers false.
            return (GlobalGameType)int.MaxValue;
        }
    }

    public bool HasMode(GlobalGameType mode)
    {
        if (_availableModes is { } modes)
            return (modes & mode) == mode;
        LogNotProcessed();
        return false;
    }

    /// <summary>
    /// True if at least one given type has all its bits set. The error doesn't stop the answer from
    /// being worked out.
    /// </summary>
    public bool HasType(params GameConfigurationType[] type)
    {
        if (_type == GameConfigurationType.None)
            LogNotProcessed();
        return type.Any(t => (_type & t) == t);
    }

    public void ProcessPostDeserialize()
    {
        foreach (var setting in GlobalSettings.All.Concat(BundleSettings.All))
            setting.ApplyOverride();
        // Runs before the servers are trimmed, so a server that only dropped modes used goes too.
        DropModesOfOtherEditions(Modes);
        if (!DeviceInfo.IsDebugBuild)
            DropUnusedServers();
        // Has to come before ProcessModes, which looks modes up in the server list that this may
        // still extend.
        JudgeServers();
        RepairDuplicateIds();
        FrameProfiler.Invoke(() => ProcessModes(Modes), () => "ProcessPostDeserialize ProcessGameModeSettings", null);
        Log.Info(() => $"MarketURL is set from Configuration to: {MarketURL}");
        Constants.SetMarketURLFromConfiguration(MarketURL);
        Log.Info(() => $"Configuration post processed!\r\nConfigurationType: {_type}");
    }

    /// <summary>Fills a configuration without modes, so that the game can be played in any case.</summary>
    public void UseDefaults()
    {
        // Existing modes are never mixed with the coded ones.
        if (Modes.Count > 0)
        {
            Log.Warn("Trying to use defaults on already initialized class");
            return;
        }
        GameConfigurationOrigin = GameConfigurationOrigin.CodedDefaults;
        SkipMainMenu = false;
        foreach (var id in (int[])[MainServerId, SurvivalServerId])
        {
            Servers.Add(new GameConfigurationServer
            {
                Id = id,
                Address = DeploymentSettings.GameServer,
                Port = Constants.AkkaServerPort
            });
        }

        // The order of these calls is the order of the modes, since processing numbers them by
        // place. OwnedRooms has the smallest number as room id, which stands for no room.
        AddDefault(1, GlobalGameType.Survival, 2, new Color32(50, 36, 133), new Color32(119, 35, 35));
        AddDefault(5, GlobalGameType.OwnedRooms, long.MinValue, new Color32(84, 28, 88), new Color32(33, 116, 63));
        AddDefault(0, GlobalGameType.CreativeRentable, 3, new Color32(1, 123, 182), new Color32(25, 116, 180));
        AddDefault(2, GlobalGameType.CreativeRenewable, 3, new Color32(143, 104, 1), new Color32(25, 116, 180));
    }

    private void AddDefault(int id, GlobalGameType type, long roomId, Color32 colour, Color32 tinkerdellColour) =>
        Modes.Add(new GameConfigurationMode
        {
            Id = id,
            Type = type,
            RoomId = roomId,
            ServerId = SurvivalServerId,
            Image = new GameConfigurationImage { BackgroundColor = Constants.IsTinkerdellBuild ? tinkerdellColour : colour }
        });

    /// <returns>Whether no mode is left.</returns>
    private static bool DropModesOfOtherEditions(List<GameConfigurationMode> modes)
    {
        // A container is judged by its content and not by its own type: the recursion trims the
        // nested modes first, and the container goes if none is left.
        modes.RemoveAll(static mode => mode.IsContainer ? DropModesOfOtherEditions(mode.NestedModes) : !Edition.Current.Offers(mode.Type));
        return modes.Count == 0;
    }

    private void DropUnusedServers()
    {
        var used = Servers.FindAll(server => Modes.Exists(mode => mode.ServerId == server.Id));
        // If no server matches a mode, the whole list stays instead of becoming empty.
        if (used.Count > 0)
            Servers = used;
    }

    private void JudgeServers()
    {
        if (Servers.Count == 0)
        {
            var (address, port) = (Constants.DefaultServer.First, Constants.DefaultServer.Second);
            Servers.Add(new GameConfigurationServer { Address = address, Port = port });
            // No judging is needed: the added server's versions default to the client's own build,
            // which asks for no update.
            return;
        }
        foreach (var server in Servers)
        {
            // Critical is tested first, as it outranks the other. For build 100, a critical
            // version of 90 with a recommended 120 gives Recommended, and a critical 110 gives
            // Critical. An equal version asks for nothing.
            if (server.CriticalVersion > Constants.ClientBuildNumber)
                server.UpdateUrgency = ClientUpdateUrgency.Critical;
            else if (server.RecommendedVersion > Constants.ClientBuildNumber)
                server.UpdateUrgency = ClientUpdateUrgency.Recommended;
        }
    }

    // The first mode keeps a repeated id; the others get numbers above all that are in use.
    private void RepairDuplicateIds()
    {
        // ToList fixes the groups before any id changes.
        var repeated = Modes.GroupBy(mode => mode.Id).Where(group => group.Count() > 1).ToList();
        if (repeated.Count == 0)
            return;
        Log.Warn("Duplicate GameMode ids");
        var max = Modes.Max(mode => mode.Id);
        // For the ids 1, 5, 5, 1 the maximum is 5; the second 1 becomes 6 and the second 5 becomes
        // 7, so the list ends as 1, 5, 7, 6.
        foreach (var mode in repeated.SelectMany(group => group.Skip(1)))
            mode.Id = ++max;
    }

    private void ProcessModes(List<GameConfigurationMode> modes)
    {
        foreach (var mode in modes)
        {
            // A container may lack a server, since it only holds other modes; a playable mode
            // without one is disabled.
            if (Servers.Find(server => server.Id == mode.ServerId) is { } found)
                mode.Server = found;
            else if (!mode.IsContainer)
                Disable(mode, $"Can't find server with id: {mode.ServerId}, disabling mode");
            if (!mode.IsContainer && mode.Type.FindGameType() == null)
                Disable(mode, $"Unknown game type with id: {mode.Id} has been disabled");
            if (mode is { IsContainer: true, Enabled: true })
            {
                ProcessModes(mode.NestedModes);
                // The recursion removes disabled nested modes, so a container can end up empty
                // here and no longer count as one.
                if (!mode.IsContainer)
                    Disable(mode, $"Nothing is left in the mode with id: {mode.Id}, disabling it");
            }
            if (!mode.Enabled)
                continue;
            foreach (var type in Enum.GetValues<GameConfigurationType>())
            {
                // Matches by part of the name and by case, so one mode can add several types.
                if (mode.WrittenType.Contains(type.ToString(), StringComparison.Ordinal))
                    _type |= type;
            }

            // Nested modes have added theirs in the recursion by now; an enabled container adds
            // its own type as well.
            _availableModes = (_availableModes ?? 0) | mode.Type;
        }
        // Removal waits until the loop is over, as a list can't shrink while foreach walks it.
        // Numbering comes after it, so Index has no gaps and starts at 0 in each nested list.
        modes.RemoveAll(mode => !mode.Enabled);
        for (var i = 0; i < modes.Count; i++)
            modes[i].Index = i;
    }

    private static void Disable(GameConfigurationMode mode, string reason)
    {
        mode.Enabled = false;
        Log.Error(reason);
    }

    private static void LogNotProcessed() => Log.Error("GameConfiguration wasn't post processed");
}
