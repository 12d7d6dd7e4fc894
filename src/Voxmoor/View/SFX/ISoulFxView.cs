using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.SFX;

/// <summary>The soul that leaves a defeated player.</summary>
public partial interface ISoulFxView : ITestableComponent, IPoolable, IReleasable;
