using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Game;

/// <summary>Marks the block that the player looks at.</summary>
public interface ICubeCursor : ITestableComponent, IPoolable, IReleasable
{
    void SetMaterial(Material? material);
}
