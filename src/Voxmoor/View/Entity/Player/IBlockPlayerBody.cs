using GameEngine.Graphics;

namespace Voxmoor.View.Entity.Player;

/// <summary>A player who hides as a block.</summary>
public interface IBlockPlayerBody : IPlayerBody
{
    MeshRenderer BlockMeshRenderer { get; }

    void EnableRenderer(bool isEnabled);

    void SetMesh(Mesh mesh);
}
