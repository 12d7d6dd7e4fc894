/*
 * Marks the block the player aims at by laying a pooled cube over each of its selection boxes.
 * HighlightBlock compares the block with the last one and rebuilds the cubes when it differs; with
 * a break time it also starts the cracks. The crack stages are pieces of one texture, chosen by
 * moving the offset of a single shared material, so the cubes change together. Timed tasks advance
 * the stages, and a running number makes tasks of an abandoned run do nothing.
 */
using GameEngine.Graphics;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Data;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Materials;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.View.Game;

/// <summary>Frames the boxes of one block; while the player digs, cracks grow on them in ten stages.</summary>
public sealed class BlockInteractionView : IBlockInteractionView
{
    private const string BreakTexturePrefix = "break_";
    private const int SpriteCount = 10;

    private readonly IMap _map;
    private readonly IMaterialResources _materialResources;
    private readonly Material _cubeCursorMaterial;
    private readonly Material _breakCursorMaterial;
    private readonly SceneObjectPool<ICubeCursor> _cubeCursorsPool;
    private Vector3i _oldSelectPosition;
    private BlockData _oldSelectedBlock;
    /// <summary>
    /// Grows with every Stop. A scheduled stage keeps the number it started under and gives up when
    /// the two differ, so tasks need not be cancelled.
    /// </summary>
    private int _sequence;

    public BlockInteractionView(IMap map, ISceneObjectPoolFactory poolFactory, IMaterialResources materialResources,
        [Resource("Materials/Cursor/CubeCursor")] Material cubeCursorMaterial, [Resource("Materials/Cursor/BreakCursor")] Material breakCursorMaterial)
    {
        (_map, _materialResources) = (map, materialResources);
        (_cubeCursorMaterial, _breakCursorMaterial) = (cubeCursorMaterial, breakCursorMaterial);
        _cubeCursorsPool = poolFactory.CreateCubeCursorPool();
        var first = Stage(0);
        // The scale is taken from stage 0 and later only the offset moves, so the pictures of the
        // stages must be equally large.
        _breakCursorMaterial.MainTextureScale = new Vector2(first.Width, first.Height);
    }

    public event Action<Rect>? BreakCursorChanged;

    /// <summary>
    /// True when a new block has been framed. A stub block, bedrock and a block that is framed
    /// already give false, even if cracks are started on the latter.
    /// </summary>
    public bool HighlightBlock(Vector3i position, float? breakTime)
    {
        var cell = _map.GetBlockData(position);
        if (cell.Id == Ids.StubBlockId)
            return false;
        // Metadata counts too, because the boxes depend on it: a block that changes its shape in
        // place is framed anew.
        if (position == _oldSelectPosition && cell.Id == _oldSelectedBlock.Id && cell.Metadata == _oldSelectedBlock.Metadata)
        {
            if (breakTime is { } time && cell.Id != Ids.BedrockId)
            {
                ShowCracks(time);
                foreach (var cursor in _cubeCursorsPool)
                    cursor.SetMaterial(_breakCursorMaterial);
            }

            return false;
        }

        // Must come before the new position is stored, as it resets the old one.
        HideBlockHighlighting();
        (_oldSelectPosition, _oldSelectedBlock) = (position, cell);
        if (cell.Id == Ids.BedrockId)
            return false;
        // Runs before the cubes are fetched, so the material shows stage 0 when they appear.
        if (breakTime is { } seconds)
            ShowCracks(seconds);
        foreach (var box in _map.GetBlock(position).GetSelectedBoundingBoxes(position, cell.Metadata))
        {
            var cursor = _cubeCursorsPool.Get();
            cursor.SetLocalScale(box.Size + Block.DefaultCursorSize);
            cursor.Obj.Transform.Position = box.Center;
            cursor.SetMaterial(breakTime == null ? _cubeCursorMaterial : _breakCursorMaterial);
        }

        return true;
    }

    public void HideBlockHighlighting()
    {
        _oldSelectPosition = Vector3i.Zero;
        _cubeCursorsPool.PutAll();
        Stop();
        // An empty rectangle tells listeners that there are no cracks now.
        BreakCursorChanged?.Invoke(default);
    }

    /// <summary>No further cracks.</summary>
    public void Stop() => _sequence++;

    public IList<IReleasable> Release()
    {
        // A task may still be pending; the new number keeps it from touching the material after
        // release.
        Stop();
        _cubeCursorsPool.PutAll();
        return [_cubeCursorsPool];
    }

    private void ShowCracks(float seconds)
    {
        // Ends the run before; the number must be copied after this, or the new run would cancel
        // itself.
        Stop();
        SetStage(0);
        // Without a positive time the block stays at stage 0.
        if (seconds <= 0)
            return;
        var sequence = _sequence;
        var start = System.Environment.TickCount64;
        ScheduleNext(1);

        void ScheduleNext(int stage)
        {
            if (stage >= SpriteCount)
                return;
            // Every stage is due at its own part of the time, however late the one before was.
            var due = start + (long)(seconds * 1000 * stage / SpriteCount);
            // With 2 seconds, stage 1 is due after 200 ms and stage 4 after 800 ms. If stage 3
            // comes late, at 650 ms, stage 4 waits just 150 ms. A stage that is overdue gets a
            // delay of 0, and after stage 9 nothing more is scheduled.
            Tasks.Map.Schedule(() =>
            {
                if (sequence != _sequence)
                    return;
                SetStage(stage);
                ScheduleNext(stage + 1);
            }, Math.Max(0, due - System.Environment.TickCount64));
        }
    }

    private void SetStage(int stage)
    {
        var rect = Stage(stage);
        _breakCursorMaterial.MainTextureOffset = new Vector2(rect.X, rect.Y);
        BreakCursorChanged?.Invoke(rect);
    }

    private Rect Stage(int stage) => _materialResources.GetBlockTextureRect($"{BreakTexturePrefix}{stage}");
}
