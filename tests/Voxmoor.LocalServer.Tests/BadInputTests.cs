/*
 * Sends broken frames and impossible requests to a running server and checks how far the damage
 * reaches. Bytes that make no valid message end the connection that sent them, while another
 * client goes on being served. Well-formed requests with absurd values are answered by a failure
 * event, and the same connection stays usable. The tests share one server through the fixture and
 * speak to it over raw connections, where a frame is a four-byte length followed by a message.
 */
using System.Buffers.Binary;
using Google.Protobuf;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Whatever one client sends, only his own connection ends.</summary>
public class BadInputTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task FramesMayBeSplitAnywhere()
    {
        var bytes = RawClient.Frame(new pSetupProtocolAction { ProtocolVersion = 164, Locale = "en" });
        await using var client = await RawClient.ConnectAsync(fixture.Server);
        // One byte per send means that even the length arrives in pieces, so the server has to
        // gather bytes until a frame is whole.
        foreach (var b in bytes)
            await client.SendBytes([b]);
        await client.Expect<pSetupProtocolSucceededEvent>();
    }

    /// <summary>
    /// Each row is a name, with which the client also logs in, and the bytes to send. The first
    /// three carry a length and no body. In the others the length is right for the bytes that
    /// follow, so the frame is complete and the error lies in the message: the last one announces
    /// 99 bytes where none are left.
    /// </summary>
    public static TheoryData<string, byte[]> Rubbish => new()
    {
        { "longer than any request", Length(2_000_000) },
        { "a negative length", Length(-5) },
        { "an empty frame", Length(0) },
        { "no message at all", [.. Length(6), 255, 255, 255, 255, 255, 255] },
        { "a type without its payload", [.. Length(2), 8, 7] },
        { "a string beyond its end", [.. Length(4), 8, 6, 50, 99] },
    };

    private static byte[] Length(int length)
    {
        var bytes = new byte[4];
        // The length goes out with its highest byte first, so 6 becomes 0, 0, 0, 6.
        BinaryPrimitives.WriteInt32BigEndian(bytes, length);
        return bytes;
    }

    [Theory]
    [MemberData(nameof(Rubbish))]
    public async Task RubbishEndsOnlyItsOwnConnection(string what, byte[] bytes)
    {
        // The bystander is connected before the rubbish is sent and asks for something only after
        // the other connection has closed, so an answer proves that the server outlived it.
        await using var other = await RawClient.LogInAsync(fixture.Server, "bystander");
        await using var client = await RawClient.LogInAsync(fixture.Server, what);
        await client.SendBytes(bytes);
        await client.ExpectClosed();
        await other.Send(new pGetLeaderBoardAction { RoomId = 1 });
        await other.Expect<pLeaderBoardEvent>();
    }

    /// <summary>Way points are kept as the request brings them.</summary>
    [Fact]
    public async Task WhatTheSchemaDoesNotKnowIsNotKept()
    {
        var (client, player) = await fixture.Enter("hoarder");
        await using var _ = client;
        var point = new pWayPoint { Name = "Mine", Position = player.Place.Block.ToMessage() };
        // A valid protobuf field with the number 1023 and three bytes of content, which the schema
        // lacks.
        byte[] unknown = [0xFA, 0x3F, 3, 1, 2, 3];
        // Parsing keeps the unknown field inside the message and writes it out again when sent, so
        // it really reaches the server.
        await client.Send(new pSetWayPointsAction { WayPoints = { pWayPoint.Parser.ParseFrom([.. point.ToByteArray(), .. unknown]) } });
        // Generated messages compare their unknown fields too, so equality with the plain point
        // fails if the server has kept them.
        Assert.Equal([point], (await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.WayPoints != null)).Player.WayPoints.WayPoints);
    }

    [Fact]
    public async Task StrangeValuesAreRefusedWithoutHarm()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "strange");
        await client.JoinAsync(2);
        // The two ends of the integer range, where turning chunks into blocks would overflow.
        var far = new pChunkPosition { X = int.MaxValue, Z = int.MinValue };
        await client.Send(new pPutBlockAction { ChunkPosition = far, BlockIndex = -1, BlockTdl = -1 });
        await client.Expect<pPutBlockFailedEvent>();
        // A request with no field set has no chunk position at all, and must be refused like a
        // wrong one.
        await client.Send(new pPutBlockAction());
        await client.Expect<pPutBlockFailedEvent>();
        await client.Send(new pPlayerMoveAction { PlayerPosition = new pMapPosition { ChunkPosition = far, X = float.NaN, Y = float.PositiveInfinity } });
        await client.Expect<pPlayerMoveFailedEvent>();
        await client.Send(new pSubscribeChunksAction { ChunkPositions = { far } });
        await client.Expect<pSubscribeChunksFailedEvent>();
        await client.Send(new pMoveItemsAction { From = pInventoryType.PlayerInv, To = pInventoryType.PlayerInv, SourceSlot = 9999, TargetSlot = -7 });
        await client.Expect<pMoveItemsFailedEvent>();
        // Takes from the catalogue in room 2, which is played in survival, so the slots are fine
        // but the source is not allowed.
        await client.Send(new pMoveItemsAction
        {
            From = pInventoryType.CatalogInv,
            To = pInventoryType.PlayerInv,
            SourceSlot = 0,
            TargetSlot = 0,
            Items = new pItemStack { Size = 64, Item = new pItem { Type = 264 } },
        });
        await client.Expect<pMoveItemsFailedEvent>();
        // A trade with himself, a task reported as rewarded and a reward asked for are all refused
        // with the same kind of event, hence three of them are awaited together below.
        await client.Send(new pTradeAction { Contract = new pTradeContract { PartnerId = client.Id } });
        await client.Send(new pUpdatePlayerTaskAction { Task = new pTask { Id = "get_diamond", State = pTaskState.Rewarded } });
        await client.Send(new pRewardTaskAction { TaskType = pPayableTaskType.MinigameDoubled });
        for (var i = 0; i < 3; i++)
            await client.Expect<pActionFailedEvent>();
        // An ordinary request at the end shows that this client's own connection has survived all
        // the refusals.
        await client.Send(new pGetLeaderBoardAction { RoomId = 2 });
        await client.Expect<pLeaderBoardEvent>();
    }
}
