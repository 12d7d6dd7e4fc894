namespace GameEngine.Injection;

/// <summary>Adds a group of bindings to the container that builds it.</summary>
public abstract class Installer
{
    [Inject]
    public Container Container { get; set; } = null!;

    public abstract void InstallBindings();
}
