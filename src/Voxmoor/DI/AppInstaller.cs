using GameEngine.Injection;
using GameEngine.Platform;
using Shared.ProblemReport;
using Voxmoor.DI.SubContainers;
using Zorv.Service;

namespace Voxmoor.DI;

/// <summary>What must be there before anything else: the application's state, the device and problem reports.</summary>
public sealed class AppInstaller : Installer
{
    /// <summary>About usual network trouble and about players who change their mind: never reported.</summary>
    private static readonly string[] IgnoredMessages =
    [
        "Curl error 28", "Error HTTP/1.1 404 Not Found", "NameResolutionFailure", "Connection reset by peer", "UserCancelled",
        // The same as the systems and the runtime of desktops word it.
        "404 (Not Found)", "Name or service not known", "nodename nor servname", "No such host is known", "forcibly closed by the remote host",
        "timed out", "HttpClient.Timeout", "did not properly respond",
    ];

    /// <summary>The one that ran last.</summary>
    public static AppInstaller? Instance { get; private set; }

    /// <summary>Builds the main container.</summary>
    public static MainContext RunMainInstaller() => Main = Instance!.Container.Resolve<MainContext.Factory>().Create();

    /// <summary>What <see cref="RunMainInstaller"/> made last.</summary>
    public static MainContext? Main { get; private set; }

    public override void InstallBindings()
    {
        Instance = this;
        Container.Bind<IApplicationStateManager>().To<ApplicationStateManager>().Single();
        Container.Bind<IDeviceIdProvider>().ToMethod(static _ => CreateDeviceIdProvider()).Single();
        InitReporter();
        Container.BindFactory<MainContext.Factory, MainInstaller>();
    }

    private static IDeviceIdProvider CreateDeviceIdProvider() =>
        DeviceInfo.IsEditor ? new EditorDeviceIdProvider()
        : PlatformServices.SharedContent is not null ? new AndroidDeviceIdProvider()
        : Constants.IsPremiumBuild ? new PremiumIOSDeviceIdProvider()
        : new DeviceIdProvider();

    private void InitReporter()
    {
        Container.Bind<IProblemReportDataProvider>().To<ProblemReportData>().Single();
        Container.Install<ProblemReportSenderInstaller>();
        Container.BindSelfAndInterfaces<ErrorReportService>().Args(new object[] { IgnoredMessages }).Single().AtOnce();
    }
}
