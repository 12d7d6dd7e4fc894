/*
 * Dresses a player figure for a preview: the skin goes to the base icon, while armour and the held
 * item are put on the PlayerBody with material resources handed in beforehand.
 * SetMaterialResources therefore has to come before InitPreview; without materials, changes of
 * armour and of the held item are skipped silently. Going back to the pool drops the materials, so
 * each reuse starts with SetMaterialResources again.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Module;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;
using Voxmoor.View.Materials;
using Voxmoor.View.Shared.PlayerIcon;

namespace Voxmoor.View.Game.Toolbox.ArmorWindow.Components;

public interface IArmorPlayerIcon : IPlayerIcon
{
    /// <param name="armors">In the order of the armour slots; none takes everything off.</param>
    void InitPreview(Texture? skin, IReadOnlyList<ItemStack>? armors, ItemStack selectedItem);

    void SetMaterialResources(IMaterialResources materialResources);

    void RefreshArmors(IReadOnlyList<ItemStack>? armors);
}

/// <summary>The figure of a player with everything that he wears and holds.</summary>
public sealed class ArmorPlayerIcon([Resource("View/Shared/PlayerIcon")] TestableSceneObject obj, IPlayerBody playerBody, IItemMeshBuilder itemMeshBuilder)
    : PlayerIcon(obj, playerBody), IArmorPlayerIcon
{
    private IMaterialResources? _materialResources;

    public void SetMaterialResources(IMaterialResources materialResources)
    {
        _materialResources = materialResources;
        PlayerBody.SetElytraMaterial(materialResources);
    }

    public void InitPreview(Texture? skin, IReadOnlyList<ItemStack>? armors, ItemStack selectedItem)
    {
        Initialize(skin);
        RefreshArmors(armors);
        selectedItem.Item.InitBuilder(itemMeshBuilder);
        SetHandItem(selectedItem.Item, selectedItem.Metadata, selectedItem.RGB, selectedItem.HasEnchantments);
    }

    public void SetHandItem(Item item, short metadata, int? rgb, bool enchanted)
    {
        if (_materialResources is not { } materials)
            return;
        PlayerBody.SetHandItem(materials, item, metadata, rgb, enchanted);
        // Asked only after the item was put in the hand, so that the gesture goes by what the body
        // reports with the new item.
        PlayerBody.SetHandAnimation(PlayerBody.CurrentToolType == ToolType.ChargedCrossbow ? HandGesture.StartAiming : HandGesture.NoGesture);
    }

    public void ChangeArmor(ArmorType type, ItemStack stack)
    {
        if (_materialResources is { } materials)
            PlayerBody.ChangeArmor(materials, type, stack);
    }

    public void RefreshArmors(IReadOnlyList<ItemStack>? armors)
    {
        if (armors == null)
        {
            // Null empties each slot in turn.
            foreach (var type in Enum.GetValues<ArmorType>())
                ChangeArmor(type, ItemStack.Empty);
        }
        else
        {
            // The index is the slot, so a list shorter than the slots leaves the rest as they
            // were, and an empty one, unlike null, changes nothing.
            for (var i = 0; i < armors.Count; i++)
                ChangeArmor(ArmorTypeExtensions.ToArmorType(i), armors[i]);
        }
    }

    public override void OnPutToPool()
    {
        _materialResources = null;
        base.OnPutToPool();
    }
}
