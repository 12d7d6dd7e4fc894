namespace Testables.Interface;

/// <summary>Is released without being forgotten by the container.</summary>
public interface ISimpleReleasable : IReleasable;
