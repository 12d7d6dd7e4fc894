/*
 * Adds the renderers of three seasonal ornaments, which ZombieAdultMobView shows or hides.
 */
using GameEngine.Graphics;

namespace Voxmoor.View.Entity.Mobs;

public class ZombieAdultMobTemplate : ZombieMobTemplate
{
    public Renderer PatrickClover = null!;
    public Renderer ChristmasCandy = null!;
    public Renderer ValentineArrow = null!;
}
