namespace Testables;

/// <summary>A child binding that is made on first use.</summary>
public interface ILazySpecify<T> where T : class
{
    bool HasValue { get; }
    T? Value { get; }
}
