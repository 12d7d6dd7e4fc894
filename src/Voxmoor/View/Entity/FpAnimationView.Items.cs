/*
 * Decides what mesh, material and pose the two hands show. UpdateHandItem clears the right hand
 * and then takes one of three paths: bare hand, tool, or a mesh built by the item itself. Place
 * poses the model, and the Grip corrects that pose where needed. _currentToolId remembers the
 * outcome for the skin, visibility and light updates, so it must be set before any of them run.
 * ChangeArmor handles the left-hand shield and the pumpkin overlay separately.
 */
using Voxmoor.Data;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;

namespace Voxmoor.View.Entity;

// What the hands hold.
public partial class FpAnimationView
{
    private static readonly Log Log = LogGroup.Entity.GetLogger();

    // Without these, tools alone would stand in the picture: things without a handle would hang over its edge.
    private static readonly Vector3 GripOfBlocks = new(-0.1f, 0.35f, 0);
    private static readonly Vector3 GripOfLoadedCrossbows = new(0, 0.65f, 0);

    // A flat thing stands nearly upright and rises from the corner of the view, whatever its own corrections say.
    private static readonly Vector3 PlaceOfFlatThings = new(-0.35f, 0.68f, -0.8f);
    private static readonly Quaternion TurnOfFlatThings = Rotations.FromEuler(8, 22, 2);

    /// <summary>The light on what shines by itself; more than white, since the side that the player sees is a shaded one.</summary>
    private static readonly Color OwnGlow = new(1.4f, 1.35f, 1.25f);

    /// <summary>
    /// Id of the item shown in the right hand, or 0 for the bare hand.
    /// </summary>
    private int _currentToolId;

    private bool PumpkinBlurIsShown => _pumpkinBlur is { IsShown: true };

