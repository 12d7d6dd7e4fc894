using System.Collections;
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <summary>
/// The figure of a player: the usual one, or the block that a disguised player shows. Callers tell it what to show; it
/// never asks the player's model.
/// </summary>
public interface IPlayerBody : ITestableComponent, IReleasable
{
    AnimationEventHandler AnimationEventHandler { get; }
    Animator Animator { get; }

    /// <summary>The pieces that each kind of armour consists of.</summary>
    IReadOnlyDictionary<ArmorType, ArmorModelTemplate[]> ArmorModels { get; }

    Renderer BodyRenderer { get; }
    PlayerBodyType BodyType { get; }

    /// <summary>What the hand shows.</summary>
    ToolType CurrentToolType { get; set; }

    Renderer ElytraRenderer { get; }
    Transform Head { get; }

    /// <summary>A pumpkin or a mob's head, worn as a helmet.</summary>
    ArmorModelTemplate HeadItem { get; }

    ArmorModelTemplate Helmet { get; }
    SceneObject PlayerModel { get; }

    /// <summary>Where arrows start.</summary>
    Transform ToolEndPoint { get; }

    MeshRenderer ToolRenderer { get; }
    SceneObject ToolSceneObject { get; }
    VisibilityChecker VisibilityChecker { get; }

    /// <param name="normalizedTime">1 is fully drawn.</param>
    void AnimateChargingBow(float normalizedTime);

    void AnimateChargingCrossbow(float normalizedTime);

    /// <summary>Fills <see cref="ArmorModels"/> step by step, so that several frames can share the work.</summary>
    IEnumerator GetArmorModelsInitializer();

    void KillTween();

    /// <summary>Opens the wings, in degrees.</summary>
    void RotateElytra(float angle);

    /// <summary>Lays the figure forward; 0 stands, 90 lies.</summary>
    void SetBodyPitch(float angle);

    void SetElytraMaterial(IMaterialResources materialResources);

    void SetHandItem(IMaterialResources materialResources, Item item, short metaData, int? rgb, bool enchanted);

    void SetLayer(int newLayer);

    void SetLight(Color lightColor);

    void SetPlayerModelSkin(Texture? texture);

    void SetHandAnimation(HandGesture handGesture);

    /// <summary>Shows <see cref="CurrentToolType"/>, held as such a tool is.</summary>
    void UpdateCurrentToolMesh();

    /// <summary>Flashes red, and goes back to a colour.</summary>
    void VisualizeDamage(Color color);

    void SetBodyRendererMaterial(Material material);

    void SetPlayerModelLocalRotation(Quaternion rotation);

    void ChangeArmor(IMaterialResources materialResources, ArmorType armorSlot, ItemStack armorItemStack);
}
