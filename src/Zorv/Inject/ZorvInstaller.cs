/*
 * Passes the engine's bindings on to each container that installs it, as SubContainerInstaller
 * does.
 */
using GameEngine.Injection;
using Testables.Module;

namespace Zorv.Inject;

public class ZorvInstaller : Installer
{
    public override void InstallBindings() => Container.Install<EngineInstaller>();
}
