/*
 * Builds a partial account update: each value is copied only when the model holds one, and the
 * rest stay unassigned. Texts count as missing when null or empty, so this request can't blank
 * them; the other values count as missing only when null.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Changes the account; what isn't given stays as it is.</summary>
public sealed class UpdateUserAccountAction : ProtoAction
{
    public UpdateUserAccountAction(UpdateUserModel changes)
        : base(MessageType.UpdateUserAccountAction, ApplicationState.LoggedIn | ApplicationState.OnMap, canWait: true)
    {
        var update = new pUpdateUserAccountAction();
        if (changes.SkinId is { } skin)
            update.Skin = skin;
        if (!string.IsNullOrEmpty(changes.Nickname))
            update.Nickname = changes.Nickname;
        if (!string.IsNullOrEmpty(changes.PushId))
            update.FcmId = changes.PushId;
        if (!string.IsNullOrEmpty(changes.Language))
            update.Language = changes.Language;
        // False is a real value here and is sent, for instance when the player is back; only null
        // means no change.
        if (changes.IsAway is { } isAway)
            update.IsAway = isAway;
        if (changes.RejectsTradeInvitations is { } rejectsTrading)
            update.RejectsTrading = rejectsTrading;
        if (changes.RejectsClanInvitations is { } rejectsClans)
            update.RejectsNewClans = rejectsClans;
        if (changes.NotificationSettingsBits is { } bits)
            update.NotificationBits = bits;
        Msg.UpdateUserAccountAction = update;
    }
}
