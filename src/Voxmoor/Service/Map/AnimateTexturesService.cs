/*
 * Animates the materials of water, lava and fire in two ways. AnimateTile steps through numbered
 * pictures, which UpdateSkin loads for the chosen texture pack, while OnUpdate slides the flowing
 * materials a little each frame. Both work on _materials, and the arrays are indexed by the number
 * of the AnimTextureType. Release must be called to end the subscription made in the constructor.
 */
using System.Globalization;
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Timing;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Options;
using Voxmoor.View.Materials;

namespace Voxmoor.Service.Map;

public class AnimateTexturesService : IAnimateTexturesService
{
    /// <summary>
    /// The counter runs through 16 steps whatever the number of pictures; ShowFrame folds it to the
    /// length of each set.
    /// </summary>
    private const int SpriteCount = 16;

    /// <summary>In widths of the picture per second.</summary>
    private const float WaterSpeed = 1;
    private const float LavaSpeed = 0.25f;

    /// <summary>
    /// The values must stay 0, 1, 2 and so on without gaps, because a place in this array is also
    /// used as (int)type.
    /// </summary>
    private static readonly AnimTextureType[] Types = Enum.GetValues<AnimTextureType>();

    private readonly IEngineEventService _engineEventService;
    private readonly IChunkletMaterial[] _materials;
    private readonly Texture2D[][] _frames = [.. Types.Select(_ => Array.Empty<Texture2D>())];
    private int _currentFrame;

    public AnimateTexturesService(IMaterialResources materialResources, IEngineEventService engineEventService)
    {
        _engineEventService = engineEventService;
        // Matched by name: a type without a namesake in ChunkletMaterialType makes Enum.Parse
        // throw and the service can't be built.
        _materials = [.. Types.Select(type => materialResources.GetChunkletMaterial(Enum.Parse<ChunkletMaterialType>(type.ToString())))];
        engineEventService.Update += OnUpdate;
    }

    public void UpdateSkin(TexturePack texturePack)
    {
        foreach (var type in Types)
            _frames[(int)type] = LoadFrames($"Images/AnimatedBlocks/{texturePack}/{type}");
        // Without a picture water would be white until the next tick.
        ShowFrame();
    }

    public void AnimateTile(long tick)
    {
        // Only even ticks advance the picture, so one round of 16 steps takes 32 ticks.
        if ((tick & 1) != 0)
            return;
        _currentFrame = (_currentFrame + 1) % SpriteCount;
        ShowFrame();
    }

    public IList<IReleasable> Release()
    {
        _engineEventService.Update -= OnUpdate;
        return [];
    }

    /// <summary>By number, not by name: 2 comes before 10.</summary>
    private static Texture2D[] LoadFrames(string folder)
    {
        // Pictures whose names aren't whole numbers are left out.
        var frames = ResourceLibrary.LoadAll<Texture2D>(folder)
            .Select(frame => (Frame: frame, IsNumbered: int.TryParse(frame.Name, CultureInfo.InvariantCulture, out var number), number))
            .Where(entry => entry.IsNumbered).OrderBy(entry => entry.number).Select(entry => entry.Frame).ToArray();
        // Scroll moves the offset away from zero, so the picture must repeat at its edges.
        foreach (var frame in frames)
            frame.Wrap = TextureWrap.Repeat;
        return frames;
    }

    private static void Scroll(IChunkletMaterial material, float distance)
    {
        // Kept small: large offsets lose precision, and the stream would stutter.
        var x = (material.Material.MainTextureOffset.X - distance) % 1;
        material.Material.MainTextureOffset = material.Material.MainTextureOffset with { X = x };
        // The tinted copies take the same offset, or the stream would jump when a block changes to
        // one of them.
        foreach (var copy in (ReadOnlySpan<Material>)[material.GrayscaleMaterial, material.DangerousMaterial, material.WarnMaterial])
            copy.MainTextureOffset = material.Material.MainTextureOffset;
    }

    private void ShowFrame()
    {
        foreach (var type in Types)
        {
            // A type without pictures keeps the texture it has. With 4 pictures, step 6 shows the
            // one at index 2.
            if (_frames[(int)type] is { Length: > 0 } frames)
                _materials[(int)type].Texture = frames[_currentFrame % frames.Length];
        }
    }

    private void OnUpdate()
    {
        Scroll(_materials[(int)AnimTextureType.WaterFlow], WaterSpeed * FrameTime.DeltaTime);
        Scroll(_materials[(int)AnimTextureType.LavaFlow], LavaSpeed * FrameTime.DeltaTime);
    }
}
