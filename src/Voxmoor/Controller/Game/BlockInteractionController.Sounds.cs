/*
 * Plays the sounds of nearby blocks and the looped warnings for dangerous chunks.
 * GenerateBlockSounds samples random cells around the player at intervals and asks SoundOf what
 * each one sounds like. CheckSoundOnPlayersChunk is called when the player moves or dies or when
 * the chunk's data changes, and sets both loops anew each time.
 */
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Block;
using Voxmoor.Signals.Sound;

namespace Voxmoor.Controller.Game;

// What is heard around the player.
public partial class BlockInteractionController
{
    private const int BlocksCountToCheckGeneratingSound = 200;
    private const int MostSounds = 6;
    private const int TicksBetweenSounds = 40;
    private const int SoundGenerationRadius = 16;
    private const int SoundGenerationRadiusDoubled = 32;
    /// <summary>
    /// Two bits, either of which is enough: metadata 0x20 is heard, 0x1F is not.
    /// </summary>
    private const byte BeesAtWork = 0x60;

    /// <summary>
    /// Works only on ticks divisible by 40: on 80, not on 81. Both limits bound the cost: 200 tries
    /// where the surroundings are mostly empty, 6 filled cells where they aren't.
    /// </summary>
    public void GenerateBlockSounds(long ticks)
    {
        if (ticks % TicksBetweenSounds != 0)
            return;
        var checkedCells = 0;
        for (var i = 0; i < BlocksCountToCheckGeneratingSound && checkedCells < MostSounds; i++)
        {
            var position = _playerController.Position3I + new Vector3i(AnyOffset(), AnyOffset(), AnyOffset());
            // A chunk that is only a stub ends the whole round, not just this try.
            if (ChunkOf(position).IsStub)
                return;
            var cell = _map.GetBlockData(position);
            if (_map.GetBlock(cell.Id).IsEmpty)
                continue;
            // Silent blocks count as well, so six stones use up the round without a sound.
            checkedCells++;
            if (SoundOf(cell) is { } sound)
                Sound(sound, (Vector3)position);
        }
    }

    /// <summary>
    /// Shifts the draw so that it falls on both sides of the player: 0 becomes -16, 20 becomes 4.
    /// </summary>
    private static int AnyOffset() => PseudoRandom.Next(SoundGenerationRadiusDoubled) - SoundGenerationRadius;

    private PlayerAudioType? SoundOf(BlockData cell)
    {
        // Fluids sound only with metadata from 1 to 7.
        if (cell is { IsFluid: true, Metadata: > 0 and < 8 })
        {
            return _map.GetBlock(cell.Id).Material == BlockMaterial.Water ? PlayerAudioType.Water :
                _map.GetBlock(cell.Id).Material == BlockMaterial.Lava ? PlayerAudioType.Lava : null;
        }

        return cell.Id is Ids.BeehiveId or Ids.BeeNestId && (cell.Metadata & BeesAtWork) != 0
            ? PlayerAudioType.BeehiveWorkInside
            : null;
    }

    private void CheckSoundOnPlayersChunk()
    {
        var position = _playerController.ChunkPosition;
        var danger = _playerController.IsAlive ? _map.GetChunk(position.X, position.Z).ChunkDangerType : ChunkDangerType.Safe;
        // Setting both loops every time stops the one that no longer fits. A dead player counts as
        // safe, which stops both.
        Loop(PlayerAudioType.GrayZoneHG, danger == ChunkDangerType.Warn);
        Loop(PlayerAudioType.StandOnDangerousChunk, danger == ChunkDangerType.Dangerous);
    }

    private void Loop(PlayerAudioType type, bool isOn)
    {
        if (isOn)
            Publish(new PlayPlayerSoundSignal(type, isLoop: true));
        else
            Publish(new StopPlayerSoundSignal(type));
    }
}
