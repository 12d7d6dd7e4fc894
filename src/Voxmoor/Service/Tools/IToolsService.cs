using Voxmoor.Controller;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;

namespace Voxmoor.Service.Tools;

/// <summary>What nearly every part of the game needs.</summary>
public interface IToolsService
{
    /// <summary>After every connection, when the server's settings have been taken over.</summary>
    event Action? ProtocolSettingsInitialized;

    IApplicationStateManager AppStateManager { get; }

    ICoordinatesOffsetService CoordinatesOffsetService { get; }

    ISetupProtocolSettings SetupProtocolSettings { get; }

    ITimeController TimeController { get; }

    /// <summary>Has the game clock follow the server's time.</summary>
    void EnableTimeSync();

    /// <summary>Takes over the server's rules. Called after every connection.</summary>
    void InitializeProtocolSettings(pProtocolSettings protocolSettings);
}
