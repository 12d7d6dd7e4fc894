/*
 * Shows a skin on a player body inside the dialog and lets the pointer turn it. SetShopItem calls
 * SetupSkinContainer for skins, and RotateSkin runs on each update of the template. The body is
 * made for the first skin and reused for later ones.
 */
using GameEngine.Input;
using GameEngine.Scene;
using GameEngine.Timing;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.View.Entity;

namespace Voxmoor.Module.Sales.View;

// Skins are worn by a body that the player can turn.
public sealed partial class BuyShopItemDialog
{
    private const float RotationSpeed = -1000;

    /// <summary>Pointers move by pixels, and this much of the speed's axis is one.</summary>
    private const float AxisPerPixel = 0.05f;

    private IPlayerBody? _playerBody;

    /// <summary>
    /// Must run after SetShopItem has reset the buttons, because for an owned skin it puts the
    /// equip button in the place of the buy button.
    /// </summary>
    private void SetupSkinContainer(ShopItem item, bool purchased)
    {
        _playerBody ??= MakeBody();
        _playerBody.SetBodyRendererMaterial(_materialResources.GetEntityMaterial(EntityMaterialType.Opaque, MaterialFeature.None));
        _playerBody.SetPlayerModelSkin(PlayerSkins.Get(item.ProductId ?? 0).Texture);
        // Undoes what the player has turned, so each filling starts from the front.
        _playerBody.SetPlayerModelLocalRotation(Quaternion.Identity);
        if (!purchased)
            return;
        Template.BuyButton.Enabled = false;
        Template.EquipButton.Enabled = true;
        // The skin already worn can't be equipped again.
        Template.EquipButton.SetClickable(item.ProductId != _account.SkinId);
    }

    private IPlayerBody MakeBody()
    {
        var body = _playerBodyFactory.Create();
        body.SetParent(Template.Skin);
        body.SetLocalScale(300);
        body.SetLocalPosition(0, -290, -50);
        // This turns the whole body. RotateSkin turns the model inside it, so resetting the model
        // keeps this direction.
        body.SetLocalRotation(0, 180, 0);
        body.SetLight(ShopItemListView.PortraitLight);
        body.SetLayer(Layers.Ui);
        return body;
    }

    /// <summary>
    /// Turns by the horizontal movement of a pressed pointer. Moving 10 pixels in a frame of 0.02
    /// seconds gives 10 * 0.05 * -1000 * 0.02 = -10 for the angle around y.
    /// </summary>
    private void RotateSkin()
    {
        if (_item is { IsSkin: true } && _playerBody is { } body && PrimaryPointer.IsDown)
            body.PlayerModel.Transform.LocalRotation *= Rotations.FromEuler(0, PrimaryPointer.Delta.X * AxisPerPixel * RotationSpeed * FrameTime.DeltaTime, 0);
    }
}
