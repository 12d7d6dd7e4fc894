using GameEngine.Injection;

namespace Testables.Interface;

/// <summary>Makes a value for the member or parameter that is being filled.</summary>
public interface IProvider
{
    object CreateInstance(InjectContext context);
}
