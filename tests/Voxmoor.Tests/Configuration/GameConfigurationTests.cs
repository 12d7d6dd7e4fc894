/*
 * Runs the game configuration service against a temporary data folder and checks which source
 * wins: the game's own assets, the stored copy or the download. A test sets the download text and
 * calls Start, which builds a new service, asks for the download and steps two frames; the test
 * then reads modes, settings and announcements. The folder and the preferences outlive a service,
 * so a second Start within one test sees what the first one stored. Dispose removes both before
 * the next test.
 */
using Testables.Impl;
using Voxmoor.Config;
using Voxmoor.Enums;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Options;
using Voxmoor.Tests.Core;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Configuration;

public sealed class GameConfigurationTests : InterfaceTest
{
    /// <summary>
    /// Covers one problem per mode: id 7 is used twice, NotKnownYet is no known type, and the
    /// Spleef mode names server 3, which isn't declared. Server 2 asks for a build newer than the
    /// running one.
    /// </summary>
    private const string TwoServers = """
        <configuration>
          <mode id="7" type="CreativeRentable" roomId="5" serverId="2"/>
          <mode id="7" type="Survival" roomId="6" serverId="1"/>
          <mode id="8" type="NotKnownYet" serverId="1"/>
          <mode id="9" type="Spleef" serverId="3"/>
          <mode id="3" type="MiniGames"><mode id="4" type="TntRun" roomId="9" serverId="1"/></mode>
          <server id="1" address="one"/>
          <server id="2" address="two" port="5" criticalVersion="2000000000"/>
          <optionsSettings>
            <nextTimeRateUsPeriod value="11"><settingOverride BN="1">12</settingOverride></nextTimeRateUsPeriod>
          </optionsSettings>
          <somethingNew/>
        </configuration>
        """;

    /// <summary>
    /// Read by a field initialiser, so it holds the old path before the constructor body replaces
    /// it.
    /// </summary>
    private readonly string _dataFolder = DeviceInfo.PersistentDataPath;
    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor").FullName;
    /// <summary>
    /// Flags raised with ConfigurationObtained, in order: true for the first configuration a
    /// service obtains, false for one that replaces it.
    /// </summary>
    private readonly List<bool> _announcements = [];
    private string _download = "";

    public GameConfigurationTests() => DeviceInfo.PersistentDataPath = _folder;

    public override void Dispose()
    {
        DeviceInfo.PersistentDataPath = _dataFolder;
        Directory.Delete(_folder, true);
        // Preferences aren't part of the folder. A checksum or last mode left here would carry
        // over into the next test.
        Prefs.CachedXMLConfigChecksum.Remove();
        Prefs.LastPlayedGameConfigurationMode.Remove();
        base.Dispose();
    }

    [Fact]
    public void TheGameComesWithEveryModeOnAServerOfThisComputer()
    {
        var service = Start();
        Assert.Equal([true], _announcements);
        Assert.Equal(GameConfigurationOrigin.Assets, Origin(service));
        Assert.Equal(["Survival", "Creative", "Players' maps", "Mini-games", "Survival Pro", "The Bee Queen"],
            service.Configuration.Modes.Select(mode => mode.CurrentCaptions.Top));
        // Eight types give eight different rooms while there are only six top modes, so the lookup
        // must also reach modes inside containers.
        Assert.Equal([2, 1, 4, 6, 7, 9, 10, 11], ((GlobalGameType[])
        [
            GlobalGameType.Survival, GlobalGameType.CreativeRentable, GlobalGameType.HideAndSeek, GlobalGameType.Spleef,
            GlobalGameType.HungerGames, GlobalGameType.TntRun, GlobalGameType.SkyWars, GlobalGameType.BossBeeQueen
        ]).Select(type => service.GetModeForGlobalGameType(type)!.RoomId));
        Assert.All(service.Configuration.Modes, mode => Assert.Equal("localhost", mode.Server.Address));
        Assert.Empty(Lines.Errors);
    }

