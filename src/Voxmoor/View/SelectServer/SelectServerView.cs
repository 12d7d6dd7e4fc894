/*
 * Shows a developer screen of five pages that the arrow buttons turn in a ring, and lets servers
 * and modes be paired before connecting. The constructor copies the stored choices, wires the
 * buttons and fills the log page; Show opens the first page and builds the rows the first time.
 * BuildRows makes the server rows before the mode rows, writing stored addresses and ids into the
 * servers so that modes can then be bound to them by id. SetState switches pages and fills the
 * configuration texts. Layout is redone whenever the widgets report new dimensions.
 */
using System.Text.RegularExpressions;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Localization;
using Voxmoor.Service.Options;
using Voxmoor.Tools.UiExtensions;
using Zorv.Logger;
using Zorv.Signal;
using Zorv.View;

namespace Voxmoor.View.SelectServer;

/// <summary>
/// For developers, before a session starts: which servers there are, which of them hosts which mode, what is logged, and what the
/// configuration says. What Start does lies in SelectServerView.Start.cs, the lines in SelectServerView.Rows.cs.
/// </summary>
public sealed partial class SelectServerView : View
{
    private const float RowSpacing = 1.1f;
    private const int Margin = 16;

    [Specify] private readonly Widget _widget = null!;
    [Specify("SafeArea")] private readonly Widget _safeArea = null!;
    [Specify("SafeArea/Plank/BackButton")] private readonly UIButtonAdv _leftButton = null!;
    [Specify("SafeArea/Plank/RightButton")] private readonly UIButtonAdv _rightButton = null!;
    [Specify("SafeArea/Plank/StartButton")] private readonly UIButtonAdv _startButton = null!;
    [Specify("SafeArea/Plank/ConfigButton")] private readonly UIStateButton _configButton = null!;
    [Specify("SafeArea/Content/Servers")] private readonly SceneObject _serversContainer = null!;
    [Specify("SafeArea/Content/Servers/ScrollView")] private readonly ScrollView _uiScrollView = null!;
    [Specify("SafeArea/Content/Servers/ScrollView/Container")] private readonly SceneObject _inputsContainer = null!;
    [Specify("SafeArea/Content/Logger")] private readonly SceneObject _loggerContainer = null!;
    [Specify("SafeArea/Content/Logger/Info")] private readonly Label _loggerInfoLabel = null!;
    [Specify("SafeArea/Content/Logger/Table")] private readonly Table _loggerTable = null!;
    [Specify("SafeArea/Content/Info")] private readonly SceneObject _infoContainer = null!;
    [Specify("SafeArea/Content/Info/Title")] private readonly Label _infoTitleLabel = null!;
    [Specify("SafeArea/Content/Info/Text/ScrollView")] private readonly ScrollView _infoScrollView = null!;
    [Specify("SafeArea/Content/Info/Text/ScrollView/Container/Label")] private readonly Label _infoLabel = null!;
    [Specify("SafeArea/Content/SystemSettings")] private readonly SceneObject _systemSettings = null!;
    [Specify("SafeArea/Content/SystemSettings/TargetFrameRate/Label")] private readonly Label _targetFrameRateLabel = null!;

    private readonly OptionsService _optionsService;
    private readonly IGameConfigurationService _gameConfigurationService;
    private readonly MySignals _signals;
    private readonly IViewStack _viewStack;
    private readonly List<ServerConfiguration> _serverConfigurations = [];
    private readonly List<ModeConfiguration> _modeConfigurations = [];
    private readonly IDictionary<int, Couple<string, int>> _prefsServerAddresses;
    private readonly IDictionary<int, int> _prefsModeToServerDictionary;
    private readonly Dictionary<ViewState, SceneObject> _viewStatesDictionary;
    private readonly List<LogComponentView> _logViews = [];
    private ViewState _current;
    private int _logGroupWidth;

