/*
 * Pins down how client and server agree on time and on compact number formats. The clock tests
 * drive a TimeController either with a time set by hand, through Clock, or with made-up ping
 * answers; the others check move timing, angles as bytes, and packed blocks and positions.
 * ServerTime and the chunk height are static, so tests set what they need and restore the height
 * after changing it.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Network;

public sealed class TimeTests
{
    private readonly MainThread _mainThread = new();

    [Fact]
    public void TheClockTicksOnceAFrameAndStepsThePlayerAtMostFourTimes()
    {
        var clock = new Clock(_mainThread);
        var calls = new List<string>();
        clock.Tick += () => calls.Add("tick");
        clock.PlayerPhysicsTick += () => calls.Add("step");
        clock.SubscribeToTicksCustom(() => calls.Add("20"), 20);
        // An interval of zero ticks is refused.
        Assert.Throws<ArgumentException>(() => clock.SubscribeToTicksCustom(() => { }, 0));

        FrameAt(950, "");
        // The clock starts paused: the same time of 950 gave no calls in the frame before.
        clock.SetPaused(false);
        FrameAt(950, "step step step step tick");
        FrameAt(999, "");
        // A tick lasts 50 ms: 999 is still tick 19, 1000 is tick 20, where the custom subscriber
        // is due.
        FrameAt(1000, "step tick 20");
        // 2049 is tick 40, twenty further on, yet the player is stepped four times and Tick comes
        // once. At 2149, tick 42, two steps suffice.
        FrameAt(2049, "step step step step tick 20");
        FrameAt(2149, "step step tick");
        // The server's time may go back.
        FrameAt(1000, "tick 20");

        void FrameAt(long milliseconds, string expected)
        {
            clock.Time = milliseconds;
            calls.Clear();
            _mainThread.Frame();
            Assert.Equal(expected, string.Join(' ', calls));
        }
    }

    [Fact]
    public void TheFastestOfTenPingsSetsTheServerTime()
    {
        var clock = new TimeController(_mainThread);
        int[] roundTrips = [120, 80, 95, 60, 70, 70, 70, 70, 70, 70, 10];
        foreach (var roundTrip in roundTrips)
        {
            Answer(roundTrip, 1_000_000);
            // An answer without a time is no sample.
            Answer(null, 5);
        }

        // The fastest of the first ten took 60 ms, and half of it is added to the server's time:
        // 1,000,000 + 30. The eleventh, with 10 ms, comes too late to count.
        Assert.Equal(1_000_030, ServerTime.Initial);
        Answer(10, 2_000_000);
        Assert.Equal(1_000_030, ServerTime.Initial);
        // Once sync is enabled again, a single answer is enough: 2,000,000 + 300 / 2.
        clock.EnableTimeSync();
        Answer(300, 2_000_000);
        Assert.Equal(2_000_150, ServerTime.Initial);
        // 2,000,150 / 50 gives tick 40,003, and the answer's offset adds 7. The upper bound leaves
        // over four seconds for the test to run.
        Assert.InRange(clock.Ticks, 40_003 + 7, 40_003 + 100);

        // With null the client time stays 0, which yields an answer without a round trip.
        void Answer(int? roundTrip, long serverTime)
        {
            PingEvent? answer = null;
            // The answer is stamped when it is made: try until the clock didn't move on in between.
            while (answer == null || answer.RoundTripTime != roundTrip)
            {
                answer = new PingEvent(new pPingEvent
                {
                    ClientTime = roundTrip is { } time ? TimeController.GetCurrentMilliseconds() - time : 0,
                    ServerTime = serverTime,
                    TicksOffset = 7,
                });
            }

            clock.SyncTimeAndOffset(answer);
        }
    }

    [Fact]
    public void MovesFromTheFutureHappenNow()
    {
        ServerTime.Update(1000);
        var future = new EntityMove(500_000, 1, new pMapPosition());
        // The move is stamped far ahead of a server time of 1000, so it is brought back to the
        // present; the upper bound leaves room for time passing. A stamp in the past, 900, stays.
        Assert.InRange(future.TimestampMs, 1000, 100_000);
        Assert.Equal(900, new EntityMove(900, 1, new pMapPosition()).TimestampMs);
        future.UpdateTiming(100, 100, 1.5f);
        // The factor stretches only the end: 100 + 100 * 1.5 = 250, while the duration remains
        // 100.
        Assert.Equal((100L, 250L, 100), (future.StartMs, future.EndMs, future.DurationMs));
    }

    /// <summary>
    /// A full turn is 256 steps, rounded and wrapped: 90 degrees are 64, -90 are -64 and so 192,
    /// and 359.3 are about 255.5, which rounds up to 256 and wraps to 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(90, 64)]
    [InlineData(359.3, 0)]
    [InlineData(-90, 192)]
    [InlineData(-1, 255)]
    [InlineData(720.5, 0)]
    public void AnglesTravelAsBytes(float degrees, int expected) => Assert.Equal(
        expected, ProtoFactory.NewPMapPosition(default, 0, 0, 0, degrees, 0, 0).Yaw);

    [Fact]
    public void BlocksTravelAsNumbers()
    {
        // The type takes the low 16 bits, the second value starts at bit 16 and the third at bit
        // 24: 0xF0020001, negative because 240 sets the top bit.
        Assert.Equal(-268_304_383, TDLBlockParser.PackTDL(1, 2, 240));
        Assert.Equal(-1, TDLBlockParser.ExtractType(TDLBlockParser.PackTDL(-1, 0, 0)));
        Assert.Equal(32_767, TDLBlockParser.PackPos(new Vector3i(15, 127, 15)));
        // With a height of 128 the index is x * 2048 + z * 128 + y: 2048 + 384 + 2 = 2434.
        Assert.Equal(new Vector3i(1, 2, 3), TDLBlockParser.ExtractPosition(2434));
        var position = ProtoFactory.ToPBlockPosition(new Vector3i(-1, 10, -17));
        // Negative coordinates round down: -17 lies in chunk -2 at 15, since -2 * 16 + 15 = -17.
        Assert.Equal(new pChunkPosition { X = -1, Z = -2 }, position.ChunkPosition);
        Assert.Equal(new Vector3i(15, 10, 15), TDLBlockParser.ExtractPosition(position.BlockIndex));

        // Twice the height takes one more bit for y, so the highest index grows from 15 bits to
        // 16.
        Chunk.InitHeight(256);
        try
        {
            Assert.Equal(65_535, TDLBlockParser.PackPos(new Vector3i(15, 255, 15)));
        }
        finally
        {
            // The height is static, so it has to go back to 128 even if the assertion fails, or
            // later tests would pack positions differently.
            Chunk.InitHeight(128);
        }
    }

    /// <summary>
    /// Replaces the server time with a value set by the test, so that ticks don't depend on how
    /// fast it runs.
    /// </summary>
    private sealed class Clock(MainThread mainThread) : TimeController(mainThread)
    {
        public long Time { get; set; }
        public override long ServerTimeMilliseconds => Time;
    }
}
