/*
 * Declares a burst of crumbs at a position, tinted by light, with a material that can be swapped.
 */
using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.View.SFX;

/// <summary>The crumbs of a broken block.</summary>
public interface IBlockCrashSfxView : IReleasable
{
    void ShowCrashParticles(Vector3 pos, Block targetBlock, byte metadata, Color particlesLight);

    void UpdateMaterial(Material material);
}
