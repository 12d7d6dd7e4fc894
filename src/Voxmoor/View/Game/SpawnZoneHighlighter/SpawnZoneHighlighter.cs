/*
 * Sets up to four translucent walls around the spawn zone. UpdateAndShow asks the map for the
 * zone, moves the walls only if it has changed, then checks the chunks on both sides of each wall
 * to decide on its visibility, texture and colour. IsEnabled gates the result: true shows nothing
 * until the next UpdateAndShow, false hides at once. Opposite walls share a material, so what is
 * written to it for one holds for the other too.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Map;

namespace Voxmoor.View.Game.SpawnZoneHighlighter;

/// <summary>A wall of light on each side of the zone that borders on ordinary ground.</summary>
public sealed class SpawnZoneHighlighter : TestableComponent, ISpawnZoneHighlighter
{
    private const float SpawnZoneHighlighterHeight = 128;
    private const float TilesPerBlock = 2;
    private const float Gap = 0.05f;
    private const int ChunkSize = 16;

    private static readonly Color DefaultColor = Color.FromBytes(96, 249, 255) with { A = 110 / 255f };
    private static readonly Color NoBuildColor = new(1, 1, 1, 110 / 255f);

    [Specify("Back")] private readonly MeshRenderer _back = null!;
    [Specify("Forward")] private readonly MeshRenderer _forward = null!;
    [Specify("Left")] private readonly MeshRenderer _left = null!;
    [Specify("Right")] private readonly MeshRenderer _right = null!;

    private readonly Texture2D? _defaultTexture = ResourceLibrary.Load<Texture2D>("Images/SpawnZoneHighlighter");
    private readonly Texture2D? _noBuildTexture = ResourceLibrary.Load<Texture2D>("Images/SpawnZoneHighlighterNoBuild");
    private Vector2 _center;
    private Vector2i _size;
    private bool _isEnabled;

    /// <summary>
    /// The null! initialisers of the fields run before the base constructor, so they do not wipe
    /// the renderers it binds, and the body can use them.
    /// </summary>
    public SpawnZoneHighlighter([Resource("Game/SpawnZoneHighlighter")] TestableSceneObject obj) : base(obj)
    {
        foreach (var texture in new[] { _defaultTexture, _noBuildTexture })
        {
            // Repeat lets the image tile once MainTextureScale goes above 1; a texture that did
            // not load is skipped.
            if (texture != null)
                texture.Wrap = TextureWrap.Repeat;
        }
        // Opposite walls are alike.
        _back.SharedMaterial = _forward.SharedMaterial;
        _left.SharedMaterial = _right.SharedMaterial;
        Hide();
    }

    public bool IsEnabled
    {
        get => _isEnabled;
        set
        {
            _isEnabled = value;
            if (!value)
                Hide();
        }
    }

    public void Hide() => Enabled = false;

    public void UpdateAndShow(IMap map)
    {
        var zone = map.GetSpawnZoneCenterAndSize();
        var (center, size) = (zone.First, zone.Second);
        // The limit is on the square: a shift of less than 0.00001 counts as none.
        if (Vector2.DistanceSquared(center, _center) >= 1e-10f || size != _size)
        {
            Log.Info(() => $"SpawnZoneHighlighter - ShowAt() position: {center}; scale: {size}");
            (_center, _size) = (center, size);
            Place();
        }

        // Only after Place: each check starts from the wall's own position.
        Update(map, _left, new Vector3i(-1, 0, 0));
        Update(map, _right, new Vector3i(1, 0, 0));
        Update(map, _forward, new Vector3i(0, 0, 1));
        Update(map, _back, new Vector3i(0, 0, -1));
        Enabled = IsEnabled;
    }

    private void Place()
    {
        // The zone is given in chunks. With centre (1.5, 1.5) and size 3 by 3, x is 24 and width
        // 48: the left wall stands at 24 - 24 - 0.05 = -0.05, and its texture repeats 24 times
        // along and 64 times up.
        var (x, z) = (_center.X * ChunkSize, _center.Y * ChunkSize);
        var (width, depth) = (_size.X * ChunkSize, _size.Z * ChunkSize);
        const float middle = SpawnZoneHighlighterHeight / 2;
        Put(_left, new Vector3(x - width / 2f - Gap, middle - Gap, z - Gap), depth);
        Put(_right, new Vector3(x + width / 2f + Gap, middle + Gap, z + Gap), depth);
        Put(_forward, new Vector3(x + Gap, middle + Gap, z + depth / 2f + Gap), width);
        Put(_back, new Vector3(x - Gap, middle - Gap, z - depth / 2f - Gap), width);

        static void Put(MeshRenderer wall, Vector3 place, int length)
        {
            wall.Transform.LocalPosition = place;
            wall.Transform.LocalScale = new Vector3(length, SpawnZoneHighlighterHeight, 1);
            wall.SharedMaterial!.MainTextureScale = new Vector2(length, SpawnZoneHighlighterHeight) / TilesPerBlock;
        }
    }

    private void Update(IMap map, MeshRenderer wall, Vector3i outward)
    {
        var place = wall.Transform.Position;
        // One unit outward and inward from the middle of the wall: for a left wall at x = -0.05
        // these are -1.05 and 0.95, on either side of the border. This one pair of chunks decides
        // for the whole wall.
        var outer = map.GetChunk(Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(place + (Vector3)outward)));
        var inner = map.GetChunk(Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(place - (Vector3)outward)));
        var isShown = !outer.IsStub && !outer.IsSpawnChunk && inner.IsSpawnChunk;
        wall.SceneObject.SetActive(isShown);
        if (!isShown)
            return;
        wall.SharedMaterial!.MainTexture = inner.PermitsPvp ? _noBuildTexture : _defaultTexture;
        wall.SharedMaterial.Color = inner.PermitsPvp ? NoBuildColor : DefaultColor;
    }
}
