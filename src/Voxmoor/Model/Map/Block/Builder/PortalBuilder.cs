/*
 * Places one effect and one ad board for a portal instead of drawing its cells. Build recognises
 * the anchor cell and passes its position to the main thread, where Activate creates the effect on
 * first use and afterwards moves and resizes the same object. That object is the shared state
 * behind the position, visibility and deactivation methods, which have nothing to act on before
 * the first portal.
 */
using Testables.Interface;
using Voxmoor.Service.NativeAds;
using Voxmoor.View.Game.PortalSFX;
using Voxmoor.View.Map;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Adds nothing to the mesh: in the middle of a portal's lowest row it places the effect and a board.</summary>
public class PortalBuilder(
    IMaterialResources materialResources, IMeshDataFactory meshDataFactory,
    IGenericFactory<IPortalSFXSceneObject> portalSFXSceneObjectFactory, INativeAdsService nativeAdsService)
    : BlockBuilder(materialResources, meshDataFactory), IPortalBuilder
{
    /// <summary>
    /// Bounds the walk in each direction, so the opening is at most 20 cells to each side and 21
    /// high.
    /// </summary>
    private const int MaxReach = 20;

    private IPortalSFXSceneObject? _portalSFXSceneObject;

    public Vector3i? ChunkletPosition =>
        _portalSFXSceneObject == null ? null : Chunklet.ToChunkletPosition(_portalSFXSceneObject.WorldPosition);

    public override bool Build(BuildingData data)
    {
        if (IsNeedToBuild(data.WorldPos))
        {
            var position = data.WorldPos;
            // The action captures the position and not the building data, because it may run after
            // this build has ended.
            Tasks.Map.ExecInMain(() => Activate(position));
        }

        // True although nothing was added, since false would report the cell as hidden.
        return true;
    }

    public void CheckVisibility()
    {
        if (_portalSFXSceneObject is { } effect)
            effect.Enabled = !Map.GetChunk(Chunk.ToChunkPosition(effect.WorldPosition)).IsDisposed;
    }

    public void DeactivatePortal()
    {
        if (_portalSFXSceneObject is not { } effect)
            return;
        // The effect object is kept, and Activate switches it on again for the next portal.
        effect.Activated = false;
        effect.Enabled = false;
        nativeAdsService.Put(effect.WorldPosition);
    }

    /// <summary>
    /// Before the first portal the left side is null, which equals no position, so the answer is
    /// false.
    /// </summary>
    public bool IsPortalOnChunklet(Vector3i position) => ChunkletPosition == position;

    private void Activate(Vector3i position)
    {
        var effect = _portalSFXSceneObject ??= portalSFXSceneObjectFactory.Create();
        effect.Activated = true;
        effect.SetPortalPosition((Vector3)position);
        // Count leaves out the starting cell. The sides are distances from the anchor, but the
        // height needs the anchor added: two cells above it make 3.
        effect.SetOpening(
            Count(position, Vector3i.Left), Count(position, Vector3i.Right), 1 + Count(position, Vector3i.Up));
        effect.Enabled = true;
        nativeAdsService.Create(position, 0, NativeAdsPlacement.Portal);
    }

    /// <summary>
    /// In a lowest row of three, the outer cells lack a neighbour on one side, so just the middle
    /// one passes. Rows above fail because there is portal below them.
    /// </summary>
    private bool IsNeedToBuild(Vector3i position) =>
        IsPortal(position) && IsPortal(position + Vector3i.Up) && IsPortal(position + Vector3i.Right)
        && IsPortal(position + Vector3i.Left) && !IsPortal(position + Vector3i.Down);

    /// <summary>How far the portal reaches from a cell.</summary>
    private int Count(Vector3i position, Vector3i direction)
    {
        var count = 0;
        while (count < MaxReach && IsPortal(position + direction * (count + 1)))
            count++;
        return count;
    }

    private bool IsPortal(Vector3i cell) => Map.GetBlockData(cell).Id == BlockFactory.NetherPortalId;
}
