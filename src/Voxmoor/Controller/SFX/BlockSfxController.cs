/*
 * Plays the sounds and particles of blocks that are dug, broken or used. Digging has state:
 * DigStart stores the position and light, ItemOnHitTargetBlock uses them for each blow, and
 * DigStop ends it. Crash particles and usage effects take all they need as arguments and work
 * without a DigStart. Both kinds of crumbs get their material from MaterialAt, which looks at the
 * chunk around the block.
 */
using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Service.ParticleGenerator;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Materials;
using Voxmoor.View.SFX;
using Zorv.Controller;

namespace Voxmoor.Controller.SFX;

public class BlockSfxController(
    IBlockCrashSfxView crashSfxView, IBlockHitSfxView hitSfxView, IParticleGeneratorService particleGeneratorService, IMap map,
    IMaterialResources materialResources) : BaseController, IBlockSfxController
{
    private readonly IChunkletMaterial _particles = materialResources.BlockParticlesChunkletMaterial;
    /// <summary>
    /// Position and light are those of the last DigStart; DigStop leaves them in place, so only
    /// _isEnabled tells whether they count.
    /// </summary>
    private Vector3i _blockPosition;
    private Color32 _particlesLight;
    private bool _isEnabled;

    public override Enum LoggerGroup => LogGroup.Block;

    public void DigStart(Vector3i blockPosition, Color32 particlesLight)
    {
        _blockPosition = blockPosition;
        _particlesLight = particlesLight;
        Log.Info(() => $"DigPosition: {blockPosition}; particlesLight: {particlesLight}");
        _isEnabled = true;
    }

    public void DigStop()
    {
        _isEnabled = false;
        hitSfxView.DigStop();
    }

    public void ItemOnHitTargetBlock(Vector3 eyePosition)
    {
        // The cell is read anew at each blow, because the block may have changed or gone since
        // DigStart. An empty cell, a stub or an unbreakable block gives neither sound nor dust.
        var cell = map.GetBlockData(_blockPosition);
        var block = map.GetBlock(cell.Id);
        if (!_isEnabled || cell.IsEmpty || cell.IsStub || !block.IsBlockBreakable)
            return;
        Publish(new PlayDigSoundSignal(block.Material.MaterialType));
        // Slabs and stairs crumble where they are, not in the middle of the cell.
        var position = (Vector3)_blockPosition;
        // Boxes requested at Zero are relative to the cell, so the centre can be added to its
        // position. A box from 0 to 0.5 in height in a cell at height 4 puts the dust at 4.25.
        if (block.GetSelectedBoundingBoxes(Vector3i.Zero, cell.Metadata) is { Length: > 0 } boxes)
            position += boxes[0].Center;
        // The material is set before the blow is shown, so that the crumbs match the chunk.
        hitSfxView.UpdateMaterial(MaterialAt(_blockPosition));
        hitSfxView.ItemOnHitTargetBlock(
            position, eyePosition, block.GetCrashParticleFace(cell.Metadata), Tint(block.GetColor(cell.Metadata), _particlesLight));
    }

    public void ShowCrashParticles(Vector3 position, Block block, byte metadata, Color color)
    {
        // The position comes in engine coordinates, while chunks are looked up by map position.
        crashSfxView.UpdateMaterial(MaterialAt(Vector3i.Engine2MapPosition(position)));
        crashSfxView.ShowCrashParticles(position, block, metadata, color);
    }

    public void PlayUsageEffect(Vector3i position, UsageEffect usageEffect)
    {
        // The type is a set of flags, so one effect can bring both sound and particles.
        if (usageEffect.Type.HasFlag(UsageBlockEffectType.Audio))
        {
            // Half a unit on each axis moves the sound from the cell's corner to its middle: (3,
            // 4, 5) becomes (3.5, 4.5, 5.5). A missing volume or pitch counts as 1.
            Publish(new PlayPlayerSoundSignal(
                usageEffect.AudioType, (Vector3)position + new Vector3(0.5f), Volume: usageEffect.Volume ?? 1,
                Pitch: usageEffect.AudioPitch ?? 1));
        }

        if (usageEffect.Type.HasFlag(UsageBlockEffectType.Particle))
            particleGeneratorService.PlayParticles(usageEffect.ParticleProperty);
    }

    public override IList<IReleasable> Release()
    {
        var released = base.Release();
        // The views are handed to the caller along with what the base class returns; they aren't
        // released here.
        released.Add(hitSfxView);
        released.Add(crashSfxView);
        return released;
    }

    /// <summary>
    /// Multiplies channel by channel, alpha included: a red of 0.5 under a light of 0.5 gives 0.25.
    /// </summary>
    private static Color Tint(Color color, Color light) => new(color.R * light.R, color.G * light.G, color.B * light.B, color.A * light.A);

    /// <summary>Chunks in danger and those without colour have crumbs to match.</summary>
    private Material MaterialAt(Vector3i position)
    {
        var column = Chunk.ToChunkPosition(position);
        var chunk = map.GetChunk(column.X, column.Z);
        // Danger goes before missing colour: a grayscale chunk that is also dangerous gets the
        // dangerous material.
        return chunk.ChunkDangerType switch
        {
            ChunkDangerType.Dangerous => _particles.DangerousMaterial,
            ChunkDangerType.Warn => _particles.WarnMaterial,
            _ => chunk.IsGrayscale ? _particles.GrayscaleMaterial : _particles.Material,
        };
    }
}
