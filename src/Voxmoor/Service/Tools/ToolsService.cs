/*
 * Bundles the services that much of the game shares and takes over the server's rules. The
 * constructor also puts the time controller into a static field, from which both TimeController
 * and GetTimeController read. InitializeProtocolSettings may run many times: it applies the rules
 * each time, creates the item set only the first time, and then raises
 * ProtocolSettingsInitialized.
 */
using Testables.Interface;
using Voxmoor.Controller;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;

namespace Voxmoor.Service.Tools;

public class ToolsService : IToolsService
{
    /// <summary>
    /// Shared by all instances; the one built last sets it. Reading it before any was built throws.
    /// </summary>
    private static ITimeController? _timeController;

    private readonly IGenericFactory<IItemSet> _itemSetFactory;
    private readonly IInitializableSetupProtocolSettings _protocolSettings;
    private ICoordinatesOffsetService? _coordinatesOffsetService;
    /// <summary>
    /// Kept across connections: once created, later calls of InitializeProtocolSettings leave it in
    /// place.
    /// </summary>
    private IItemSet? _itemSet;

    public ToolsService(ICoordinatesOffsetService coordinateOffsetService, ITimeController timeController,
        IApplicationStateManager applicationStateManager, IGenericFactory<IItemSet> itemSetFactory,
        IInitializableSetupProtocolSettings protocolSettings)
    {
        _coordinatesOffsetService = coordinateOffsetService;
        _timeController = timeController;
        AppStateManager = applicationStateManager;
        _itemSetFactory = itemSetFactory;
        _protocolSettings = protocolSettings;
    }

    public event Action? ProtocolSettingsInitialized;

    public IApplicationStateManager AppStateManager { get; }

    public ICoordinatesOffsetService CoordinatesOffsetService
    {
        get => _coordinatesOffsetService ?? throw new NullReferenceException("Try to get CoordinatesOffsetService before initialize it");
        internal set => _coordinatesOffsetService = value;
    }

    public ISetupProtocolSettings SetupProtocolSettings => _protocolSettings;

    public ITimeController TimeController => GetTimeController();

    /// <summary>The game clock for objects that no container builds.</summary>
    public static ITimeController GetTimeController() =>
        _timeController ?? throw new NullReferenceException("Trying to get TimeController before initializing it");

    public void EnableTimeSync()
    {
        TimeController.EnableTimeSync();
        Loggers.Tools.Info(() => "ToolsService was initialized");
    }

    public void InitializeProtocolSettings(pProtocolSettings protocolSettings)
    {
        _protocolSettings.Initialize(protocolSettings);
        // Needs the rules to know which items are valid.
        _itemSet ??= _itemSetFactory.Create();
        // Raised last, so listeners find the new rules and the item set ready.
        ProtocolSettingsInitialized?.Invoke();
    }
}
