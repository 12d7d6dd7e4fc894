/*
 * Builds the meshes for rain, snow, splashes and the collider from the columns near the player,
 * and finds the place where rain is heard. Refresh calls UpdatePrecipitationMeshes first and
 * PlayRainSound after it. AddColumn sorts each column into the Quads buffers, and ToMesh pours
 * them into meshes and empties them for the next build. _center keeps the place of the last build,
 * which tells new columns from old ones.
 */
using System.Runtime.InteropServices;
using GameEngine.Graphics;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;
using Voxmoor.Signals.Sound;

namespace Voxmoor.Controller.Environment;

// The columns around the player: where rain and snow begin and end, and which one is heard.
public partial class WeatherController
{
    private const float DefaultPrecipitationHeight = 5;
    private const int PrecipitationRadius = 5;
    /// <summary>
    /// The square of PrecipitationRadius; change both together. OnHeightChanged measures with it
    /// too.
    /// </summary>
    private const int PrecipitationRadiusSqr = 25;

    /// <summary>
    /// An upright sheet half a block wide. Quads.Add needs exactly four corners, in order around
    /// the edge.
    /// </summary>
    private static readonly Vector3[] PrecipitationVertices =
        [new(0.25f, 0, 0), new(0.25f, DefaultPrecipitationHeight, 0), new(-0.25f, DefaultPrecipitationHeight, 0), new(-0.25f, 0, 0)];

    private static readonly Vector3[] SplashRainVertices =
        [new(0.5f, 0, -0.5f), new(0.5f, 0, 0.5f), new(-0.5f, 0, 0.5f), new(-0.5f, 0, -0.5f)];

    private readonly Quads _collider = new();
    private readonly Quads _rain = new();
    private readonly Quads _addedRain = new();
    private readonly Quads _snow = new();
    private readonly Quads _addedSnow = new();
    private readonly Quads _splashRain = new();
    private Vector3i _center;

    private void UpdatePrecipitationMeshes()
    {
        // ShowWeather must therefore set CurrentWeatherState before it calls Refresh, or nothing
        // would be built.
        if (CurrentWeatherState == pWeatherState.Clear)
            return;
        _weatherView.RemoveShapeMeshes();
        var player = PlayerBlock;
        for (var x = player.X - PrecipitationRadius; x <= player.X + PrecipitationRadius; x++)
        {
            for (var z = player.Z - PrecipitationRadius; z <= player.Z + PrecipitationRadius; z++)
            {
                // New means out of reach at the last build. After a step from X 10 to 11, the
                // column four blocks ahead at X 15 is new, since it was five away before.
                if (IsNear(player, x, z))
                    AddColumn(x, z, player.Y, isNew: !IsNear(_center, x, z));
            }
        }

        // Only after the loop, which compares with the previous place.
        _center = player;
        _weatherView.SetPrecipitationMesh(_snow.ToMesh(), _addedSnow.ToMesh(), WeatherType.Snow);
        _weatherView.SetPrecipitationMesh(_rain.ToMesh(), _addedRain.ToMesh(), WeatherType.Rain);
        _weatherView.SetSplashRainMesh(_splashRain.ToMesh());
        _weatherView.SetColliderMesh(_collider.ToMesh());
    }

    /// <summary>
    /// Leaves out the player's own column and everything from distance 5 on: offsets 4 and 2 give
    /// 20 and are near, 3 and 4 give 25 and are not.
    /// </summary>
    private static bool IsNear(Vector3i player, int x, int z) =>
        (player.X - x) * (player.X - x) + (player.Z - z) * (player.Z - z) is > 0 and < PrecipitationRadiusSqr;

