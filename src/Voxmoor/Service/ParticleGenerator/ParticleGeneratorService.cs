/*
 * Gives off the particles of blocks near the player, and those of explosions and splashes on
 * request. While active, every fifth tick starts a pass over the player's chunklet and its 26
 * neighbours, in which each particle block has a small chance to play. PlayParticles adds what a
 * type needs, such as a sound, a colour or flying letters. Explosions and splashes go straight to
 * the factory, outside the counter and whether or not the service is active.
 */
using Testables.Interface;
using Voxmoor.Controller.Map;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Model.Particles;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Particle;

namespace Voxmoor.Service.ParticleGenerator;

public class ParticleGeneratorService(
    IToolsService toolsService, IMap map, IPlayer player, IParticleFactory particleFactory, IChunkletsController chunkletsController)
    : BaseService, IParticleGeneratorService
{
    /// <summary>
    /// On average one block in twenty plays in a pass.
    /// </summary>
    private const float ChanceToEmitParticle = 0.05f;
    private const int MaxDistanceInChunklets = 1;
    private const int MaxParticlesPerFrame = 100;
    private const int TicksBetweenPasses = 5;
    private const int BookshelfDistance = 2;

    private bool _active;
    /// <summary>
    /// Plays since the start of the current pass; calls of PlayParticles from outside count as
    /// well.
    /// </summary>
    private int _particleCounter;

    public override Enum LoggerGroup => LogGroup.Effect;

    public void Activate()
    {
        // A second subscription would run each pass twice.
        if (_active)
            return;
        _active = true;
        toolsService.TimeController.Tick += TimeControllerOnTick;
    }

    public void Deactivate()
    {
        _active = false;
        // Removing a handler that isn't subscribed does nothing, so Release can call this in any
        // state.
        toolsService.TimeController.Tick -= TimeControllerOnTick;
    }

    public void PlayParticles(ParticleProperty property)
    {
        // The cases below get the shifted position; SendGlyphs takes the shift off again to find
        // the table's block.
        property.Position += Block.HalfOne;
        switch (property.Type)
        {
            // These two play nothing and don't use up the limit.
            case ParticleType.None or ParticleType.Note:
                return;
            case ParticleType.Glyph:
                // However many letters fly, the table counts as one play.
                SendGlyphs(property.Position);
                break;
            case ParticleType.Furnace:
                Publish(new PlayPlayerSoundSignal(PlayerAudioType.Furnace, property.Position));
                break;
            case ParticleType.Honey:
                Publish(new PlayPlayerSoundSignal(PlayerAudioType.BeehiveDrip, property.Position));
                break;
            case ParticleType.Cauldron:
                // The colour is known only for cauldrons that the controller lists; without an
                // entry nothing plays.
                if (!chunkletsController.CauldronsInfos.TryGetValue(Vector3i.Engine2MapPosition(property.Position), out var cauldron))
                    return;
                property.Color = cauldron.Color;
                break;
        }

        _particleCounter++;
        particleFactory.Get(property.Type)?.Play(property);
    }

    public void CreateExplosionParticles(Vector3 worldPosition)
    {
        particleFactory.Get(ParticleType.Explosion)?.Play(
            new ParticleProperty { Type = ParticleType.Explosion, Position = worldPosition + Block.HalfOne });
        Publish(new PlayPlayerSoundSignal(PlayerAudioType.TntExplosion, worldPosition, MaxDistance: 64));
    }

    public void CreateSplashParticle(Vector3 worldPosition, int metadata)
    {
        // Metadata without an entry in the colour table gets the default water colour.
        particleFactory.Get(ParticleType.Splash)?.Play(new ParticleProperty
        {
            Type = ParticleType.Splash,
            Position = worldPosition,
            Color = PotionHelper.InfoPotionColors.GetValueOrDefault((short)metadata, BlockColors.DefaultCauldronWaterColor),
        });
        Publish(new PlayPlayerSoundSignal(PlayerAudioType.SplashPotion, worldPosition));
    }

    public override IList<IReleasable> Release()
    {
        Deactivate();
        _particleCounter = 0;
        return base.Release();
    }

    private void TimeControllerOnTick()
    {
        // Passes run at ticks 5, 10, 15 and so on.
        if (toolsService.TimeController.Ticks % TicksBetweenPasses != 0)
            return;
        _particleCounter = 0;
        var own = Chunklet.ToChunkletPosition(player.Position3I);
        // The player's own chunklet goes first, so that its blocks get their share before the
        // limit is reached; the loops then leave out offset 0, 0, 0.
        PlayParticlesOnChunklet(own);
        for (var x = -MaxDistanceInChunklets; x <= MaxDistanceInChunklets; x++)
        {
            for (var y = -MaxDistanceInChunklets; y <= MaxDistanceInChunklets; y++)
            {
                for (var z = -MaxDistanceInChunklets; z <= MaxDistanceInChunklets; z++)
                {
                    if (x != 0 || y != 0 || z != 0)
                        PlayParticlesOnChunklet(own + new Vector3i(x, y, z));
                }
            }
        }
    }

    private void PlayParticlesOnChunklet(Vector3i position)
    {
        // Readiness is tested before the map is asked for data. A chunklet with no particle
        // blocks, or an empty set of them, is skipped.
        if (!map.Ready || map.GetChunkletData(position).ParticleBlocks is not { IsEmpty: false } blocks)
            return;
        foreach (var (_, property) in blocks)
        {
            if (Random.Shared.NextSingle() > ChanceToEmitParticle)
                continue;
            // Ends this chunklet only, but the counter stays high, so the remaining ones play
            // nothing either.
            if (_particleCounter > MaxParticlesPerFrame)
                return;
            PlayParticles(property);
        }
    }

    /// <summary>Letters fly to an enchanting table from the bookshelves in a ring around it, on its floor and the one above.</summary>
    private void SendGlyphs(Vector3 tablePosition)
    {
        var table = Vector3i.Engine2MapPosition(tablePosition - Block.HalfOne);
        for (var x = -BookshelfDistance; x <= BookshelfDistance; x++)
        {
            for (var z = -BookshelfDistance; z <= BookshelfDistance; z++)
            {
                // Leaves the outer ring of the 5 by 5 square: offset 2, −1 passes and 1, 1
                // doesn't. That is 25 − 9 = 16 columns, each looked at on two levels.
                if (MathU.Max(MathU.Abs(x), MathU.Abs(z)) != BookshelfDistance)
                    continue;
                for (var y = 0; y <= 1; y++)
                {
                    var cell = table + new Vector3i(x, y, z);
                    if (map.GetBlockData(cell).Id == BlockFactory.BookshelfId)
                        SendGlyph((Vector3)cell + Block.HalfOne, tablePosition);
                }
            }
        }
    }

    private void SendGlyph(Vector3 from, Vector3 to)
    {
        var glyph = particleFactory.CreateGlyphParticle();
        glyph.SetEndPosition(to);
        // Subscribed before Play, so that no request to return the glyph is missed.
        glyph.RequestPutToPool += TakeBack;
        glyph.Play(new ParticleProperty { Position = from });

        void TakeBack(IGlyphParticle arrived)
        {
            // The glyph goes back to a cache and may be handed out again; a handler left on it
            // would return it twice on its next flight.
            arrived.RequestPutToPool -= TakeBack;
            particleFactory.PutGlyphToCache(arrived);
        }
    }
}
