/*
 * Chooses the materials of each chunklet and tells chunklets what the camera can see.
 * UpdateMaterials is where every path ends: after a new mesh, when the player moves, and when a
 * column's state changes. It derives a look from the column and a level from the distance, then
 * takes the matching list from a cache. Update runs on the engine's event, shows seams that are
 * ready and now and then refreshes visibility.
 */
using GameEngine.Graphics;
using GameEngine.Timing;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.View.Materials;

namespace Voxmoor.Controller.Map;

// What chunklets are drawn with. One place decides it from the state of their column: gray while the player's chunks stand
// out, else red or yellow where it is dangerous, else simpler with the distance.
public partial class ChunkletsController
{
    /// <summary>
    /// Counted in frames: at 60 frames a second, visibility is refreshed three times a second.
    /// </summary>
    private const int VisibilityInterval = 20;

    /// <summary>
    /// The upper bound for the bits in ListMaterials, which works only while the enum's values run
    /// from 0 without gaps.
    /// </summary>
    private static readonly int ChunkletMaterialTypeCount = Enum.GetValues<ChunkletMaterialType>().Length;

    // Few combinations exist, and meshes that look alike share their list.
    private readonly Dictionary<(int Types, Look Look, int Level), Material[]> _materialLists = [];
    private bool _isHighlighting;

    private enum Look
    {
        Plain,
        Gray,
        Warning,
        Dangerous,
    }

    public void UpdateLOD(Vector3i playerChunkletPosition)
    {
        _playerChunkletPosition = playerChunkletPosition;
        foreach (var (column, chunklets) in _chunkletsList)
        {
            // Only the plain look depends on the distance, so columns with another look keep their
            // materials.
            if (LookOf(column) == Look.Plain)
            {
                foreach (var chunklet in chunklets)
                    UpdateMaterials(column, chunklet);
            }
        }
    }

    public void SetChunkMaterial(IChunk chunk)
    {
        // Set before the loop, because LookOf reads it for each chunklet. Without highlighting it
        // becomes false for every column, which brings the other looks back.
        chunk.IsGrayscale = _isHighlighting && chunk.RentStatus != ChunkRentStatus.RentedByCurrentPlayer;
        foreach (var chunklet in chunk.Chunklets ?? [])
            UpdateMaterials(chunk, chunklet);
    }

    public void HighlightPlayersRentedChunks(bool enable)
    {
        _isHighlighting = enable;
        foreach (var (column, _) in _chunkletsList)
            SetChunkMaterial(column);
    }

    private static Look LookOf(IChunk column) => column.IsGrayscale ? Look.Gray : column.ChunkDangerType switch
    {
        ChunkDangerType.Warn => Look.Warning,
        ChunkDangerType.Dangerous => Look.Dangerous,
        _ => Look.Plain,
    };

    private void UpdateMaterials(IChunk column, IChunklet chunklet)
    {
        // A chunklet without a scene object, with an empty one or without material types has
        // nothing to draw; Show comes back here once it has a mesh.
        if (chunklet.IsDisposed || chunklet.ChunkletGO is not { IsEmpty: false, ChunkletMaterialTypes: > 0 and var types })
            return;
        var look = LookOf(column);
        var distance = Vector3i.Distance(chunklet.Position, _playerChunkletPosition);
        // The fraction is cut off, so nearby distances share a level. Other looks use 0, or the
        // cache would hold the same list once for each distance.
        var level = look == Look.Plain ? (int)(distance * GameConstants.LODCoefficient) : 0;
        // The dictionary has no lock, so calls must not overlap. The arrays are shared by many
        // chunklets and must not be changed.
        if (!_materialLists.TryGetValue((types, look, level), out var materials))
            _materialLists[(types, look, level)] = materials = ListMaterials(types, look, level);
        chunklet.SetMaterials(materials);
    }

    private Material[] ListMaterials(int types, Look look, int level)
    {
        var materials = new List<Material>();
        // Each type has its bit, and bit 0 is left out: types = 6 gives the materials of types 1
        // and 2, in this order.
        for (var type = 1; type < ChunkletMaterialTypeCount; type++)
        {
            if ((types & (1 << type)) != 0)
                materials.Add(Choose(_materialResources.GetChunkletMaterial((ChunkletMaterialType)type)));
        }

        return [.. materials];

        Material Choose(IChunkletMaterial set) => look switch
        {
            Look.Gray => set.GrayscaleMaterial,
            Look.Warning => set.WarnMaterial,
            Look.Dangerous => set.DangerousMaterial,
            _ => set[level],
        };
    }

    private void Update()
    {
        // Asked in each frame, since a seam can also become ready without a finished build, by its
        // time limit or by EndBorderChange.
        ShowReadySeams();
        UpdateVisibility();
    }

    /// <summary>Tells what the player could see. The engine decides by itself what it draws.</summary>
    private void UpdateVisibility()
    {
        if (FrameTime.FrameCount % VisibilityInterval != 0 || !_map.Ready || !_chunkletBuilder.IsReadyToBuild
            || Camera.Main is not { } camera)
        {
            return;
        }

        var frustum = camera.Frustum;
        foreach (var row in _map.Chunks.GridArray)
        {
            foreach (var column in row)
            {
                if (column?.Chunklets is { } chunklets)
                {
                    foreach (var chunklet in chunklets)
                        chunklet.UpdateVisibility(frustum);
                }
            }
        }
    }
}
