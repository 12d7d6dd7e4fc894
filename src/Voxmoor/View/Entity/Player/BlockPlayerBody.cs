/*
 * Lets a player who hides as a block be handled through the same interface as a full figure. The
 * parts come from a template, and where a block has no such part, a dummy armor model, the body
 * renderer or the player model is handed out instead. Mesh, light, pitch and damage have an effect
 * here, while calls for armor, hand items and gestures do nothing.
 */
using System.Collections;
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Player;

/// <summary>Shows a block and nothing else.</summary>
public class BlockPlayerBody : TestableComponent, IBlockPlayerBody
{
    private readonly BlockPlayerBodyTemplate _template;

    public BlockPlayerBody(BlockPlayerBodyTemplate template) : base(new EngineSceneObject(template.SceneObject))
    {
        _template = template;
        // The same dummy fills all slots, so a lookup by armor type finds an entry, and a change
        // made through one entry shows in the others.
        var none = template.DummyArmorModel;
        ArmorModels = new Dictionary<ArmorType, ArmorModelTemplate[]>
        {
            [ArmorType.Boots] = [none, none],
            [ArmorType.Helmet] = [none],
            [ArmorType.ChestPlate] = [none, none, none],
            [ArmorType.Leggins] = [none, none],
            [ArmorType.Shield] = [none],
        };
    }

    public MeshRenderer BlockMeshRenderer => _template.BlockMeshRenderer;
    public AnimationEventHandler AnimationEventHandler => _template.AnimationEventHandler;
    public Animator Animator => _template.Animator;
    public IReadOnlyDictionary<ArmorType, ArmorModelTemplate[]> ArmorModels { get; }
    public Renderer BodyRenderer => _template.BodyRenderer;
    public PlayerBodyType BodyType => PlayerBodyType.Block;
    /// <summary>
    /// Only stored: no mesh or pose follows from it here.
    /// </summary>
    public ToolType CurrentToolType { get; set; }
    /// <summary>
    /// The body renderer again, so what is set through it lands on the body.
    /// </summary>
    public Renderer ElytraRenderer => _template.BodyRenderer;
    public Transform Head => _template.Head;
    public ArmorModelTemplate HeadItem => _template.DummyArmorModel;
    public ArmorModelTemplate Helmet => _template.DummyArmorModel;
    public SceneObject PlayerModel => _template.PlayerModel;
    public Transform ToolEndPoint => PlayerModel.Transform;
    public MeshRenderer ToolRenderer => _template.WeaponRenderer;
    /// <summary>
    /// This is the whole player model, so switching it off hides more than a tool.
    /// </summary>
    public SceneObject ToolSceneObject => PlayerModel;
    public VisibilityChecker VisibilityChecker => _template.VisibilityChecker;

    protected override bool SpecifyInitialization => false;

    public void EnableRenderer(bool isEnabled) => BlockMeshRenderer.Enabled = isEnabled;

    public void SetMesh(Mesh mesh) => BlockMeshRenderer.Mesh = mesh;

    /// <summary>
    /// Ends at the first step, since the constructor has already filled ArmorModels.
    /// </summary>
    public IEnumerator GetArmorModelsInitializer()
    {
        yield break;
    }

    /// <summary>
    /// Turns the model about X and shifts it to make up for the turn. At 0 degrees there is no
    /// shift; at 90 the sine is 1, so Z is minus one player height and Y is 0; at 180 the cosine is
    /// -1, so Y is one player height and Z is 0.
    /// </summary>
    public void SetBodyPitch(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Rotations.ToRadians);
        var model = _template.ModelTransform;
        model.LocalRotation = Rotations.FromEuler(angle, 0, 0);
        // Y and Z are set outright rather than added to, so repeated calls do not drift. X is
        // kept.
        model.LocalPosition = model.LocalPosition with
        {
            Y = MathF.Abs(MathU.Clamp(cos, -1, 0)) * GameConstants.PlayerHeight,
            Z = -GameConstants.PlayerHeight * sin
        };
    }

    public void SetLight(Color lightColor) => BlockMeshRenderer.SetColor(lightColor);

    /// <summary>
    /// The colour is ignored; a hit shows as particles instead.
    /// </summary>
    public void VisualizeDamage(Color color) => _template.HitParticles.Play();

    public void SetBodyRendererMaterial(Material material) => BodyRenderer.SharedMaterial = material;

    public void SetPlayerModelLocalRotation(Quaternion rotation) => PlayerModel.Transform.LocalRotation = rotation;

    /// <summary>
    /// Destroys the body and hands back an empty list, so the caller gets nothing further to
    /// release.
    /// </summary>
    public IList<IReleasable> Release()
    {
        Destroy();
        return [];
    }

    // A block has no hands, no clothes and no gestures.
    public void AnimateChargingBow(float normalizedTime)
    {
    }

    public void AnimateChargingCrossbow(float normalizedTime)
    {
    }

    public void KillTween()
    {
    }

    public void RotateElytra(float angle)
    {
    }

    public void SetElytraMaterial(IMaterialResources materialResources)
    {
    }

    public void SetHandItem(IMaterialResources materialResources, Item item, short metaData, int? rgb, bool enchanted)
    {
    }

    public void SetLayer(int newLayer)
    {
    }

    public void SetPlayerModelSkin(Texture? texture)
    {
    }

    public void SetHandAnimation(HandGesture handGesture)
    {
    }

    public void UpdateCurrentToolMesh()
    {
    }

    public void ChangeArmor(IMaterialResources materialResources, ArmorType armorSlot, ItemStack armorItemStack)
    {
    }
}
