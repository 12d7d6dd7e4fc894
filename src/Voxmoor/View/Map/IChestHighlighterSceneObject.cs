using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Model.Map.Block;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Map;

/// <summary>A chest that glows, in place of the one in the mesh.</summary>
public interface IChestHighlighterSceneObject : ITestableComponent, IPoolable, IReleasable
{
    Renderer Renderer { get; }

    /// <param name="yaw">Degrees.</param>
    void Init(Block block, Vector3 position, float yaw);
}
