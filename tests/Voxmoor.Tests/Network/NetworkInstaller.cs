/*
 * Binds the network classes for HeadlessClient. Bindings marked Single share one object throughout
 * the container, while the reader, writer, parser and network service are made anew at each
 * resolve. The connection code therefore gets a factory rather than a service, so that a
 * reconnection starts with fresh objects.
 */
using GameEngine.Injection;
using Voxmoor.Controller;
using Voxmoor.Controller.Network;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Options;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Voxmoor.Tools;

namespace Voxmoor.Tests.Network;

/// <summary>
/// Everything between the game and its server, for a client without the game. The configuration service, the signal bus and
/// the engine's events come from elsewhere.
/// </summary>
public sealed class NetworkInstaller(NetworkSettings settings, ClientFacts clientFacts) : Installer
{
    public override void InstallBindings()
    {
        Container.Bind<NetworkSettings>().ToInstance(settings);
        Container.Bind<ClientFacts>().ToInstance(clientFacts);
        Container.Bind<IApplicationStateManager>().To<ApplicationStateManager>().Single();
        Container.Bind<ICoordinatesOffsetService>().To<CoordinatesOffsetService>().Single();
        Container.Bind<ITimeController>().To<TimeController>().Single();
        // Both interfaces lead to one object, so what is written through
        // IInitializableSetupProtocolSettings is seen by holders of ISetupProtocolSettings.
        Container.Bind(typeof(ISetupProtocolSettings), typeof(IInitializableSetupProtocolSettings))
            .To<SetupProtocolSettings>().Single();

        Container.Bind<IProcessEventService>().To<ProcessEventService>().Single();
        Container.Bind<IProtoEventFactory>().To<ProtoEventFactory>().Single();

        // One for each connection.
        Container.Bind<IProtoEventParser>().To<ProtoEventParser>();
        // Making one of these Single would carry its state over from a lost connection to the
        // next.
        Container.Bind<INetworkReader>().To<NetworkReader>();
        Container.Bind<INetworkWriter>().To<NetworkWriter>();
        Container.Bind<INetworkService>().To<NetworkService>();
        // Resolves when called, not now, so bindings made further down, such as SSLValidator, are
        // in place by then.
        Func<INetworkService> newConnection = () => Container.Resolve<INetworkService>();
        Container.Bind<Func<INetworkService>>().ToInstance(newConnection);
        Container.Bind<SSLValidator>().Single();

        Container.Bind<IPingController>().To<PingController>().Single();
        Container.Bind<IConnectionService>().To<ConnectionService>().Single();
        Container.Bind<IConnectionManager>().To<ConnectionManager>().Single();
        Container.Bind<IProcessActionService>().To<ProcessActionService>().Single();
    }
}
