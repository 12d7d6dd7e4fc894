/*
 * Chooses who receives problem reports. In the editor, or when the server address is empty, the
 * dummy sender is bound. Otherwise it's the real one, and callers see the same interface either
 * way.
 */
using GameEngine.Injection;
using Shared.ProblemReport;

namespace Voxmoor.DI;

/// <summary>Reports leave the device only when the build names a server for them.</summary>
public sealed class ProblemReportSenderInstaller : Installer
{
    public override void InstallBindings()
    {
        if (DeviceInfo.IsEditor || Constants.ProblemReportServerUrl.Length == 0)
        {
            Container.Bind<IProblemReportSender>().To<DummyProblemReportSender>().Single();
        }
        else
        {
            // The build number is turned into text before it's passed with the other arguments.
            Container.Bind<IProblemReportSender>().To<ProblemReportSender>().Single().Args(
                Constants.ProblemReportShortNameProject, $"{Constants.ClientBuildNumber}", Constants.ProblemReportServerUrl,
                DeviceInfo.IsDebugBuild);
        }
    }
}
