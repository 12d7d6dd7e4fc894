/*
 * Floods a running server with random requests from eight clients at once and fails if anything
 * was written to its log. Pester joins a map, lets a Pest fill messages of random kinds and sends
 * them until the time is up. Pest builds each message by reflection over its protobuf fields,
 * mixing wild values with ones that fit the place where the player stands. Afterwards an ordinary
 * client must still be able to log in and join.
 */
using System.Collections.Concurrent;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Voxmoor.LocalServer.Common;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class FuzzTests
{
    /// <summary>
    /// How long each client goes on starting new rounds. The eight run side by side, so the test
    /// takes little longer than this.
    /// </summary>
    private const int Seconds = 4;

    /// <summary>Requests of every kind, filled with nonsense and with nearly sensible values: nothing in the server may throw.</summary>
    [Fact]
    public async Task NonsenseIsAnsweredNotSuffered()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor-fuzz").FullName;
        // The server may log from several threads, hence the concurrent queue. One line in it
        // fails the test.
        var log = new ConcurrentQueue<string>();
        await using (var server = await LocalGameServer.StartAsync(new LocalServerOptions { DataFolder = folder, TimeOfDay = 18000, Log = log.Enqueue }))
        {
            await Task.WhenAll(Enumerable.Range(0, 8).Select(seed => Pester(server, seed)));
            Assert.Empty(log);
            await using var sane = await RawClient.LogInAsync(server, "sane");
            await sane.JoinAsync(2);
        }
        Directory.Delete(folder, recursive: true);
    }

    private static async Task Pester(LocalGameServer server, int seed)
    {
        // The seeds 0 to 7 give each client its own sequence of choices. The even ones go to map 1
        // and the odd ones to map 2.
        var random = new Random(seed);
        var kinds = pMessage.Descriptor.Fields.InFieldNumberOrder()
            .Where(field => field.FieldNumber is > 1 and < 129 && !Spared.Contains(field.Name)).Select(field => field.MessageType).ToArray();
        await using var client = await RawClient.LogInAsync(server, $"pest {seed}");
        var until = Environment.TickCount64 + (Seconds * 1000);
        while (Environment.TickCount64 < until)
        {
            // Joining again in each round gives the pest the position where the player stands now.
            var pest = new Pest(random, (await client.JoinAsync(1 + (seed % 2))).Player.Position);
            for (var i = 0; i < 300; i++)
            {
                await client.Send(pest.Fill(kinds[random.Next(kinds.Length)], 0));
                // True for i = 0, 30 and so on up to 270: ten times a round the client asks to
                // respawn, in case the nonsense has killed it, and pauses to give the server time.
                if (i % 30 != 0)
                    continue;
                await client.Send(new pRespawnAction());
                await Task.Delay(60, TestContext.Current.CancellationToken);
            }
            await Task.Delay(300, TestContext.Current.CancellationToken);
            client.Forget();
        }
    }

    /// <summary>Ends the session or the map at once, and with it the test.</summary>
    private static readonly string[] Spared =
        ["logout_action", "delete_account_action", "disconnect_action", "setup_protocol_action", "join_map_action", "leave_map_action", "login_action"];

    /// <summary>Knows where it stands and what exists, so that many of its requests get past the first check.</summary>
    private sealed class Pest(Random random, pMapPosition place)
    {
        public IMessage Fill(MessageDescriptor type, int depth)
        {
            var message = type.Parser.ParseFrom([]);
            foreach (var field in type.Fields.InFieldNumberOrder())
            {
                // Leaves out one field in five. Below depth 4 nothing is filled any more, which
                // ends the recursion for messages that contain themselves.
                if (depth > 4 || random.Next(5) == 0)
                    continue;
                if (!field.IsRepeated)
                {
                    field.Accessor.SetValue(message, Value(field, depth));
                    continue;
                }
                var list = (System.Collections.IList)field.Accessor.GetValue(message);
                for (var i = random.Next(4); i > 0; i--)
                    list.Add(Value(field, depth));
            }
            return message;
        }

        private object Value(FieldDescriptor field, int depth)
        {
            // Three values in four are sensible. Positions then are copies of the player's own, so
            // that a request isn't turned down merely for being far away.
            var isSensible = random.Next(4) > 0;
            if (isSensible && field.FieldType == FieldType.Message && field.MessageType.Name is "pChunkPosition" or "pMapPosition")
                return field.MessageType.Name == "pMapPosition" ? place.Clone() : place.ChunkPosition.Clone();
            long number = isSensible
                ? Sensible(field)
                : random.Next(3) switch { 0 => random.NextInt64(long.MinValue, long.MaxValue), 1 => -random.Next(40), _ => random.Next(40000) };
            return field.FieldType switch
            {
                FieldType.Message => Fill(field.MessageType, depth + 1),
                FieldType.String => random.Next(3) == 0 ? "Name " + random.Next(99) : new string((char)random.Next(32, 900), random.Next(300)),
                FieldType.Bytes => ByteString.CopyFrom(new byte[random.Next(60)]),
                FieldType.Bool => random.Next(2) == 0,
                FieldType.Float => random.Next(5) == 0 ? float.NaN : (float)random.NextDouble(),
                FieldType.Double => random.Next(5) == 0 ? double.NegativeInfinity : random.NextDouble(),
                FieldType.Enum => random.Next(-1, 9),
                FieldType.Int64 => number,
                FieldType.UInt64 => (ulong)number,
                _ => (int)number,
            };
        }

        /// <summary>
        /// Goes by the field's name to stay within ranges that can exist. A block_tdl holds its
        /// first number in the low 16 bits and 0 to 15 above them: 5 and 2 give 5 + 131072 =
        /// 131077.
        /// </summary>
        private long Sensible(FieldDescriptor field) => field.Name switch
        {
            "block_index" or "target_block_index" => Near(),
            "entity_id" => random.Next(3) switch { 0 => Near(), 1 => 1001 + random.Next(8), _ => -random.Next(80) },
            "block_tdl" => random.Next(2) == 0 ? 0 : random.Next(535) | (random.Next(16) << 16),
            "type" => random.Next(2) == 0 ? random.Next(1, 200) : random.Next(256, 480),
            "clan_id" or "room_id" => 1001 + random.Next(40),
            _ when field.Name.EndsWith("user_id") || field.Name is "friend_id" or "partner_id" => 1001 + random.Next(8),
            _ => random.Next(12),
        };

        /// <summary>
        /// A block at most three steps away sideways and two up or down. x and z are held within 0
        /// to 15, the bounds of a chunk: from x = 14 the draw gives 11 to 17, and 16 and 17 become
        /// 15. The height is not held.
        /// </summary>
        private long Near() => World.Column.IndexOf(
            Math.Clamp((int)place.X + random.Next(-3, 4), 0, 15), (int)place.Y + random.Next(-2, 3), Math.Clamp((int)place.Z + random.Next(-3, 4), 0, 15));
    }
}
