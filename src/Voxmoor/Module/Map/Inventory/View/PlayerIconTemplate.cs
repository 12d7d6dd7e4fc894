/*
 * Puts the injected player body into a window and dresses it from the player's current state.
 * Injection and enabling can come in either order: Initialize refreshes if the window is already
 * active, and OnEnabled refreshes if the body is already there. After that, signals for armour
 * slots and status effects update single parts of the figure while the window is active.
 */
using GameEngine.Injection;
using GameEngine.Scene;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.View.Entity;
using Voxmoor.View.Materials;
using Zorv.View;

namespace Voxmoor.Module.Map.Inventory.View;

/// <summary>The player's own figure in a window, walking in what he wears.</summary>
public sealed class PlayerIconTemplate : BaseTemplate
{
    private const float WalkSpeed = 0.35f;

    /// <summary>
    /// Null until Initialize has run, which is how OnEnabled knows that it came first and must
    /// leave the work to Initialize.
    /// </summary>
    private IPlayerBody? _playerBody;
    private IPlayer _player = null!;
    private IAccount _account = null!;
    private IMaterialResources _materialResources = null!;

    public SceneObject ModelContainer { get; set; } = null!;

    [Inject]
    public void Initialize(IPlayerBody playerBody, IPlayer player, IAccount account, IMaterialResources materialResources)
    {
        (_playerBody, _player, _account, _materialResources) = (playerBody, player, account, materialResources);
        playerBody.SetParent(ModelContainer);
        playerBody.SetLocalPosition(Vector3.Zero);
        playerBody.SetLocalRotation(Quaternion.Identity);
        playerBody.SetLocalScale(1);
        playerBody.SetLayer(ModelContainer.Layer);
        Subscribe<MyInventorySlotUpdatedSignal>(signal =>
        {
            // A signal skipped while the window is hidden isn't lost, because OnEnabled does a
            // full Refresh. The slot must be known as an armour slot before it is converted to one
            // below.
            if (!IsActiveAndEnabled || !PlayerInventory.IsArmorSlot(signal.Slot))
                return;
            ChangeArmor(PlayerInventory.ToArmorSlot(signal.Slot).ToArmorType(), signal.ItemStack);
            UpdateHandItem();
        });
        Subscribe<StatusEffectsUpdatedSignal>(_ =>
        {
            if (IsActiveAndEnabled)
                UpdateModelRenderer();
        });
        if (IsActiveAndEnabled)
            Refresh();
    }

    protected override void OnEnabled()
    {
        if (_playerBody != null)
            Refresh();
    }

    private void Refresh()
    {
        _playerBody!.Animator.SetFloat(AnimatorParams.MovementSpeedMultiplier, WalkSpeed);
        UpdateModelRenderer();
        _playerBody.SetElytraMaterial(_materialResources);
        _playerBody.SetBodyRendererMaterial(_materialResources.GetEntityMaterial(EntityMaterialType.Opaque, MaterialFeature.None));
        _playerBody.SetPlayerModelSkin(PlayerSkins.Get(_account.SkinId).Texture);
        var armor = _player.Inventory.ArmorInventory;
        // The index in the armour inventory is itself the armour type. Empty places are passed on
        // too, so that a piece taken off while the window was hidden doesn't stay on the figure.
        for (var i = 0; i < armor.Length; i++)
            ChangeArmor(i.ToArmorType(), armor[i]);
        UpdateHandItem();
    }

    /// <summary>
    /// Switches off the body renderer's scene object alone; armour and the hand item are set
    /// elsewhere.
    /// </summary>
    private void UpdateModelRenderer() => _playerBody!.BodyRenderer.SceneObject.SetActive(!_player.HasStatusEffect(pStatusEffectType.Invisibility));

    private void ChangeArmor(ArmorType type, ItemStack stack) => _playerBody!.ChangeArmor(_materialResources, type, stack);

    private void UpdateHandItem()
    {
        var item = _player.CurrentItem;
        _playerBody!.SetHandItem(_materialResources, item.Item, item.Metadata, item.RGB, item.HasEnchantments);
        // CurrentToolType is read after SetHandItem, so that the gesture goes with the item just
        // put in the hand. Any tool but a charged crossbow resets the gesture.
        _playerBody.SetHandAnimation(_playerBody.CurrentToolType == ToolType.ChargedCrossbow ? HandGesture.StartAiming : HandGesture.NoGesture);
    }
}
