/*
 * Finds the block under the finger, marks it, and works out where a new block would go.
 * GetInteractionBlockInfoByFingerPosition casts the ray, CanInteractAtFingerPosition adds the
 * tests for reach and for entities in front, and HighlightBlock marks what passes.
 * CalculateBuildPosition turns a hit into the position and side that Build expects. The delayed
 * end of a short highlight is kept in one field, which has to be cancelled before another mark is
 * drawn.
 */
using GameEngine.Tweening;
using Voxmoor.Data;
using Voxmoor.Model.Common;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Controller.Game;

// What the player points at.
public partial class BlockInteractionController
{
    private const float TempHighlightSeconds = 0.25f;

    private Tween? _tempHighlight;

    /// <summary>
    /// Returns null for a dead or uninitialized player and when the ray meets nothing. Fluids are
    /// hit only if the caller asks for them and the item in hand is used on them.
    /// </summary>
    public RaycastBlockInfo? GetInteractionBlockInfoByFingerPosition(Vector2 finger, bool includeFluidBlocks)
    {
        if (!_playerController.IsAlive || !_playerController.Initialized)
            return null;
        var ray = _playerController.ScreenPointToRay(finger);
        var length = _playerController.InteractionLength;
        return includeFluidBlocks && CheckCollisionWithLiquids()
            ? _rayBoxCollisionService.IntersectBlockHighlightingBoxIncludingLiquids(ray, length)
            : _rayBoxCollisionService.IntersectBlockHighlightingBox(ray, length);
    }

    public bool CanInteractAtFingerPosition(Vector2 finger, float distanceToEntity, out RaycastBlockInfo info)
    {
        var pick = GetInteractionBlockInfoByFingerPosition(finger, true);
        info = pick.GetValueOrDefault();
        // An entity at the same distance as the block or nearer wins. After a miss, info holds
        // only default values, so it is of use only when the method returns true.
        if (pick == null || distanceToEntity <= info.HitDistance || !IsBlockInsideInteractionRadius(info.BlockPosition))
            return false;
        var cell = _map.GetBlockData(info.BlockPosition);
        var block = _map.GetBlock(cell.Id);
        if (block.IsEmpty)
            return false;
        var boxes = block.GetSelectedBoundingBoxes(info.BlockPosition, cell.Metadata);
        // A block without selection boxes has nothing to test against and is accepted.
        return boxes.Length == 0 || _playerController.CanInteractWithBlock(boxes);
    }

    /// <summary>
    /// If no block may be marked, the digging stops too, which also hides the old mark. Selected
    /// then reports false, unless the player is eating.
    /// </summary>
    public void HighlightBlock(bool state, Vector2 finger, float distanceToEntity)
    {
        _tempHighlight?.Kill();
        var isNew = false;
        if (state && MapEditPermission == InteractionResult.Success && CanInteractAtFingerPosition(finger, distanceToEntity, out var info))
            isNew = _view.HighlightBlock(info.BlockPosition, null);
        else
            DigStop();

        if (_eatTime <= 0)
            Selected?.Invoke(isNew);
    }

    public void TempHighlightBlock(Vector3i blockPosition)
    {
        // Without a break time the block is only marked, not shown as breaking.
        _view.HighlightBlock(blockPosition, null);
        // The next mark ends this wait, or it would be hidden too early.
        _tempHighlight?.Kill();
        _tempHighlight = Tweens.Call(TempHighlightSeconds, _view.HideBlockHighlighting);
    }

    /// <summary>
    /// Also writes the side into info, and Build needs that same side. A hit on top of stone at
    /// (3,10,3) gives (3,11,3); on a replaceable block it gives (3,10,3) itself.
    /// </summary>
    public Vector3i CalculateBuildPosition(ref RaycastBlockInfo info)
    {
        var hit = info.BlockPosition;
        info.Side = _rayBoxCollisionService.GetBlockSide(info.HitPoint, hit);
        // Sneaking at an edge, the player builds in front of it.
        if (_playerController.IsSneaking && info.Side == CardinalDirections.Top &&
            _playerController.GetPlayerDirection() is var ahead && _map.GetBlock(hit + ahead).IsEmpty)
        {
            info.Side = ahead;
        }

        return ShouldReplace(_map.GetBlockData(hit)) ? hit : hit + info.Side;
    }

    public void ShowBlockBackgroundTexture()
    {
        var id = _playerController.GetCollisionBlock();
        // Block id 0 leaves the default face, which hides the texture.
        var face = id == 0 ? default : _map.GetBlock(id).GetPreviewFace(CubeFace.Front, 0);
        if (face != default)
            _blockBackgroundController.Value.Show(face, id == Ids.WaterId);
        else
            HideBlockBackgroundTexture();
    }

    public void HideBlockBackgroundTexture()
    {
        // Checks HasValue first, so that hiding doesn't create a background that was never shown.
        if (_blockBackgroundController is { HasValue: true, Value: { IsShown: true } background })
            background.Hide();
    }

    private void ViewOnBreakCursorChanged(Rect rect)
    {
        if (_blockBackgroundController is { HasValue: true, Value: { IsShown: true } background })
            background.SetBreakTexture(rect);
    }

    /// <summary>Holds something that is used on fluids.</summary>
    private bool CheckCollisionWithLiquids() =>
        _playerController.CurrentItem.Item.Id is Ids.BucketEmptyId or Ids.LilyPadId or Ids.GlassBottleId or Ids.BoatId;

    /// <summary>Grass, snow and the like make room for what is built.</summary>
    private bool ShouldReplace(BlockData cell)
    {
        var block = _map.GetBlock(cell.Id);
        // Bone meal is meant for the grass itself, so the grass must stay the hit block and not
        // become the build position. Liquids stay the hit block in the same way, which lets an
        // empty bucket scoop them up.
        var replaces = block.IsReplaceable(cell.Metadata) && !block.Material.IsLiquid &&
                       block.Material.MaterialType != BlockMaterialType.Fire &&
                       !(cell.Id == Ids.GrassId && IsHoldingBoneMeal);
        // A full bucket pours into any block that isn't solid, even where the rule above says no.
        return replaces || !block.IsSolid && _playerController.CurrentItem.Item.Id is Ids.BucketWaterId or Ids.BucketLavaId;
    }

    /// <summary>
    /// The id alone isn't enough, since dyes share it and differ by metadata.
    /// </summary>
    private bool IsHoldingBoneMeal => _playerController.CurrentItem is { Item.Id: Ids.Dye, Metadata: 15 };
}
