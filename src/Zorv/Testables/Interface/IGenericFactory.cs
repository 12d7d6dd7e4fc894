namespace Testables.Interface;

public interface IGenericFactory<T> : IFactory where T : class
{
    T Create();

    /// <summary>Builds what is bound under a name; everything built for it is "under" that name too.</summary>
    T Create(object name);

    /// <summary>What is bound under the name, else what is bound without one.</summary>
    T CreateOrDefault(object name);
}
