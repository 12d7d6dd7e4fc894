using System.Reflection;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Service.Configuration;

namespace Voxmoor.Tests.Configuration;

/// <summary>A configuration service that knows the server to use and nothing else.</summary>
public class ServerChoice : DispatchProxy
{
    private GameConfigurationServer? _server;

    public static IGameConfigurationService Of(GameConfigurationServer server)
    {
        // The proxy derives from this class, so it can't be sealed. Setting Server goes through
        // Invoke and fills _server.
        var choice = Create<IGameConfigurationService, ServerChoice>();
        choice.Server = server;
        return choice;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => targetMethod!.Name switch
    {
        "get_" + nameof(IGameConfigurationService.Server) => _server,
        "set_" + nameof(IGameConfigurationService.Server) => _server = (GameConfigurationServer)args![0]!,
        _ => throw new NotSupportedException(targetMethod.Name)
    };
}
