/*
 * Keeps highlighters by world position: Create adds one, Put takes one away, and
 * PutAllAndStopService clears them all and ends the effect.
 */
using System.Collections.Concurrent;
using Voxmoor.Model.Map.Block;
using Voxmoor.View.Map;

namespace Voxmoor.Service.ChestHighlighter;

/// <summary>Chests that draw the eye. Main thread only.</summary>
public interface IChestHighlighterService
{
    ConcurrentDictionary<Vector3i, IChestHighlighterSceneObject> ChestHighlighters { get; }

    void Create(Vector3i worldPosition, Block block, byte metadata);

    void Put(Vector3i position);

    void PutAllAndStopService();
}