    [Fact]
    public void ADownloadIsKeptForTheNextStartUnlessSomebodyChangedIt()
    {
        _download = TwoServers;
        Assert.Equal(GameConfigurationOrigin.Downloaded, Origin(Start()));
        Assert.Equal([true], _announcements);

        // The copy at once, then the newer download.
        Assert.Equal(GameConfigurationOrigin.Downloaded, Origin(Start()));
        // The stored copy is announced first with true, then the download replaces it with false.
        Assert.Equal([true, false], _announcements);

        // Cut-off XML can't be read, so the stored copy stays in use.
        _download = "<configuration><mode";
        Assert.Equal(GameConfigurationOrigin.Cached, Origin(Start()));

        // One extra space is enough to break the match with the stored checksum. The copy is then
        // deleted, and as the download is still broken only the assets remain.
        File.AppendAllText(Constants.CachedGameConfig.FullName, " ");
        Assert.Equal(GameConfigurationOrigin.Assets, Origin(Start()));
        Assert.Equal([true], _announcements);
        Assert.False(Constants.CachedGameConfig.Exists);
    }

    [Fact]
    public void ADocumentIsPutInOrder()
    {
        _download = TwoServers;
        var service = Start();
        // The second mode with id 7 gets 10, one above the highest id in the document, 9. The
        // unknown type and the mode without a server are dropped, and the container keeps its
        // place.
        Assert.Equal([(7, "CreativeRentable"), (10, "Survival"), (3, "MiniGames")],
            service.Configuration.Modes.Select(mode => (mode.Id, mode.Type.ToString())));
        Assert.Equal([0, 1, 2], service.Configuration.Modes.Select(mode => mode.Index));
        // The override of 12 for BN 1 doesn't apply here, so the plain value 11 counts. The next
        // setting isn't in the document and shows its default.
        Assert.Equal(11, service.Configuration.GlobalSettings.NextTimeRateUsPeriod.Value);
        Assert.Equal(25, service.Configuration.GlobalSettings.FillInventoryThresholdInPercent.Value);

        // A mode on a server that wants a newer build leads to one that doesn't.
        service.SetLastPlayedMode(7);
        Assert.Equal("one", service.Server.Address);
        Assert.Equal(7, Prefs.LastPlayedGameConfigurationMode.Value);
        // No mode has id 99, so the choice of 7 stays.
        service.SetLastPlayedMode(99);
        Assert.Equal(7, service.LastPlayedMode!.Id);
    }

    [Fact]
    public void AServerNamedAtTheStartWins()
    {
        // The override is static and would reach other tests, hence the finally.
        DeploymentSettings.GameServerOverride = new("elsewhere", 5);
        try
        {
            Assert.Equal("elsewhere", Start().GetFirstNonContainerMode()!.Server.FullAddress.First);
        }
        finally
        {
            DeploymentSettings.GameServerOverride = null;
        }
    }

    private static GameConfigurationOrigin Origin(IGameConfigurationService service) =>
        ((GameConfiguration)service.Configuration).GameConfigurationOrigin;

    private IGameConfigurationService Start()
    {
        _announcements.Clear();
        var service = new GameConfigurationService(
            new Answer(_download), Substitute.For<IOptionsService>(),
            new GameConfigurationProcessor(Container.Instantiate<EngineResourceLoader>()), Substitute.For<IDeviceIdProvider>());
        Container.Inject(service);
        service.ConfigurationObtained += _announcements.Add;
        // The handler is attached first because Answer replies within this call.
        service.DownloadConfiguration();
        // The copy and the download may each take a frame of their own.
        Frame();
        Frame();
        return service;
    }

    private sealed class Answer(string text) : IDownloader
    {
        public event Action<string>? ConfigurationDownloaded;

        /// <summary>
        /// Replies at once with the fixed text, whatever the address. The service must have
        /// subscribed by now, as raising the event without a handler would throw.
        /// </summary>
        public void DownloadConfiguration(string uri) => ConfigurationDownloaded!(text);
    }
}
