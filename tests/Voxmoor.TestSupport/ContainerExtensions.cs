using GameEngine.Injection;

namespace Voxmoor.TestSupport;

public static class ContainerExtensions
{
    /// <summary>Has a substitute stand in for a part of the game.</summary>
    public static T BindSubstitute<T>(this Container container) where T : class
    {
        var substitute = Substitute.For<T>();
        container.Bind<T>().ToInstance(substitute);
        return substitute;
    }
}
