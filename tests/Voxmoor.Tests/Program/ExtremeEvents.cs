/*
 * Builds random protocol events from the message descriptors, so new fields and kinds are covered
 * without changes here. Next picks a kind and how odd the event shall be, Make fills its fields
 * recursively, and ValueOf chooses each value, mostly near Place and UserId so that the game takes
 * it seriously. One seeded generator feeds every choice, so an added or reordered draw changes
 * everything that follows for the same seed.
 */
using System.Collections;
using System.IO.Compression;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Voxmoor.Protocol;

namespace Voxmoor.Tests.Program;

/// <summary>
/// Makes events of every kind in which most values are ordinary and a few are extreme. With only extreme ones, nothing would
/// get far enough to do harm.
/// </summary>
internal sealed class ExtremeEvents(int seed)
{
    /// <summary>
    /// The kinds come from the fields of the envelope message; only those whose type name ends in
    /// "Event" are kept, which leaves out the actions.
    /// </summary>
    private static readonly MessageDescriptor[] Kinds =
    [
        .. pMessage.Descriptor.Fields.InFieldNumberOrder().Where(field => field.FieldNumber > 1).Select(field => field.MessageType)
            .Where(kind => kind.Name.EndsWith("Event", StringComparison.Ordinal)),
    ];

    /// <summary>The events with the most fields and readers come more often.</summary>
    private static readonly MessageDescriptor[] Rich =
    [
        pMapEntityUpdatedEvent.Descriptor, pMapEntityUpdatedEvent.Descriptor, pMapEntityUpdatedEvent.Descriptor, pMyPlayerUpdatedEvent.Descriptor,
        pPlayerUpdatedEvent.Descriptor, pPlayerMoveEvent.Descriptor, pPutBlockEvent.Descriptor, pEntityDamagedEvent.Descriptor,
    ];

    private static readonly double[] Reals = [double.NaN, double.PositiveInfinity, 1e30, -1e30, 1e-30, -1e-30, 999_999, -999_999, 4000, -250, 99, 0, -1];
    private static readonly long[] Wholes = [long.MaxValue, long.MinValue, int.MaxValue, int.MinValue, 1_000_000, 65_535, 999, 255, 0, -1, -999];

    private readonly Random _random = new(seed);
    /// <summary>
    /// The chance that a single value is extreme. It is drawn anew for each event, so some have
    /// hardly an odd value and others one in five.
    /// </summary>
    private double _oddness;

    /// <summary>Where ordinary positions lie.</summary>
    public pMapPosition Place { get; set; } = new() { ChunkPosition = new() };

    public long UserId { get; set; }

    public IMessage Next()
    {
        _oddness = Pick<double>([0.02, 0.05, 0.2]);
        return Make(Pick(_random.Next(2) == 0 ? Kinds : Rich), 0);
    }

    private bool IsOdd() => _random.NextDouble() < _oddness;

    private T Pick<T>(IList<T> values) => values[_random.Next(values.Count)];

    private IMessage Make(MessageDescriptor kind, int depth)
    {
        var record = kind.Parser.ParseFrom([]);
        foreach (var field in kind.Fields.InFieldNumberOrder())
        {
            var isRecord = field.FieldType == FieldType.Message;
            var isOptional = field.IsRepeated || field.ContainingOneof != null;
            // Optional and repeated fields are left out in one of five cases near the top and in
            // half of them from depth 2 on; records among them stop below depth 4, which ends the
            // recursion. Other fields are missing only when odd.
            if (isOptional ? _random.Next(depth < 2 ? 5 : 2) == 0 || (isRecord && depth > 4) : IsOdd())
                continue;
            if (!field.IsRepeated)
            {
                field.Accessor.SetValue(record, ValueOf(field, depth));
                continue;
            }

            var list = (IList)field.Accessor.GetValue(record);
            // Usually one to three entries, rarely 60, and that only near the top, as long lists
            // inside long lists would multiply.
            for (var count = IsOdd() && depth < 2 ? 60 : _random.Next(1, 4); count > 0; count--)
                list.Add(ValueOf(field, depth + 1));
        }

        // An entity of another type normally carries no item data; the contradiction is kept only
        // as an odd case.
        if (record is pMapEntity { Type: not pMapEntityType.ItemEntity } entity && !IsOdd())
            entity.ItemEntity = null;
        return record;
    }

