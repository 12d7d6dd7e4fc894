using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Timing;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Entity;
using Voxmoor.View.Materials;

namespace Voxmoor.Module.Sales.View;

// Skins are photographed on a body, which goes afterwards: a list of them costs no more than a list of pictures.
public sealed partial class ShopItemListView
{
    private const int FrameCountUpdate = 2;
    private const int PictureSide = 256;

    /// <summary>In interface units.</summary>
    private const float PortraitHalfHeight = 38.75f;

    /// <summary>Bodies are heavy to build: a few tiles in each frame get theirs.</summary>
    private const int BodiesPerFrame = 3;

    /// <summary>No camera draws it. A body leaves it only for its own picture, so that none gets into another's.</summary>
    private const int WaitingLayer = 30;

    /// <summary>By plain light, the sides that are turned to the viewer would lie in the shade.</summary>
    internal static readonly GameEngine.Maths.Color PortraitLight = new(1.35f, 1.35f, 1.35f);

    private static long _turnsFrame;
    private static int _turns;

    private readonly IGenericFactory<IPlayerBody> _playerBodyFactory;
    private readonly IMaterialResources _materialResources;
    private IPlayerBody? _playerBody;
    private RenderTexture? _tempRenderTexture;
    private long _skinId;
    private int _frameCount = FrameCountUpdate;

    private void SetupSkinContainer(ShopItem offer)
    {
        _skinId = offer.ProductId ?? 0;
        Template.BackgroundFill.Color = offer.ProductId == _account.SkinId ? EquippedColor : MainColor;
        Template.SkinTexture.Alpha = 0;
        Template.Updated += TemplateOnUpdated;
    }

    private void TemplateOnUpdated()
    {
        if (_playerBody == null)
        {
            if (!TakeTurn())
                return;
            MakeBody();
        }

        if (_frameCount > 0)
        {
            _frameCount--;
            Photograph(_playerBody!);
            return;
        }

        DestroyBody();
    }

    private static bool TakeTurn()
    {
        if (_turnsFrame != FrameTime.FrameCount)
            (_turnsFrame, _turns) = (FrameTime.FrameCount, 0);
        return _turns++ < BodiesPerFrame;
    }

    private void MakeBody()
    {
        _playerBody = _playerBodyFactory.Create();
        _playerBody.SetBodyRendererMaterial(_materialResources.GetEntityMaterial(EntityMaterialType.Opaque, MaterialFeature.None));
        _playerBody.SetPlayerModelSkin(PlayerSkins.Get(_skinId).Texture);
        _playerBody.SetParent(Template.Skin);
        _playerBody.SetLocalScale(120);
        _playerBody.SetLocalPosition(0, -100, -50);
        _playerBody.SetLocalRotation(0, 195, 0);
        _playerBody.SetLight(PortraitLight);
        _playerBody.SetLayer(WaitingLayer);
        _tempRenderTexture ??= new RenderTexture(PictureSide, PictureSide);
        Template.SkinCamera.SceneObject.SetActive(true);
    }

    private void Photograph(IPlayerBody body)
    {
        var camera = Template.SkinCamera;
        // The camera measures in world units, of which a tile has fewer in a narrow window.
        camera.OrthographicSize = PortraitHalfHeight * UiExtensions.UIRoot.Transform.LocalScale.Y;
        body.SetLayer(Layers.Skin);
        camera.Target = _tempRenderTexture;
        camera.Render();
        camera.Target = null;
        body.SetLayer(WaitingLayer);
        Template.SkinTexture.MainTexture = _tempRenderTexture;
        Template.SkinTexture.Alpha = 1;
    }

    private void DestroyBody()
    {
        Template.Updated -= TemplateOnUpdated;
        Template.SkinCamera.SceneObject.SetActive(false);
        _playerBody?.Release();
        _playerBody = null;
        _frameCount = FrameCountUpdate;
    }
}
