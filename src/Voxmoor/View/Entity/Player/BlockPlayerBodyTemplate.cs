using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Scene;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Zorv.View;

namespace Voxmoor.View.Entity.Player;

/// <summary>The parts of a player who hides as a block; some only stand in for what a figure has.</summary>
public class BlockPlayerBodyTemplate : BaseTemplate
{
    public VisibilityChecker VisibilityChecker = null!;

    /// <summary>Fly off when the block is hit.</summary>
    public ParticleSystem HitParticles = null!;

    public Animator Animator = null!;
    public AnimationEventHandler AnimationEventHandler = null!;
    public Transform Head = null!;
    public SkinnedRenderer BodyRenderer = null!;
    public MeshRenderer WeaponRenderer = null!;
    public ArmorModelTemplate DummyArmorModel = null!;
    public Transform ModelTransform = null!;
    public MeshRenderer BlockMeshRenderer = null!;
    public SceneObject PlayerModel = null!;
}