    public SelectServerView(
        [Resource("View/SelectServer/SelectServerView", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService,
        IOptionsService optionsService, IGameConfigurationService gameConfigurationService, MySignals signals, IViewStack viewStack)
        : base(obj, localizationService)
    {
        (_optionsService, _gameConfigurationService, _signals, _viewStack) = ((OptionsService)optionsService, gameConfigurationService, signals, viewStack);
        // Copies, so that adding, replacing or removing an entry here leaves the dictionaries in
        // the options alone.
        _prefsServerAddresses = new Dictionary<int, Couple<string, int>>(optionsService.Options.ServerAddresses);
        _prefsModeToServerDictionary = new Dictionary<int, int>(optionsService.Options.ModeToServerRelation);
        _configButton.Active = Prefs.UseProdTestConfig.Value;
        // The assignment runs from right to left: the button flips first, and the preference then
        // takes the same new value.
        _configButton.Clicked += () => Prefs.UseProdTestConfig.Value = _configButton.Active = !_configButton.Active;
        _startButton.Clicked += () =>
        {
            // Set before Check, so that Check finds the flag when it runs. Submitting a row also
            // calls Check, but doesn't set the flag here.
            _connect = true;
            Check();
        };
        var pages = Enum.GetValues<ViewState>().Length;
        // Adding pages - 1 steps back without going below zero, since the remainder of a negative
        // number is negative in C#: from page 0 it is (0 + 5 - 1) % 5 = 4.
        _leftButton.Clicked += () => SetState((ViewState)(((int)_current + pages - 1) % pages));
        _rightButton.Clicked += () => SetState((ViewState)(((int)_current + 1) % pages));
        _viewStatesDictionary = new()
        {
            [ViewState.Servers] = _serversContainer,
            [ViewState.Logger] = _loggerContainer,
            [ViewState.GameConfigurationRaw] = _infoContainer,
            [ViewState.GameConfigurationDeserialized] = _infoContainer,
            [ViewState.SystemSettings] = _systemSettings,
        };
        ListLogGroups();
        _widget.DimensionsChanged += ArrangeLogGroups;
        _uiScrollView.Panel.DimensionsChanged += ArrangeRows;
    }

    /// <summary>The client may connect now.</summary>
    public event Action? ServerSelectionCompleted;

    /// <summary>
    /// The values must run from zero without gaps, because the arrow buttons compute a page by
    /// remainder and cast it. A new page also needs an entry in _viewStatesDictionary, or SetState
    /// throws KeyNotFoundException.
    /// </summary>
    private enum ViewState
    {
        Servers = 0,
        Logger = 1,
        GameConfigurationRaw = 2,
        GameConfigurationDeserialized = 3,
        SystemSettings = 4,
    }

    public override Enum LoggerGroup => LogGroup.Conf;

    public override bool SupportsBanner => false;

    public void Show()
    {
        _viewStack.Show(this);
        SetState(ViewState.Servers);
        foreach (var log in _logViews)
            log.Show();
        if (_serverConfigurations.Count == 0)
            BuildRows();
    }

    protected override Widget GetLegacyContentWidget() => _widget;

    protected override Widget GetLegacySafeArea() => _safeArea;

    private void SetState(ViewState page)
    {
        _current = page;
        // All containers go off before one goes on. The two configuration pages share a container,
        // so switching off only the pages that don't match, in one pass, could hide it again
        // through its other key.
        foreach (var container in _viewStatesDictionary.Values)
            container.SetActive(false);
        _viewStatesDictionary[page].SetActive(true);
        var configuration = _gameConfigurationService.Configuration;
        if (page is ViewState.GameConfigurationRaw or ViewState.GameConfigurationDeserialized)
            _infoTitleLabel.Text = $"{$"{page}".SplitByCapitalLetter()}. Configuration is {$"{configuration.GameConfigurationOrigin}".SplitByCapitalLetter()}";
        if (page == ViewState.GameConfigurationRaw)
        {
            _infoLabel.Text = $"[7492FF]{(Prefs.UseProdTestConfig.Value ? Constants.ProdTestConfigurationURL : Constants.ConfigurationURL)}[-]\r\n\r\n" +
                              $"[99ff00]Raw Configuration Text:[-]\r\n\r\n{_gameConfigurationService.RawConfigurationText}\r\n\r\n[99ff00]";
        }
        else if (page == ViewState.GameConfigurationDeserialized)
        {
            _infoLabel.Text = $"[7492FF]Deserialized Configuration:[-]\r\n\r\n{configuration}";
        }

        _infoScrollView.ResetUpdateDelayed(1, true);
    }

    private void ListLogGroups()
    {
        // A name that occurs in both enums gets one label. Ordinal order doesn't depend on the
        // culture of the machine.
        foreach (var name in Enum.GetNames<LogGroup>().Concat(Enum.GetNames<ZorvLogGroup>()).Distinct().Order(StringComparer.Ordinal))
        {
            var label = Copy("LogGroup", _loggerTable.Transform).GetComponent<Label>()!;
            _logGroupWidth = label.Width;
            _logViews.Add(new LogComponentView(label, name));
        }

        _loggerInfoLabel.Text =
            $"[99ff00]{PlatformDependentConstants.GameName} v.{Constants.ClientVersion}[-]\r\n" +
            $"[7492FF]Bundle: {PlatformDependentConstants.BundleId}, BuildNumber: {Constants.ClientBuildNumber}[-]\r\n" +
            $"IsVoxmoorForge: {PlatformDependentConstants.AppType == Model.Core.AppType.VoxmoorForge}\r\n" +
            $"IsCreativeOnly: {_gameConfigurationService.IsCreativeOnlyBuild}, IsSurvivalOnly: {_gameConfigurationService.IsSurvivalOnlyBuild}" +
            $"\r\nInfo: {Tools.Tools.GetBuildInfo()}";
    }

    private void ArrangeLogGroups()
    {
        // The integer division counts the whole labels that fit between the margins: (1000 - 32) /
        // 200 gives 4 columns. A widget narrower than a label still gets one column, and a width
        // of zero, meaning no label was made, is kept out of the division.
        _loggerTable.Columns = _logGroupWidth == 0 ? 0 : Math.Max(1, (_widget.Width - 2 * Margin) / _logGroupWidth);
        _loggerTable.Reposition();
    }

    private void ArrangeRows()
    {
        var width = _uiScrollView.Panel.Width;
        // For a panel 800 wide, Fit gets 4 - 400 = -396 and 800 + 32 = 832.
        foreach (var row in _serverConfigurations.Concat<ConfigurationBase>(_modeConfigurations))
            row.Fit(Margin / 4 - width / 2, (int)width + 2 * Margin);
        _uiScrollView.ResetUpdateDelayed(1, true);
    }

    /// <summary>Once a run. They keep what was typed.</summary>
    private void BuildRows()
    {
        // Shared by all rows through Place, so modes continue below the last server. Inputs 50
        // high land at 0, -55 and -110.
        var y = 0f;
        var configuration = _gameConfigurationService.Configuration;
        foreach (var server in configuration.Servers)
        {
            var row = new ServerConfiguration(_inputsContainer.Transform, server);
            Place(row);
            row.Selected = server == _gameConfigurationService.Server;
            _serverConfigurations.Add(row);
            // Done before the mode loop below, because this may change the server's id, and modes
            // look their server up by id.
            RestoreAddress(row);
        }

        foreach (var mode in configuration.Modes.SelectMany(Playable))
        {
            var row = new ModeConfiguration(_inputsContainer.Transform, mode);
            Place(row);
            _modeConfigurations.Add(row);
            // A stored server that can't be found leaves the mode and its row as the configuration
            // has them.
            if (_prefsModeToServerDictionary.TryGetValue(mode.Id, out var serverId) && BindMode(mode, serverId))
            {
                Log.Info(() => $"{mode.Id}: replaced server address from {mode} to {serverId}");
                row.ServerId = serverId;
            }
        }

        // Falls back to the first row when no server equals the service's current one, so that a
        // non-empty list has a selection.
        if (_serverConfigurations.Count > 0 && !_serverConfigurations.Exists(static row => row.Selected))
            _serverConfigurations[0].Selected = true;
        Invalidate();
        ArrangeRows();

        void Place(ConfigurationBase row)
        {
            row.Transform.LocalPosition = new Vector3(0, y, 0);
            y -= row.Input.GetComponent<Widget>()!.Height * RowSpacing;
            row.Submit += Check;
        }
    }

    private static SceneObject Copy(string template, Transform parent)
    {
        var copy = TemplateLibrary.Instantiate($"View/SelectServer/{template}");
        copy.Transform.SetParent(parent);
        copy.Transform.LocalScale = Vector3.One;
        return copy;
    }

    /// <summary>
    /// Flattens nested containers, which are not returned themselves: a container of A and a
    /// container of B and C gives A, B, C, and an empty container gives nothing.
    /// </summary>
    private static IEnumerable<GameConfigurationMode> Playable(GameConfigurationMode mode) =>
        mode.IsContainer ? mode.NestedModes.SelectMany(Playable) : [mode];

    /// <summary>An address that was stored for a server: its new id, and under it host, port and old id.</summary>
    private void RestoreAddress(ServerConfiguration row)
    {
        foreach (var (id, stored) in _prefsServerAddresses)
        {
            // The entry 7: ("host^9000", 3) turns server 3 into server 7 at host, port 9000. Text
            // without exactly one ^, or with a port that is no integer, is passed over, and the
            // search goes on.
            if (stored.Second != row.Server.Id || stored.First.Split('^') is not [var host, var port] || !int.TryParse(port, out var number))
                continue;
            Log.Info(() => $"{row.Server.Id}: replaced server address from {row.Server} to {stored}");
            (row.Server.Address, row.Server.Port, row.Server.Id) = (host, number, id);
            row.Input.Value = $"{row.Server.FullAddress}";
            row.OriginalServerId = stored.Second;
            row.IdInput.Value = $"{id}";
            // The server now has its new id; going on could match a later entry whose old id
            // equals it and move the server a second time.
            return;
        }
    }

    /// <summary>
    /// True means that the mode is on the requested server, whether it was there already or has
    /// just been moved; false means that the id is unknown and nothing changed.
    /// </summary>
    private bool BindMode(GameConfigurationMode mode, int serverId)
    {
        if (mode.ServerId == serverId)
            return true;
        if (_gameConfigurationService.GetServerById(serverId) is not { } server)
        {
            Log.Error($"Can't find server with id: {serverId}");
            return false;
        }

        mode.MoveTo(server);
        return true;
    }

    /// <summary>
    /// Splits an address into the groups hostname and port: my-host:8080 gives my-host and 8080,
    /// and the port may be left out. Each part between dots has 1 to 63 letters, digits or hyphens
    /// and neither begins nor ends with a hyphen. The lookahead limits the whole input, port
    /// included, to 255 characters.
    /// </summary>
    [GeneratedRegex(@"^(?<hostname>((?=.{1,255}$)[0-9A-Za-z](?:(?:[0-9A-Za-z]|-){0,61}[0-9A-Za-z])?"
        + @"(?:\.[0-9A-Za-z](?:(?:[0-9A-Za-z]|-){0,61}[0-9A-Za-z])?)*\.?)"
        + @"|localhost)(?:(:(?<port>\d{1,5}))?)$")]
    private static partial Regex DnsRegex();
}
