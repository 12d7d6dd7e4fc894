/*
 * Turns a change of a note block's metadata into a sound and a coloured particle. GetUsageEffect
 * compares the new note with the one in the map, asks GetInstrument what the surroundings allow,
 * and takes the pitch from GetPitch. An instrument of None silences both sound and particle.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Particles;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>
/// Plays a note, 0 to 24, on the instrument that the block below chooses. Bit 5 lets the server repeat the same note.
/// </summary>
public class NoteBlock(short id) : ContainerBlock(id, BlockMaterial.Wood)
{
    public enum InstrumentType
    {
        None,
        Harp,
        Bass,
        SnareDrum,
        ClicksAndSticks,
        BassDrum,
        Bells,
        Flute,
        Chimes,
        Guitar,
        Xylophone,
        IronXylophone,
        CowBell,
        Didgeridoo,
        Bit,
        Banjo,
        Pling,
    }

    public override bool IsInteractive => true;

    /// <summary>An octave down to an octave up.</summary>
    public static float GetPitch(byte metadata) => MathF.Pow(2, ((metadata & NoteMask) - 12) / 12f);

    /// <summary>
    /// Without the repeat bit the rest has to be a note number, so any stray higher bit makes it
    /// too large.
    /// </summary>
    public override bool IsAllowedMetadata(byte metadata) => (metadata & ~ReplaysNote) < NotesCount;

    /// <summary>Silent under another block.</summary>
    public InstrumentType GetInstrument(Vector3i position)
    {
        if (!Map.GetBlockData(position + Vector3i.Up).IsEmpty)
            return InstrumentType.None;
        var below = Map.GetBlock(position + Vector3i.Down);
        // Certain blocks have an instrument of their own, which goes before that of their
        // material. Whatever matches neither list plays the harp.
        return below.Id switch
        {
            BlockFactory.WoolId => InstrumentType.Guitar,
            BlockFactory.GoldBlockId => InstrumentType.Bells,
            BlockFactory.IronBlockId => InstrumentType.IronXylophone,
            BlockFactory.PumpkinId => InstrumentType.Didgeridoo,
            BlockFactory.SoulSandId => InstrumentType.CowBell,
            BlockFactory.GlowStoneId => InstrumentType.Pling,
            BlockFactory.EmeraldBlockId => InstrumentType.Bit,
            BlockFactory.HayBale => InstrumentType.Banjo,
            BlockFactory.PackedIceId => InstrumentType.Chimes,
            BlockFactory.BoneBlockId => InstrumentType.Xylophone,
            _ => below.Material.MaterialType switch
            {
                BlockMaterialType.Wood => InstrumentType.Bass,
                BlockMaterialType.Rock => InstrumentType.BassDrum,
                BlockMaterialType.Sand => InstrumentType.SnareDrum,
                BlockMaterialType.Glass => InstrumentType.ClicksAndSticks,
                BlockMaterialType.Clay => InstrumentType.Flute,
                _ => InstrumentType.Harp,
            },
        };
    }

    public override ParticleProperty GetParticleProperty(Vector3i pos) =>
        GetParticleProperty(pos, Map.GetBlockData(pos).Metadata);

    /// <summary>
    /// Takes the metadata from the caller, because during a change the map may still hold the old
    /// note and would give its colour.
    /// </summary>
    public ParticleProperty GetParticleProperty(Vector3i position, byte metadata)
    {
        // A muted block shows no particle either.
        if (GetInstrument(position) == InstrumentType.None)
            return ParticleProperty.Empty;
        return new ParticleProperty
        {
            Type = ParticleType.Note,
            Color = BlockColors.GetNoteColor(metadata & ~ReplaysNote),
            Position = (Vector3)position + new Vector3(0, 0.5f, 0),
        };
    }

    public override UsageEffect GetUsageEffect(Vector3i position, byte newMetadata)
    {
        // XOR leaves the bits that differ, and the mask limits them to the note: 5 to 6 gives 3, a
        // change. This needs the map to hold the old metadata still, otherwise every note would
        // look the same.
        var isSameNote = ((newMetadata ^ Map.GetBlockData(position).Metadata) & NoteMask) == 0;
        // An unchanged note stays quiet unless the repeat bit asks for it again.
        if (isSameNote && !newMetadata.IsFlagEnabled(ReplaysNote))
            return default;
        var instrument = GetInstrument(position);
        if (instrument == InstrumentType.None)
            return default;
        // The pitch doubles every twelve notes: note 0 plays at 0.5, note 12 at 1 and note 24 at
        // 2.
        return new UsageEffect
        {
            Type = UsageBlockEffectType.Audio | UsageBlockEffectType.Particle,
            AudioType = instrument.ToPlayerAudioType(),
            AudioPitch = GetPitch(newMetadata),
            Volume = 0.5f,
            ParticleProperty = GetParticleProperty(position, newMetadata),
        };
    }
}
