using GameEngine.Injection;
using GameEngine.Scene;

namespace Voxmoor.DI;

/// <summary>Stands on the program's root object and builds the project container when it's told to.</summary>
public sealed class SceneInstaller : Component
{
    public Container? Container { get; private set; }

    public void InstallBindings()
    {
        Container = new Container();
        Container.Install<AppInstaller>();
        Container.CreateAtOnce();
    }
}
