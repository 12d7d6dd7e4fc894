/*
 * Introduces the client on a new connection: the protocol version and the facts about app, device
 * and locale are copied into a request declared for the connected state, which comes before
 * registration.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>The first request on every connection: which client this is.</summary>
public sealed class SetupProtocolAction : ProtoAction
{
    public SetupProtocolAction(int protocolVersion, ClientFacts client)
        : base(MessageType.SetupProtocolAction, ApplicationState.Connected, canWait: true) =>
        Msg.SetupProtocolAction = new pSetupProtocolAction
        {
            ProtocolVersion = protocolVersion,
            AppVersion = client.AppVersion,
            AppPlatform = client.AppPlatform,
            Market = client.Market,
            BundleId = client.BundleId,
            HardwareLevel = client.HardwareLevel,
            Locale = client.Locale,
            MemorySizeMb = client.MemorySizeMb,
            CpuInfo = client.CpuInfo,
        };

    /// <summary>
    /// Replaces the inherited text with the payload as JSON, so the client facts can be read
    /// wherever the action is printed.
    /// </summary>
    public override string ToString() => $"{nameof(SetupProtocolAction)}: {Msg.SetupProtocolAction.ToCustomJsonString()}";
}
