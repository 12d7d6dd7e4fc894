/*
 * Places advertising boards through the real service, scene objects and templates, with
 * substitutes for the poster source, the engine events, the factory and the configuration. The
 * service asks the factory for a board, which leads to Make, where the template is instantiated
 * and noted in _boards. Tests then inspect the board itself as well as the positions the service
 * reports. Init has to come before Create, or no board is placed.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Resources;
using Testables.Impl;
using Voxmoor.Ads.Posters;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.NativeAds;
using Voxmoor.Templates;
using Voxmoor.Tools.Map;
using Voxmoor.View.Factory;
using Voxmoor.View.Map;
using Xunit;

namespace Voxmoor.Tests.Models;

public class NativeAdsTests
{
    private static readonly Vector3i Place = new(10, 64, -3);

    private readonly AdsConfiguration _settings = new() { NativeAdsAppKey = "key" };
    private readonly List<NativeAdsTemplate> _boards = [];
    private readonly NativeAdsService _service;
    /// <summary>
    /// Not readonly, because the poster source reads this field on each call; a test can set it to
    /// null after the constructor has run.
    /// </summary>
    private Poster? _poster = new(Texture2D.White, "Title", "Text");

    public NativeAdsTests()
    {
        // Materials and templates are registered up front, since Make later asks the library for a
        // template by name.
        Materials.Register();
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        var posters = Substitute.For<IPosterSource>();
        posters.Next().Returns(_ => _poster);
        var supplier = new PosterBoards(posters, Substitute.For<IEngineEventService>());
        var factory = Substitute.For<IPoolableFactory<INativeAdsSceneObject>>();
        // The callback builds a new board for each Create; a fixed return value would hand out the
        // same one every time.
        factory.Create().Returns(_ => Make(supplier));
        var configuration = Substitute.For<IGameConfigurationService>();
        configuration.AdsConfiguration.Returns(_settings);
        _service = new NativeAdsService(factory, configuration, supplier);
    }

    [Fact]
    public void BoardsStandOnlyWhileTheServiceRunsWithAKeyAndOneToAPlace()
    {
        _service.Create(Place, 0, NativeAdsPlacement.Trader);
        Assert.Empty(_service.Positions);
        _service.Init();
        _service.Create(Place, 90, NativeAdsPlacement.Portal);
        // The place is already taken, so the second request changes nothing: there is one board,
        // and it still shows the portal variant.
        _service.Create(Place, 0, NativeAdsPlacement.Trader);
        var board = Assert.Single(_boards);
        // Half a block is added to x and z but not to the height: 10 becomes 10.5 and -3 becomes
        // -2.5.
        Assert.Equal(new Vector3(10.5f, 64, -2.5f), board.Transform.Position);
        Assert.Equal((true, false, false), (board.AdsAbovePortal.ActiveSelf, board.AdsAboveTrader.ActiveSelf, board.AdsAbovePrivateChest.ActiveSelf));

        _service.PutAllAndStopService();
        // The configuration returns this same settings object, so the next Init sees the changed
        // key.
        _settings.NativeAdsAppKey = "";
        _service.Init();
        _service.Create(Place, 0, NativeAdsPlacement.Trader);
        Assert.Empty(_service.Positions);
    }

    [Fact]
    public void APlaneWithNothingToShowIsHidden()
    {
        _poster = null;
        _service.Init();
        _service.Create(Place, 0, NativeAdsPlacement.PrivateChest);
        // The two flags must be opposite: an active plane has its renderer switched off for want
        // of a poster, while inactive planes still have theirs on.
        Assert.All(_boards[0].Planes, plane => Assert.Equal(!plane.IsActiveAndEnabled, plane.Renderer.Enabled));
    }

    private NativeAdsSceneObject Make(INativeAdsSupplier supplier)
    {
        _boards.Add(TemplateLibrary.Instantiate("Map/NativeAds").GetComponent<NativeAdsTemplate>()!);
        return new NativeAdsSceneObject(_boards[^1], supplier);
    }
}
