namespace Testables.Interface;

/// <summary>Frees itself when its owner says so.</summary>
public interface IReleasable
{
    /// <returns>What the caller must release next.</returns>
    IList<IReleasable> Release();
}
