/*
 * Checks that addresses and server choices edited in SelectServerView outlast the view. Open
 * refills the shared configuration and shows a new view, so whatever is still there afterwards
 * came through Prefs and the real OptionsService. Completed selections of all views are added up
 * in _starts.
 */
using GameEngine.Resources;
using GameEngine.Ui.Controls;
using Voxmoor.Enums;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Options;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.SelectServer;
using Xunit;

namespace Voxmoor.Tests.Menus;

public sealed class SelectServerTests : InterfaceTest
{
    private readonly GameConfiguration _configuration = new();
    private int _starts;

    [Fact]
    public void EditedAddressesAreKept()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        (Prefs.DevServersAddresses.Value, Prefs.DevModeToServerRelation.Value) = ("", "");
        Container.BindSelfAndInterfaces<Options>().Single();
        Container.Bind<IOptionsService>().To<OptionsService>().Single();
        var service = Container.BindSubstitute<IGameConfigurationService>();
        service.Configuration.Returns(_configuration);
        // Looked up at the time of the call, so the servers that a later Open puts into the list
        // are found too.
        service.GetServerById(0).ReturnsForAnyArgs(call => _configuration.Servers.Find(server => server.Id == (long)call[0]));
        var view = Open();
        Input(view, 1).Value = "9";
        Start(view);
        // A short form is only written out, so that one sees where it leads.
        Assert.Equal((0, "127.0.0.1:4443"), (_starts, Input(view, 1).Value));
        // Not a usable address: the press starts nothing, which is why the count is 1 and not 2
        // after the valid one is submitted.
        Input(view, 0).Value = "no host";
        Start(view);
        Input(view, 0).Value = "one.example.org:7443";
        Input(view, 0).Submit();
        // Row 0 again holds the address that the configuration gives server 1, so nothing is
        // stored for it; only the changed server 2 appears.
        Assert.Equal((1, "2|127.0.0.1^4443:2"), (_starts, Prefs.DevServersAddresses.Value));

        view.Dispose();
        view = Open();
        Assert.Equal("127.0.0.1:4443", Input(view, 1).Value);

        // The configuration comes with the choice of the last run.
        Input(view, 2).Value = "2";
        // The first pass stores the choice. The second opens with the mode already moved to that
        // server, and starting must not lose the stored pair.
        for (var run = 0; run < 2; run++)
        {
            Start(view);
            Assert.Equal("1|2", Prefs.DevModeToServerRelation.Value);
            view.Dispose();
            view = Open(isChosen: true);
        }
    }

    private SelectServerView Open(bool isChosen = false)
    {
        // One configuration serves every Open, so without clearing, the servers and modes would
        // pile up.
        _configuration.Servers.Clear();
        _configuration.Modes.Clear();
        foreach (var (id, name) in new[] { (1, "one"), (2, "two") })
        {
            _configuration.Servers.Add(new GameConfigurationServer { Id = id, Address = $"{name}.example.org", Port = 7443 });
            _configuration.Modes.Add(new GameConfigurationMode { Id = id, ServerId = id, Type = GlobalGameType.Survival });
        }

        // Only possible after the loop, as it needs the second server to exist.
        if (isChosen)
            _configuration.Modes[0].MoveTo(_configuration.Servers[1]);
        var view = Container.Instantiate<SelectServerView>();
        view.ServerSelectionCompleted += () => _starts++;
        view.Show();
        Frame();
        return view;
    }

    /// <summary>
    /// Rows count from zero in scene order: 0 and 1 are the servers, 2 is the first mode.
    /// </summary>
    private static InputField Input(SelectServerView view, int row) =>
        view.RootSceneObject.GetComponentsInChildren<InputField>().Where(input => input.Name == "Input").ElementAt(row);

    private static void Start(SelectServerView view)
    {
        view.RootSceneObject.GetComponentsInChildren<UIButtonAdv>().First(button => button.Name == "StartButton").OnClicked();
        Frame();
    }
}
