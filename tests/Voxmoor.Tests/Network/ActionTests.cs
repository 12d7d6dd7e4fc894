/*
 * Checks the messages that actions send to the server. One test finds all action classes by
 * reflection, serializes each and compares its properties with the Facts table. Others look
 * closely at moves and inventory transfers, where some fields are left out depending on the
 * values. The last one makes sure that the texts of actions and events reveal no secrets.
 */
using System.Numerics;
using Google.Protobuf;
using Voxmoor.Enums;
using Voxmoor.Model.Common;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Action;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Tools.Map;
using Voxmoor.View.Entity;
using Xunit;

namespace Voxmoor.Tests.Network;

public sealed class ActionTests
{
    // Type, required state, frequent, may wait.
    private const string Facts = """
        2:16:f 3:16 4:16:f 5:4:q 6:2:q 7:8 8:16:f 9:16 10:16:f 11:30:f 12:4:q 13:24:f 14:8 15:4 16:16:f 17:24:f 20:16 21:16
        22:16:f 23:30 24:16 25:16 26:24 27:16:f 28:24 29:16 30:24 31:24 32:16:f 33:16 34:24 35:16 41:24 42:16 43:16:f 44:16
        45:16 46:16 47:16:f 48:24 49:24 50:24 51:24 52:24 54:16 56:16 57:16:f 58:8 59:12:q 60:8 61:8:f 62:8 63:24 64:16
        65:8:f 66:24:f 68:24 70:16:f 71:16 72:24:f 73:24:q 74:8 75:24 76:24 78:16:f 79:24 80:16:f 81:24 82:24
        """;

