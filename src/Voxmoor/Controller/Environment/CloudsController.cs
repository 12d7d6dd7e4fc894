/*
 * Builds a fixed number of clouds around the player and lets them drift along X. BuildClouds
 * queues BuildAll on the main thread, which makes the clouds the first time and replaces them in
 * place afterwards; Update then moves them and swaps those that leave the sky. Positions are
 * handled relative to _skyCenter, which follows the player, and are turned into local coordinates
 * only in Build. Release clears enabled, which stops both Update and a build still waiting in the
 * queue.
 */
using GameEngine.Graphics;
using GameEngine.Timing;
using Testables;
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Model.Environment;
using Voxmoor.View.Environment;
using Voxmoor.View.Materials;
using Zorv.Tools;

namespace Voxmoor.Controller.Environment;

public interface ICloudsController : IReleasable
{
    /// <summary>Clouds are always a little translucent.</summary>
    Color Color { get; set; }

    /// <param name="fancyGraphics">With sides.</param>
    void BuildClouds(bool fancyGraphics);

    /// <summary>
    /// Also halts the drift, since Update does nothing while inactive.
    /// </summary>
    void SetActive(bool state);

    /// <summary>Once a tick.</summary>
    void Update();

    /// <summary>
    /// Moves the parent object, and the clouds go along as its children.
    /// </summary>
    void UpdateChunkHeight(int chunkHeight);
}

/// <summary>Clouds drift over a square of sky around the player. One that leaves it comes back on the other side in another shape.</summary>
public class CloudsController : TestableComponent, ICloudsController
{
    private const float CloudAlpha = 0.75f;
    private const float CloudsSpeed = 0.5f;
    private const float Density = 0.5f;
    private const float FogScale = 0.5f;
    private const int HalfSkySize = 270;
    private const int MaxClouds = 14;
    private const int MaxCloudSize = 90;
    private const int MinCloudSize = 30;
    private const int SkySize = 540;
    /// <summary>
    /// Lifts the clouds just off the chunk height, so that two faces in the same plane don't
    /// flicker.
    /// </summary>
    private const float ZFightingOffset = 0.001f;

    /// <summary>
    /// One percent wider than the 540 of SkySize: a cloud leaves at 272.7 but wraps by 270. It
    /// therefore comes back a little inside the edge and isn't swapped again at once.
    /// </summary>
    private static readonly Rect SkyRect = new(-272.7f, -272.7f, 545.4f, 545.4f);

    private readonly Material _cloudMaterial = new("Custom/Cloud");
    private readonly ChunkletMaterial _cloudChunkletMaterial;
    private readonly IEnvironmentSceneObjectFactory _environmentSceneObjectFactory;
    private readonly IPlayerController _playerController;
    /// <summary>
    /// Null until the first build. A slot is null if the factory gave no cloud for it; such slots
    /// are skipped from then on.
    /// </summary>
    private ICloudSceneObject?[]? _clouds;
    private Color _color = Color.White;
    private bool _isActive;
    private Vector3 _skyCenter;
    private bool _volumetricClouds;

    public CloudsController(
        TestableSceneObject obj, IEnvironmentSceneObjectFactory environmentSceneObjectFactory, IPlayerController playerController)
        : base(obj)
    {
        _environmentSceneObjectFactory = environmentSceneObjectFactory;
        _playerController = playerController;
        _cloudMaterial.SetFloat("_FogScale", FogScale);
        _cloudChunkletMaterial = new ChunkletMaterial(ChunkletMaterialType.None, _cloudMaterial);
    }

    /// <summary>
    /// The alpha passed in is replaced by CloudAlpha. While inactive, the colour is only remembered
    /// and the material isn't touched.
    /// </summary>
    public Color Color
    {
        get => _color;
        set
        {
            _color = value.WithAlpha(CloudAlpha);
            if (_isActive)
                _cloudMaterial.Color = _color;
        }
    }

    /// <summary>
    /// The flag is set at once, while the building waits for the main thread, so BuildAll uses the
    /// value that holds when it runs.
    /// </summary>
    public void BuildClouds(bool fancyGraphics)
    {
        _volumetricClouds = fancyGraphics;
        Tasks.Game.ExecInMain(BuildAll);
    }

    public void SetActive(bool state)
    {
        _isActive = state;
        Obj.SetActive(state);
    }

