using Testables;
using Testables.Module;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.View.SFX;

public class BlockCrashSfxView([Resource("Particles/BlockCrash")] TestableSceneObject obj)
    : CrumbsView(obj, 0.01125f), IBlockCrashSfxView
{
    public void ShowCrashParticles(Vector3 pos, Block targetBlock, byte metadata, Color particlesLight)
    {
        if (targetBlock.IsStub)
            return;
        Show(targetBlock.GetCrashParticleFace(metadata), particlesLight * targetBlock.GetColor(metadata));
        // The second half of a double block breaks at once; only a stopped system bursts again.
        System.Stop();
        System.Clear();
        Transform.Position = pos;
        System.Play();
    }
}
