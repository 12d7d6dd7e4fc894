/*
 * Offers the damage message as plain values and hands itself to the service. The properties read
 * the payload at each call and store nothing.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>A player or a mob was hurt or killed.</summary>
public sealed class EntityDamagedEvent(pEntityDamagedEvent payload) : ProtoEvent<pEntityDamagedEvent>(payload)
{
    public long TargetId => Event.EntityId;

    /// <summary>0 when nobody did it.</summary>
    public long AttackerId => Event.AttackerId;

    public float DamageAmount => (float)Event.DamageAmount;
    public pDamageType DamageType => Event.DamageType;
    public bool IsFatal => Event.IsFatal;
    public bool IsShielded => Event.IsShielded;
    public string TargetName => NameOf(Event.Entity);
    public string AttackerName => NameOf(Event.Attacker);

    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) => service.ProcessEntityDamagedEvent(this);

    /// <summary>
    /// A map entity's name comes before a player's nickname. With neither, or without an entity,
    /// the result is empty, so callers needn't check for null.
    /// </summary>
    private static string NameOf(pEntity? entity) => entity?.MapEntity?.Name ?? entity?.Player?.User?.Nickname ?? "";
}
