using static Voxmoor.Model.Map.Block.Data.NoteBlock;

namespace Voxmoor.Enums.Audio;

public static class PlayerAudioTypeExtensions
{
    /// <summary>The sound of a note block's instrument.</summary>
    public static PlayerAudioType ToPlayerAudioType(this InstrumentType instrumentType) =>
        instrumentType is >= InstrumentType.Harp and <= InstrumentType.Pling
            ? instrumentType - InstrumentType.Harp + PlayerAudioType.Harp
            : throw new ArgumentOutOfRangeException(nameof(instrumentType), instrumentType, null);
}
