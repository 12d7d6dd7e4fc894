using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Audio;

/// <summary>A place in the world that sounds come from.</summary>
public partial interface ISoundSourceView : ITestableComponent, IPoolable, IReleasable;