    private void AddColumn(int x, int z, int playerY, bool isNew)
    {
        // The shift rounds down for negative coordinates too, where a division would round towards
        // zero and pick the wrong chunk.
        var chunk = _map.GetChunk(x >> Chunk.SIZE_X_BITS, z >> Chunk.SIZE_Z_BITS);
        if (chunk.IsStub || chunk.IsDisposed)
            return;
        var height = _map.GetPrecipitationHeight(new Vector3i(x, 0, z));
        var ground = new Vector3(x + 0.5f, height, z + 0.5f);
        // Starts one block above the ground or the player, whichever is higher: with ground at 60
        // and the player at 64, the sheet spans 65 to 70.
        var sky = ground with { Y = Math.Max(height, playerY) + 1 };
        // Dry columns get a collider as well, so this comes before the type is looked at.
        _collider.Add(SplashRainVertices, ground);
        switch (_weatherSettings.GetPrecipitationTypeForBlock(chunk, height))
        {
            case WeatherType.Snow:
                _snow.Add(PrecipitationVertices, sky);
                if (isNew)
                    _addedSnow.Add(PrecipitationVertices, sky);
                break;
            case WeatherType.Rain:
                _splashRain.Add(SplashRainVertices, ground);
                _rain.Add(PrecipitationVertices, sky);
                if (isNew)
                    _addedRain.Add(PrecipitationVertices, sky);
                break;
        }
    }

    /// <summary>Rain is heard where it falls nearest.</summary>
    private void PlayRainSound(pWeatherState state)
    {
        var player = PlayerBlock;
        var head = _playerController.HeadPosition3I;
        var best = int.MaxValue;
        Vector3i? nearest = null;
        // Searches the full square with the player's own column, unlike the round area that is
        // drawn.
        for (var x = player.X - PrecipitationRadius; x <= player.X + PrecipitationRadius; x++)
        {
            for (var z = player.Z - PrecipitationRadius; z <= player.Z + PrecipitationRadius; z++)
            {
                var chunk = _map.GetChunk(x >> Chunk.SIZE_X_BITS, z >> Chunk.SIZE_Z_BITS);
                if (chunk.IsStub || chunk.IsDisposed)
                    continue;
                var at = new Vector3i(x, _map.GetPrecipitationHeight(new Vector3i(x, 0, z)), z);
                var distance = head.DistanceSquared(at);
                // The distance is tested first, so the weather type is looked up only for columns
                // that could win. On a tie the first one found stays.
                if (distance >= best || _weatherSettings.GetPrecipitationTypeForBlock(chunk, at.Y) != WeatherType.Rain)
                    continue;
                best = distance;
                nearest = at;
            }
        }

        if (nearest is { } place)
        {
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.Rain, (Vector3)place, IsLoop: true,
                Volume: state == pWeatherState.Thunder ? 1 : 0.7f));
        }
        else
        {
            // Nothing but snow or dry land around, so a loop that began elsewhere must end.
            Publish(new StopPlayerSoundSignal(PlayerAudioType.Rain));
        }
    }

    private void DestroyMeshes()
    {
        // Each buffer keeps one mesh for life and refills it, so they are destroyed only here, on
        // release.
        foreach (var quads in new[] { _collider, _rain, _addedRain, _snow, _addedSnow, _splashRain })
            quads.Mesh.Destroy();
    }

    private sealed class Quads
    {
        private readonly List<Vector3> _vertices = [];
        private readonly List<int> _indices = [];

        public Mesh Mesh { get; } = new() { Name = "Weather" };

        public void Add(Vector3[] corners, Vector3 offset)
        {
            var s = _vertices.Count;
            foreach (var corner in corners)
                _vertices.Add(corner + offset);
            // Two triangles share the corners s and s + 2. The second quad starts at s = 4 and
            // adds 6, 5, 4, 7, 6, 4.
            _indices.AddRange([s + 2, s + 1, s, s + 3, s + 2, s]);
        }

        /// <summary>The next mesh begins without any.</summary>
        public Mesh ToMesh()
        {
            // Emptied first, so that no old triangle points past a shorter list of vertices. The
            // spans below look straight into the lists, which may be cleared only after both
            // calls.
            Mesh.Clear();
            Mesh.SetVertices(CollectionsMarshal.AsSpan(_vertices));
            Mesh.SetTriangles(CollectionsMarshal.AsSpan(_indices));
            _vertices.Clear();
            _indices.Clear();
            return Mesh;
        }
    }
}
