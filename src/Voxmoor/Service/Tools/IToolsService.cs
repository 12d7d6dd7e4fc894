using Voxmoor.Controller;
using Voxmoor.Model.Options;
using Voxmoor.Service.Map;

namespace Voxmoor.Service.Tools;

/// <summary>What nearly every part of the game needs.</summary>
public partial interface IToolsService
{
    /// <summary>After every connection, when the server's settings have been taken over.</summary>
    event Action? ProtocolSettingsInitialized;

    ICoordinatesOffsetService CoordinatesOffsetService { get; }

    ISetupProtocolSettings SetupProtocolSettings { get; }

    ITimeController TimeController { get; }
}
