/*
 * Covers the screen with the texture of one block, either opaque and in grey or as a thin tint,
 * and can lay cracks over it. Show picks the look and remembers whether it is transparent;
 * SetBreakTexture depends on that and so belongs after it. Hide turns off both pictures, so the
 * next Show starts without cracks.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.View.Materials;
using Voxmoor.View.UIRootInheritor;

namespace Voxmoor.View.Game.Survival;

public interface IBlockBackgroundView : ITestableComponent, IReleasable
{
    /// <summary>
    /// The rectangle is the part of the texture to show, in UV units.
    /// </summary>
    void Show(Rect rect, bool transparent);

    void Hide();

    void SetBreakTexture(Rect rect);
}

/// <summary>The inside of a block, over the whole screen.</summary>
public sealed class BlockBackgroundView : TestableComponent, IBlockBackgroundView
{
    private const float WaterAlpha = 0.3f;
    private static readonly Color DefaultColor = new(0.5f, 0.5f, 0.5f);

    [Specify("Block")] private readonly TextureWidget _blockTexture = null!;
    [Specify("Block/Cracks")] private readonly TextureWidget _breakTexture = null!;
    private readonly IMaterialResources _materialResources;
    private bool _isTransparent;

    public BlockBackgroundView([Resource("View/Game/Survival/BlockBackground", ScenePath = HudPaths.Game)] TestableSceneObject obj,
        IUIRootInheritor uiRoot, IMaterialResources materialResources) : base(obj)
    {
        _materialResources = materialResources;
        _blockTexture.SetAnchor(uiRoot.Transform, 0, 0, 0, 0);
        _blockTexture.Color = DefaultColor;
        SetLocalScale(1);
        SetLocalPosition(0, 0, 250);
        Hide();
    }

    /// <summary>
    /// A transparent picture samples a single point: for a rectangle at (0.25, 0.5) sized 0.5 by
    /// 0.25 this is its centre (0.5, 0.625), which gives one even colour over the whole screen.
    /// </summary>
    public void Show(Rect rect, bool transparent)
    {
        Enabled = true;
        _isTransparent = transparent;
        // Water only tints: its pixels, as big as a fist, would look like dirt on the eyes.
        _blockTexture.UvRect = transparent ? new Rect(rect.Center.X, rect.Center.Y, 0, 0) : rect;
        _blockTexture.Material = _materialResources.GetUiMaterial(transparent ? UiMaterialType.Transparent : UiMaterialType.Opaque, MaterialFeature.None);
        // The colour belongs to this picture alone: others use the same material.
        _blockTexture.Color = transparent ? Color.White with { A = WaterAlpha } : DefaultColor;
    }

    public void Hide()
    {
        _breakTexture.SceneObject.SetActive(false);
        Enabled = false;
    }

    /// <summary>
    /// A default rectangle takes the cracks away; after a transparent Show the call does nothing.
    /// </summary>
    public void SetBreakTexture(Rect rect)
    {
        if (_isTransparent)
            return;
        _breakTexture.SceneObject.SetActive(rect != default);
        if (rect == default)
            return;
        _breakTexture.Material = _materialResources.GetUiMaterial(UiMaterialType.Transparent, MaterialFeature.None);
        _breakTexture.UvRect = rect;
    }

    public IList<IReleasable> Release()
    {
        Obj.Destroy();
        return [];
    }
}
