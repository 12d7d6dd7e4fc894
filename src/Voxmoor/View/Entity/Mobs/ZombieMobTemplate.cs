/*
 * Adds a hat renderer to the skeleton's template, driven by ZombieMobView.
 */
using GameEngine.Graphics;

namespace Voxmoor.View.Entity.Mobs;

public class ZombieMobTemplate : SkeletonMobTemplate
{
    public Renderer Hat = null!;
}
