using GameEngine.Injection;

namespace Voxmoor.DI.SubContainers;

public static class InstantiatedExtension
{
    /// <summary>Runs the action for every object that the binding builds, after those that were added before.</summary>
    public static Binding AddOnInstantiated(this Binding binding, Action<InjectContext, object> action) =>
        binding.OnInstantiated(action);
}
