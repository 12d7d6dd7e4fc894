using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>Lines of text to show on the map.</summary>
public sealed class TextMessageEvent(pTextMessageEvent payload) : ProtoEvent<pTextMessageEvent>(payload)
{
    public pTextMessageType MessageType => Event.Type;
    public IReadOnlyList<string> Messages => Event.Body;
    public bool HasDisplayTimeout => Event.HasDisplayTimeout;

    /// <summary>In ticks.</summary>
    public int DisplayTimeout => Event.DisplayTimeout;

    public bool HasSound => Event.HasSound;
    public string SoundKey => Event.Sound;

    /// <summary>The place that the text is about, in the server's coordinates.</summary>
    public pMapPosition? MapPosition => Event.Position;

    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) => service.ProcessTextMessageEvent(this);
}
