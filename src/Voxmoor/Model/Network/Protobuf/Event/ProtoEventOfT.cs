using Google.Protobuf;
using Zorv.Tools;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>An event with its payload, which the dispatcher may change and subscribers may keep.</summary>
public abstract class ProtoEvent<TProtobufEvent>(TProtobufEvent payload) : ProtoEvent
    where TProtobufEvent : class, IMessage
{
    public TProtobufEvent Event { get; } = Objects.RequireNonNull(payload);

    /// <summary>Fields that are too long for a log line, by their names in the schema.</summary>
    protected virtual IReadOnlyCollection<string> SkipFields => [];

    public override string ToString() => SkipFields.Count == 0
        ? $"{GetType().Name}: {Event}"
        : $"{GetType().Name}: {Event.ToCustomJsonString(SkipFields)}";
}
