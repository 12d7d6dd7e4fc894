/*
 * Builds a marked member's element on the first read of Value and keeps it; a null result isn't
 * kept, so the next read tries again.
 */
using Testables.Impl;
using Testables.Interface;

namespace Testables;

public class LazySpecify<T>(ITestableComponent parent, Specify specify) : ILazySpecify<T> where T : class
{
    private T? _value;

    public bool HasValue => _value != null;

    public T? Value => _value ??= parent.CreateSpecifyTargetValue<T>(specify, typeof(T));
}