    public void Update()
    {
        if (!enabled || !_isActive || _clouds == null)
            return;
        // The player may have moved, so the centre is refreshed before the distances are taken;
        // otherwise clouds would wrap around an old place.
        UpdateCenter();
        for (var i = 0; i < _clouds.Length; i++)
        {
            if (_clouds[i] is not { } cloud)
                continue;
            cloud.Translate(CloudsSpeed * FrameTime.SmoothDeltaTime, 0, 0);
            var position = FromCenter(cloud);
            if (!IsInSky(position))
                Replace(i, Wrap(position));
        }
    }

    public void UpdateChunkHeight(int chunkHeight) => Obj.Transform.Position = new Vector3(0, chunkHeight + ZFightingOffset, 0);

    public IList<IReleasable> Release()
    {
        // Goes first, because a queued BuildAll checks it and would otherwise create clouds on a
        // destroyed object.
        enabled = false;
        foreach (var cloud in _clouds ?? [])
            cloud?.Destroy();
        Destroy();
        _cloudMaterial.Destroy();
        return [];
    }

    /// <summary>Different points of a grid.</summary>
    private static IEnumerable<Vector2> GetCloudPositions()
    {
        var points = new List<Vector2>();
        // Six steps per axis, from -270 to 180, make 36 points. Raising MaxClouds beyond that
        // would empty the list before the loop ends.
        for (var x = -HalfSkySize; x < HalfSkySize; x += MaxCloudSize)
        {
            for (var z = -HalfSkySize; z < HalfSkySize; z += MaxCloudSize)
                points.Add(new Vector2(x, z));
        }

        for (var i = 0; i < MaxClouds; i++)
        {
            var index = RandomUtils.Random(0, points.Count - 1);
            yield return points[index];
            // Taking the point out keeps two clouds from getting the same place.
            points.RemoveAt(index);
        }
    }

    private static bool IsInSky(Vector2 position) =>
        position.X >= SkyRect.X && position.X < SkyRect.X + SkyRect.Width && position.Y >= SkyRect.Y && position.Y < SkyRect.Y + SkyRect.Height;

    private static Vector2 Wrap(Vector2 position) => new(RepeatPosition(position.X), RepeatPosition(position.Y));

    /// <summary>
    /// Shifts a value by whole sky widths into the range of 270 to either side. 273 gives 3 - 270 =
    /// -267, -273 gives 267, and 1000, as after a teleport, gives 190 - 270 = -80. A value already
    /// in range, such as 100, stays as it is.
    /// </summary>
    private static float RepeatPosition(float value) =>
        MathU.Sign(value) * (MathU.Repeat(MathF.Abs(value) - HalfSkySize, SkySize) - HalfSkySize);

    private void BuildAll()
    {
        if (!enabled)
            return;
        UpdateCenter();
        if (_clouds == null)
        {
            _clouds = new ICloudSceneObject?[MaxClouds];
            var next = 0;
            foreach (var position in GetCloudPositions())
                _clouds[next++] = Build(IsInSky(position) ? position : Wrap(position));
            return;
        }

        // A rebuild keeps the clouds where they are and changes only their form, except for those
        // the player has left behind, which are wrapped.
        for (var i = 0; i < _clouds.Length; i++)
        {
            if (_clouds[i] is { } cloud)
                Replace(i, IsInSky(FromCenter(cloud)) ? FromCenter(cloud) : Wrap(FromCenter(cloud)));
        }
    }

    /// <summary>
    /// Height is left out, since the parent object alone sets it.
    /// </summary>
    private void UpdateCenter() => _skyCenter = _playerController.Position with { Y = 0 };

    private Vector2 FromCenter(ICloudSceneObject cloud) =>
        new(cloud.LocalPosition.X - _skyCenter.X, cloud.LocalPosition.Z - _skyCenter.Z);

    /// <summary>
    /// Builds first and destroys afterwards: if the factory gives nothing, the old cloud stays, and
    /// Update tries again on its next run if that cloud is out of the sky.
    /// </summary>
    private void Replace(int index, Vector2 position)
    {
        if (Build(position) is not { } cloud)
            return;
        _clouds![index]?.Destroy();
        _clouds[index] = cloud;
    }

    private ICloudSceneObject? Build(Vector2 position)
    {
        // Only a warning; the cloud is still built at that position.
        if (!IsInSky(position))
            Log.Default.Warn($"Position out of the sky {position}");
        var size = RandomUtils.Random(MinCloudSize, MaxCloudSize);
        if (_environmentSceneObjectFactory.GetCloud(size, Density, _cloudChunkletMaterial, _volumetricClouds) is not { } cloud)
            return null;
        cloud.SetParent(Obj.Transform);
        cloud.LocalPosition = new Vector3(position.X + _skyCenter.X, _skyCenter.Y, position.Y + _skyCenter.Z);
        return cloud;
    }
}
