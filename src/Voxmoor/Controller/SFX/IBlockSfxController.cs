using Voxmoor.Model.Map.Block;

namespace Voxmoor.Controller.SFX;

/// <summary>What is heard and seen when blocks are used, dug and broken.</summary>
public partial interface IBlockSfxController
{
    void PlayUsageEffect(Vector3i position, UsageEffect usageEffect);

    /// <param name="color">The light at the place.</param>
    void ShowCrashParticles(Vector3 position, Block block, byte metadata, Color color);
}
