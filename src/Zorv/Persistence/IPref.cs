namespace Zorv.Persistence;

public interface IPref
{
    /// <summary>Deletes the stored value; the default holds again.</summary>
    void Remove();

    /// <summary>Stores the default.</summary>
    void Reset();
}