    [Fact]
    public void EveryActionFillsItsEnvelopeAndKnowsWhenItMayBeSent()
    {
        // A new action class is found here by itself and fails the test until it has an entry in
        // Facts. The sorting means that the entries must be in ascending order of type.
        var actions = typeof(ProtoAction).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(ProtoAction)))
            .Select(Make).OrderBy(action => action.ProtoActionType).ToList();
        foreach (var action in actions)
        {
            // Leaving aside the field with the lowest number, exactly one field may be set, and
            // its number must equal the action type.
            var message = action.Serialize();
            var payload = Assert.Single(
                pMessage.Descriptor.Fields.InFieldNumberOrder().Skip(1), field => field.Accessor.HasValue(message));
            Assert.Equal((int)action.ProtoActionType, payload.FieldNumber);
        }

        // Each action is written in the form of the table: "5:4:q" is type 5, which requires state
        // 4, is not frequent and may wait.
        Assert.Equal(Facts.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries), actions.Select(action =>
            $"{(int)action.ProtoActionType}:{(int)action.RequiredApplicationState}" + (action.IsSpam ? ":f" : "") +
            (action.CanBeSuspendForDelayedInvocation ? ":q" : "")));
    }

    [Fact]
    public void AMoveCarriesOnlyWhatChanged()
    {
        var move = new PlayerMoveActionData
        {
            ChunkPosition = new Vector2i(-1, 2),
            BlockPosition = new Vector3(1, 70, 2.5f),
            Yaw = -90,
            Pitch = 90,
            // Still in water, but the head came out.
            BodyContactsData = 0b0100_1100,
        };
        var sent = new PlayerMoveAction(move).Serialize().PlayerMoveAction;
        // A full turn has 256 steps, so 90 degrees are 64, and -90 wraps around to 256 - 64 = 192.
        Assert.Equal((192, 64), (sent.PlayerPosition.Yaw, sent.PlayerPosition.Pitch));
        Assert.False(sent.HasFallHeight);
        // The contacts are read in pairs of bits: the low bit says that something changed, the
        // high bit gives the state. Here 11 sends InWater as true and 01 sends HeadInWater as
        // false. Comparing bytes also distinguishes a written false from a field left out.
        Assert.Equal(new pBodyContacts { InWater = true, HeadInWater = false }.ToByteString(), sent.BodyContacts.ToByteString());

        // In 0xAAA each pair is 10, a state without a change, so no contacts are sent. A fall
        // height is sent only once it differs from its default.
        var next = new PlayerMoveAction(move with { BodyContactsData = 0xAAA, FallHeight = 4 }).Serialize().PlayerMoveAction;
        Assert.Null(next.BodyContacts);
        Assert.Equal(4, next.FallHeight);
    }

    [Fact]
    public void AWholeInventoryMovesWithoutSlots()
    {
        // With -1 for both slots the whole inventory is meant, and neither slot is sent; the
        // entity id still is.
        var all = new MoveItems(InventoryType.Chunk, -1, InventoryType.Player, -1);
        var sent = new MoveItemsAction(all, 0, null, null).Serialize().MoveItemsAction;
        Assert.True(sent is { HasSourceSlot: false, HasTargetSlot: false, HasEntityId: true, From: pInventoryType.ChunkInv });
        // One real slot is enough for both to be sent, even the source that is still -1. Slot 0 is
        // a real slot and must not be mistaken for a missing one.
        sent = new MoveItemsAction(all with { TargetSlot = 0 }, 0, null, null).Serialize().MoveItemsAction;
        Assert.True(sent is { HasSourceSlot: true, SourceSlot: -1, HasTargetSlot: true });
    }

    [Fact]
    public void SecretsAppearInNoText()
    {
        // Covers actions, an event made by the factory and a bare protocol message, since each has
        // its own way of producing text.
        string[] texts =
        [
            new LoginAction(pCredentialsType.Guest, 42, "SECRET", "device", null).ToString(),
            new RegisterAction(pCredentialsType.Email, "device", "en", "Ann", "a@b.c", "SECRET").ToString(),
            new RegisterAction("id", "Ann", "SECRET", "device", "en").ToString(),
            new ChangePasswordAction("SECRET", "SECRET").ToString(),
            new RestoreSessionAction(42, 5378373).ToString(),
            new UpdateUserAccountAction(new UpdateUserModel { PushId = "SECRET", Language = "en" }).ToString(),
            new ProtoEventFactory().Create(new pMessage
            {
                Type = MessageType.LoginSucceededEvent,
                LoginSucceededEvent = new pLoginSucceededEvent
                {
                    SessionSecret = 5378373,
                    UserAccount = new pUserAccount { User = new pUser { Id = 42, FcmId = "SECRET" } },
                },
            })!.ToString()!,
            new pUserAccountUpdatedEvent { UserAccount = new pUserAccount { User = new pUser { FcmId = "SECRET" } } }.ToString(),
        ];
        Assert.All(texts, text => Assert.DoesNotContain("SECRET", text));
        Assert.All(texts, text => Assert.DoesNotContain("5378373", text));
        // The account id must still be readable, so an empty text would not pass.
        Assert.Contains("42", texts[0]);
    }

    // With default arguments: only the envelope counts here.
    private static ProtoAction Make(Type type)
    {
        // The constructor with the fewest parameters is taken, including non-public ones, so that
        // few values have to be made up.
        var constructor = type.GetConstructors(
            System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.Public |
            System.Reflection.BindingFlags.NonPublic).MinBy(c => c.GetParameters().Length)!;
        return (ProtoAction)constructor.Invoke(constructor.GetParameters().Select(p => Default(p.ParameterType)).ToArray());
    }

    /// <summary>
    /// The order of the cases matters. Strings come first because they have no parameterless
    /// constructor. Value types come before generic ones, so that a nullable becomes null and not
    /// an array. Other generic parameters are taken for sequences and get an empty array of their
    /// first type argument.
    /// </summary>
    private static object? Default(Type type) =>
        type == typeof(string) ? ""
        : type.IsValueType ? Activator.CreateInstance(type)
        : type.IsGenericType ? Array.CreateInstance(type.GetGenericArguments()[0], 0)
        : Activator.CreateInstance(type);
}