    /// <summary>
    /// The accessor expects a boxed value of the field's exact type, hence the casts. Whole numbers
    /// for 32-bit fields are clamped, so long.MaxValue arrives as int.MaxValue.
    /// </summary>
    private object ValueOf(FieldDescriptor field, int depth) => field.FieldType switch
    {
        FieldType.Message => Make(field.MessageType, depth + 1),
        FieldType.Bool => _random.Next(2) == 0,
        FieldType.Enum => Enum.ToObject(field.EnumType.ClrType, IsOdd() ? Pick<int>([-1, 77, 9999]) : Pick(field.EnumType.Values).Number),
        FieldType.Float => (float)Real(field),
        FieldType.Double => Real(field),
        FieldType.String => IsOdd() ? Pick<string>(["", "{0}{9}[FF0000][-][-]", "../x\0\n\n\n", new string('W', 20_000)]) : $"text {_random.Next(9)}",
        FieldType.Bytes => field.Name == "packed_tdls" ? Planes() : ByteString.CopyFrom(_random.GetItems<byte>([0, 1, 5, 200, 255], _random.Next(6))),
        FieldType.Int64 => Whole(field),
        FieldType.UInt64 => (ulong)Whole(field),
        _ => (object)(int)Math.Clamp(Whole(field), int.MinValue, int.MaxValue),
    };

    /// <summary>
    /// Ordinary heights lie 0 to 3 above Place; other reals run from 0 up to 8.
    /// </summary>
    private double Real(FieldDescriptor field) => IsOdd() ? Pick(Reals)
        : field.ContainingType == pMapPosition.Descriptor && field.Name == "y" ? Place.Y + _random.Next(4)
        : _random.NextDouble() * 8;

    /// <summary>
    /// Small ranges make events meet: entity ids are -1 to -59, so a later removal often hits an
    /// entity made before. The special cases must stay above the general one for names ending in
    /// "id". A block value combines two parts, as in 5 | (3 &lt;&lt; 16) = 196,613.
    /// </summary>
    private long Whole(FieldDescriptor field) => IsOdd() ? Pick(Wholes) : (field.ContainingType.Name, field.Name) switch
    {
        (nameof(pChunkPosition), "x") => Place.ChunkPosition.X + _random.Next(-1, 2),
        (nameof(pChunkPosition), "z") => Place.ChunkPosition.Z + _random.Next(-1, 2),
        (nameof(pRoom), "chunk_height") => 128,
        (nameof(pRoom), "id") => _random.Next(1, 3),
        (nameof(pItem), "type") => _random.Next(500),
        (nameof(pPlayer), "health") => _random.Next(1, 21),
        (_, "block_index") => _random.Next(32_768),
        (_, "block_tdl") => _random.Next(260) | (_random.Next(16) << 16),
        (_, "action_type") => _random.Next(100),
        (nameof(pMapEntity) or nameof(pEntityDamagedEvent), "entity_id") or (nameof(pMapEntityRemovedEvent), "id") => -_random.Next(1, 60),
        (_, var name) when name.EndsWith("id", StringComparison.Ordinal) && field.FieldType == FieldType.Int64 => UserId + _random.Next(6),
        _ => _random.Next(9),
    };

    /// <summary>Too short, too long, or of the right length with a floor of any blocks.</summary>
    private ByteString Planes()
    {
        // 131,072 stands twice, so a third of the draws have that length.
        var cells = new byte[Pick<int>([0, 1000, 98_304, 131_072, 131_072, 204_800])];
        // Sets the first byte of every 128, the same number as the ordinary chunk_height, and
        // leaves the rest zero.
        for (var i = 0; i < cells.Length; i += 128)
            cells[i] = (byte)_random.Next(256);
        var packed = new MemoryStream();
        // The gzip stream must be closed before the bytes are taken, or the end of the data would
        // be missing. ToArray still works on the closed memory stream.
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest))
            gzip.Write(cells);
        return ByteString.CopyFrom(packed.ToArray());
    }
}
