/*
 * Gathers the scene parts of a humanoid body in one object, which SkeletonMobView passes on to
 * HumanoidMobView.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Zorv.View;

namespace Voxmoor.View.Entity;

/// <summary>What a body with hands can hold and wear.</summary>
public class SkeletonMobTemplate : BaseTemplate
{
    /// <summary>
    /// The null! initialisers only silence the compiler, so these fields have to be assigned before
    /// a view reads them.
    /// </summary>
    public SceneObject ToolSceneObject = null!;
    public MeshRenderer ToolRenderer = null!;
    public ArmorModelTemplate ChestPlate = null!;
    public ArmorModelTemplate Helmet = null!;
    public ArmorModelTemplate LeftArm = null!;

    /// <summary>Pumpkins and heads.</summary>
    public ArmorModelTemplate HeadItem = null!;

    /// <summary>
    /// Each boot has a bottom and a top model, so a change to a boot's look concerns both.
    /// </summary>
    public ArmorModelTemplate LeftBottomBoot = null!;
    public ArmorModelTemplate LeftTopBoot = null!;
    public ArmorModelTemplate LeftLeggings = null!;
    public ArmorModelTemplate RightArm = null!;
    public ArmorModelTemplate RightBottomBoot = null!;
    public ArmorModelTemplate RightTopBoot = null!;
    public ArmorModelTemplate RightLeggings = null!;
}
