/*
 * Marks chests with pooled scene objects, one for each world position, and lets an outline on the
 * main camera pulse while there are any. Create rents an object, starts the outline if needed and
 * places the object over the block. Put gives it back, and when the last one goes,
 * PutAllAndStopService ends the pulse and removes the outline.
 */
using System.Collections.Concurrent;
using GameEngine.Graphics;
using GameEngine.Tweening;
using Voxmoor.Model.Map.Block;
using Voxmoor.View.Factory;
using Voxmoor.View.Map;
using Voxmoor.View.Materials;

namespace Voxmoor.Service.ChestHighlighter;

public class ChestHighlighterService(
    IPoolableFactory<IChestHighlighterSceneObject> sceneObjectFactory, IMaterialResources materialResources) : IChestHighlighterService
{
    private const float OutlineMaxScale = 1.65f;
    private const float PulseSeconds = 2;

    private OutlineEffect? _outline;
    private Tween? _pulse;

    public ConcurrentDictionary<Vector3i, IChestHighlighterSceneObject> ChestHighlighters { get; } = new();

    public void Create(Vector3i worldPosition, Block block, byte metadata)
    {
        if (ChestHighlighters.ContainsKey(worldPosition))
            return;
        var highlighter = sceneObjectFactory.Create();
        ChestHighlighters[worldPosition] = highlighter;
        highlighter.Renderer.SharedMaterials = [materialResources.ChestHighlightMaterial];
        StartOutline();
        // The mesh turns about its corner.
        var (yaw, offset) = block.GetDirection(metadata, worldPosition) switch
        {
            CardinalDirections.South => (180, new Vector3(1, 0, 1)),
            CardinalDirections.East => (90, new Vector3(0, 0, 1)),
            CardinalDirections.West => (-90, new Vector3(1, 0, 0)),
            _ => (0, Vector3.Zero),
        };
        // Turned by 180 degrees about its corner, a mesh one block wide covers -1 to 0 on x and z;
        // the offset (1, 0, 1) brings it back over its block.
        highlighter.Init(block, (Vector3)worldPosition + offset, yaw);
    }

    public void Put(Vector3i position)
    {
        if (!ChestHighlighters.TryRemove(position, out var highlighter))
            return;
        sceneObjectFactory.Put(highlighter);
        if (ChestHighlighters.IsEmpty)
            PutAllAndStopService();
    }

    public void PutAllAndStopService()
    {
        sceneObjectFactory.PutAll();
        ChestHighlighters.Clear();
        // The pulse writes to the outline, so it ends before the outline is destroyed.
        _pulse?.Kill();
        _pulse = null;
        _outline?.Destroy();
        _outline = null;
    }

    /// <summary>Without a camera the next chest tries again.</summary>
    private void StartOutline()
    {
        // An outline that is no longer alive counts as none, so the next chest puts a new one on
        // the current camera.
        if (_outline is { IsAlive: true } || Camera.Main is not { } camera)
            return;
        // The tween captures this local, not the field, so it keeps to its own component when the
        // field changes.
        var outline = _outline = camera.SceneObject.AddComponent<OutlineEffect>();
        outline.BlurShift = 1.75f;
        outline.DilateShift = 0;
        _pulse?.Kill();
        _pulse = Tweens.To(() => outline.DilateShift, value => outline.DilateShift = value, OutlineMaxScale, PulseSeconds)
            .SetEase(Ease.InOutFlash).SetLoops(-1, backAndForth: true);
    }
}
