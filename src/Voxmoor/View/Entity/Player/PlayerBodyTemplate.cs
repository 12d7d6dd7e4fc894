/*
 * Holds the scene parts that PlayerBody dresses, poses and animates, and has no logic of its own.
 * The null! values only quiet the compiler, so the references have to be assigned before the body
 * uses them.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Scene;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Zorv.View;

namespace Voxmoor.View.Entity.Player;

/// <summary>The parts of a player's figure.</summary>
public class PlayerBodyTemplate : BaseTemplate
{
    public AnimationEventHandler AnimationEventHandler = null!;
    public Animator Animator = null!;
    public SkinnedRenderer BodyRenderer = null!;
    public Transform Head = null!;
    public SceneObject ToolSceneObject = null!;
    public MeshRenderer ToolRenderer = null!;
    public VisibilityChecker VisibilityChecker = null!;
    /// <summary>
    /// Both wings are turned by one angle about mirrored axes; the angle is read back from the
    /// right one.
    /// </summary>
    public Transform LeftElytra = null!;
    public Transform RightElytra = null!;

    /// <summary>Leans forward and back as a whole.</summary>
    public Transform ModelTransform = null!;

    /// <summary>What glows around special weapons.</summary>
    public MeshRenderer ToolParticleRenderer = null!;

    public SkinnedRenderer ElytraRenderer = null!;
    public ArmorModelTemplate LeftShield = null!;
    /// <summary>
    /// Dressed as one slot together with LeftArm and RightArm.
    /// </summary>
    public ArmorModelTemplate ChestPlate = null!;
    public ArmorModelTemplate Helmet = null!;
    public ArmorModelTemplate LeftArm = null!;
    /// <summary>
    /// Outside the armor slots: it shows a pumpkin or head item while the helmet is cleared.
    /// </summary>
    public ArmorModelTemplate HeadItem = null!;
    /// <summary>
    /// The four boot parts are dressed as one slot.
    /// </summary>
    public ArmorModelTemplate LeftBottomBoot = null!;
    public ArmorModelTemplate LeftTopBoot = null!;
    public ArmorModelTemplate LeftLeggings = null!;
    public ArmorModelTemplate RightArm = null!;
    public ArmorModelTemplate RightBottomBoot = null!;
    public ArmorModelTemplate RightTopBoot = null!;
    public ArmorModelTemplate RightLeggings = null!;
}