    public void UpdateHandItem()
    {
        // The paths below set just what they need, so all is cleared first; otherwise a tool's
        // particle mesh or a flat item's grip would stay on the next block.
        _playerHand.ModelRenderer.Mesh = null;
        _playerHand.ParticleRenderer.Mesh = null;
        (_playerHand.Grip.LocalPosition, _playerHand.Grip.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        // A change of item in the middle of a draw must not leave the drawing clip moving the new
        // item.
        if (_player.RangeWeaponIsCharging)
            Hand.Stop();
        var stack = _player.CurrentItem;
        if (stack.IsEmpty || _player.IsPipetteActivated)
        {
            // The pipette shows the bare hand even when the current stack holds something. The id
            // is zeroed before SetSkin, whose visibility check reads it: an invisible player's
            // empty hand must vanish.
            Place(Vector3.Zero, EmptyHandRotation, Vector3.One);
            _currentToolId = 0;
            SetSkin();
            return;
        }

        _currentToolId = stack.Item.Id;
        UpdateVisibility();
        // A crossbow counts as loaded when its stack carries an RGB value; it then gets its own
        // position, rotation and grip, but keeps the item's scale.
        var isLoadedCrossbow = stack.Item.Id == Ids.CrossbowId && stack.RGB.HasValue;
        Place(
            isLoadedCrossbow ? ItemCrossbow.FPOffsetPosition : stack.Item.HandViewItemCorrectionPosition,
            isLoadedCrossbow ? ItemCrossbow.FPRotation : Rotations.FromEuler(stack.Item.HandViewItemCorrectionRotate),
            stack.Item.HandViewItemCorrectionScale);
        if (ToolCollection.Types.TryGetValue(stack.Item.Id, out var type))
        {
            if (isLoadedCrossbow)
                _playerHand.Grip.LocalPosition = GripOfLoadedCrossbows;
            SetToolMesh(stack, type);
            return;
        }

        var mesh = stack.Item.BuildMesh(stack.Metadata, stack.RGB, _playerHand.ModelRenderer, stack.HasEnchantments);
        _playerHand.ModelRenderer.Mesh = mesh;
        // Flat items are turned by their bounds, after Place has posed the model that HoldUpright
        // reads.
        if (stack.Item.InventoryBlockType == InventoryBlockType.Flat)
            HoldUpright(mesh.Bounds);
        else
            _playerHand.Grip.LocalPosition = GripOfBlocks;
        // Their mesh has its middle at the origin, where other blocks have their corner.
        if (stack.Item.InventoryBlockType == InventoryBlockType.Stairs)
            _playerHand.Grip.LocalPosition -= stack.Item.HandViewItemCorrectionPosition;
        UpdateLightLevel();
    }

    public void UpdateSkin()
    {
        // Skin goes on the bare hand alone. With an item in hand the renderer carries that item's
        // material, which SetSkin would replace.
        if (_currentToolId == 0)
            SetSkin();
        else
            UpdateVisibility();
    }

    public void ChangeArmor(ItemStack[] armors)
    {
        var isPumpkinWorn = armors[ArmorType.Helmet.ToArmorSlot()].Item.BlockId == Ids.PumpkinId;
        // Acts on a change only, so putting on other armour doesn't show or close the overlay
        // again.
        if (isPumpkinWorn != PumpkinBlurIsShown)
            PumpkinPutOn(isPumpkinWorn);
        EquipLeftShield(armors[ArmorType.Shield.ToArmorSlot()]);
    }

    private void SetToolMesh(ItemStack stack, ToolType type)
    {
        // An id listed as a tool whose item is of another class leaves the hand without a mesh, as
        // UpdateHandItem has already cleared it.
        if (stack.Item is not ItemTool)
        {
            Log.Warn($"Tool with id: {stack.Item.Id} not found in ItemSet!!!");
            return;
        }

        ToolLook.Of(stack.Item, type, stack.RGB, _materialResources, _toolMeshFactory)
            .ApplyTo(_playerHand.ModelRenderer, _playerHand.ParticleRenderer, _materialResources, stack.HasEnchantments);
    }

    private void SetSkin()
    {
        _handBuilder.UpdateSkin();
        var renderer = _playerHand.ModelRenderer;
        // Drops the renderer properties that the previous item left, before the hand's material
        // and colour go on.
        renderer.Properties.Clear();
        renderer.SharedMaterials = [_materialResources.HandChunkletMaterial.Material];
        renderer.SetColor(_player.LightColor);
        renderer.Mesh = _emptyHandMesh;
        _playerHand.ParticleRenderer.Mesh = null;
        UpdateVisibility();
    }

    /// <summary>An invisible player's hand is hidden unless it holds something; a spectator's always.</summary>
    private void UpdateVisibility() => _playerHand.ModelSceneObject.SetActive(
        _enabled && !_player.SpectatorModeEnabled && (!_player.Invisibility || _currentToolId != 0));

    private void Place(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        var model = _playerHand.ModelSceneObject.Transform;
        (model.LocalPosition, model.LocalRotation, model.LocalScale) = (position, rotation, scale);
    }

    private void HoldUpright(Bounds bounds)
    {
        var model = _playerHand.ModelSceneObject.Transform;
        // Cancels the model's own rotation: this turn followed by that rotation gives
        // TurnOfFlatThings. The position below subtracts the turned model offset in the same way,
        // so the model's origin ends at the chosen place.
        var turn = TurnOfFlatThings * Quaternion.Inverse(model.LocalRotation);
        // What fills the lower part of its picture only would lie below the screen's edge.
        var rise = MathF.Max(0, MathF.Min(0.46f - bounds.Max.Y, -0.2f - bounds.Min.Y));
        // The rise stops when the top reaches 0.46 or the bottom reaches -0.2, whichever comes
        // first. Bounds from -0.5 to 0 give min(0.46, 0.3), a rise of 0.3; bounds from -0.5 to 0.5
        // give min(-0.04, 0.3), which is cut to 0.
        var place = PlaceOfFlatThings + new Vector3(0, rise, 0);
        (_playerHand.Grip.LocalRotation, _playerHand.Grip.LocalPosition) = (turn, place - Vector3.Transform(model.LocalPosition, turn));
    }

    private void PumpkinPutOn(bool isPutOn)
    {
        // The overlay is created when first worn and reused afterwards; closing one that was never
        // created does nothing.
        if (isPutOn)
            (_pumpkinBlur ??= _pumpkinBlurFactory.Create()).ShowView();
        else
            _pumpkinBlur?.CloseView();
    }

    private void EquipLeftShield(ItemStack stack)
    {
        var isShield = stack.Item.Id == Ids.ShieldId;
        LeftHand.SceneObject.SetActive(isShield);
        var renderer = _playerHand.LeftHandModelRenderer;
        // The RGB value of the stack picks the shield's mesh here, and its texture and tint below.
        renderer.Mesh = isShield ? _toolMeshFactory[ItemShield.GetSkinTypeFromRGB(stack.RGB)] : null;
        if (!isShield)
            return;
        renderer.SharedMaterials = [_materialResources.GetToolArmorMaterial(stack.HasEnchantments ? MaterialFeature.Enchantment : MaterialFeature.None)];
        var rect = _materialResources.GetToolArmorTextureRect(ItemShield.GetTextureName(stack.RGB));
        // Scale goes first and offset second: a rect of width 0.25 at X 0.5 maps U from 0..1 to
        // 0.5..0.75.
        renderer.SetTextureScaleOffset(new Vector4(rect.Width, rect.Height, rect.X, rect.Y));
        renderer.SetAddColor(ItemShield.GetColor(stack.RGB));
        var model = _playerHand.LeftHandModelSceneObject.Transform;
        model.LocalPosition = stack.Item.HandViewItemCorrectionPosition;
        model.LocalRotation = Rotations.FromEuler(stack.Item.HandViewItemCorrectionRotate);
        model.LocalScale = stack.Item.HandViewItemCorrectionScale;
    }
}
