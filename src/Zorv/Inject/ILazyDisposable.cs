namespace Zorv.Inject;

/// <summary>Is disposed together with the sub-container that built it.</summary>
public interface ILazyDisposable
{
    void Dispose();
}
