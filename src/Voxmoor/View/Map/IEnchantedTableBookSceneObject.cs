using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Map;

/// <summary>The open book that floats over an enchanting table.</summary>
public partial interface IEnchantedTableBookSceneObject : ITestableComponent, IPoolable, IReleasable;
