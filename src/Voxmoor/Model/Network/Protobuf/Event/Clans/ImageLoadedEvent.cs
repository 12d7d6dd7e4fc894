/*
 * Delivers a picture's bytes to the service under the picture's id.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Clans;

/// <summary>A picture, without data when there is none.</summary>
public sealed class ImageLoadedEvent(pImageLoadedEvent payload) : ProtoEvent<pImageLoadedEvent>(payload)
{
    public override bool IsSpam => true;

    /// <summary>
    /// An unset bytes field reads as empty in protobuf, so the service gets an empty array, not
    /// null.
    /// </summary>
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessImageLoadedEvent(Event.ImageId, Event.Data.ToByteArray());

    public override string ToString() => $"ImageLoadedEvent: [image_id: {Event.ImageId}, hasData: {Event.HasData}]";
}
