/*
 * Runs the streaming classes against a LocalGameServer that each test starts for itself, with its
 * data in a temporary folder. The constructor logs a client in, and a test then joins a room,
 * moves the player or disturbs the stream, and checks the map it ends up with. The test's thread
 * plays the main one, so queued work proceeds only inside WaitFor and Run; between those calls a
 * test can rely on the main thread standing still. ExpectWholeLand is the common check of the
 * result, and _log.Errors tells whether anything went wrong on the way there.
 */
using System.Numerics;
using Voxmoor.Enums;
using Voxmoor.LocalServer;
using Voxmoor.LocalServer.Common;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Tests.Network;
using Voxmoor.Tools;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Streaming;

/// <summary>The land comes from the real server, follows the player and survives what goes wrong.</summary>
public sealed class StreamingTests : IDisposable
{
    private const int CreativeRoom = 1;
    private const int SurvivalRoom = 2;

    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor-streaming").FullName;
    private readonly LogCapture _log = new();
    private readonly MainThread _mainThread = new();
    private readonly LocalGameServer _server;
    private readonly StreamedWorld _world;

    public StreamingTests()
    {
        // Without awaiting: the test has to stay on the thread that plays the main one.
        _server = LocalGameServer.StartAsync(new LocalServerOptions { DataFolder = _folder, HasMobs = false, HasGrowth = false }).Result;
        // The client trusts the certificate that the server has written, so the server has to be
        // running before the settings are made. The short interval keeps reconnecting quick.
        var settings = new NetworkSettings { TrustedRootFile = _server.RootCertificatePath, ReconnectIntervalMs = 50 };
        var client = new HeadlessClient(_mainThread, _server.Host, _server.Port, settings);
        client.Actions.StartSession(out _);
        // StreamedWorld is built only once the login is through, so that tests can join a room
        // right away.
        _mainThread.WaitFor(() => client.State.CurrentState == ApplicationState.LoggedIn, "the login");
        _world = new StreamedWorld(_mainThread, client);
    }

    /// <summary>
    /// Goes from the user to the used: the streaming classes, the session, then the server. Waiting
    /// for the server to stop comes before the folder with its data is deleted.
    /// </summary>
    public void Dispose()
    {
        _world.Dispose();
        _world.Client.Actions.CloseSession(false);
        _server.DisposeAsync().AsTask().Wait();
        Directory.Delete(_folder, true);
        _log.Dispose();
    }

    [Fact]
    public void TheLandArrivesWholeAndFollowsThePlayer()
    {
        _world.Join(CreativeRoom);
        ExpectWholeLand();
        Assert.Equal(100, _world.Progress);

        // Far enough that nothing of the first land is left.
        for (var i = 0; i < 8; i++)
        {
            // Eight steps of one chunk in x and a quarter of one in z come to 8 and 2 chunks. With
            // a radius of 3, the old and the new land can't overlap.
            _world.Player += new Vector3(16, 0, 4);
            _mainThread.Run(60);
        }

        // Loading goes on after the last step, so the check has to wait until the chunklets are
        // built.
        _mainThread.WaitFor(_world.Controller.CheckWhetherAllChunkletsBuilt, "the new land", 30);
        ExpectWholeLand();
        Assert.Empty(_log.Errors);
    }

    /// <summary>Over land that hasn't come yet a player doesn't tell where he is. The server sends it all the same.</summary>
    [Fact]
    public void TheLandComesToAPlayerWhoIsFarAheadOfWhatTheServerKnows()
    {
        _world.Join(CreativeRoom);
        for (var i = 0; i < 25; i++)
        {
            // 25 chunks at a third of the running time per step used in the test above, so that
            // the player outruns the land.
            _world.Player += new Vector3(16, 0, 0);
            _mainThread.Run(20);
        }

        _mainThread.WaitFor(_world.Controller.CheckWhetherAllChunkletsBuilt, "the land", 15);
        ExpectWholeLand();
        Assert.Empty(_log.Errors);
    }

    /// <summary>Otherwise one looks through the ground until the slower one is there.</summary>
    [Fact]
    public void ChunkletsShowAChangeAtTheirBorderInTheSameFrame()
    {
        _world.Join(CreativeRoom);
        var player = Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(_world.Player));
        var centre = new Vector3i(player.X, 0, player.Z);
        // The cell with x = 15 is the last one of the centre chunklet, right at the border to its
        // neighbour, so removing it concerns both meshes.
        var (left, right) = (Chunklet.ToWorldPosition(centre, new Vector3i(15, 8, 8)), centre + new Vector3i(1, 0, 0));
        _world.ShapeOf = chunklet =>
        {
            // The shape is the number of holes in a row of 8 cells at the border, local z from 4
            // to 11. Two chunklets with equal shapes were therefore built from the same state of
            // the map.
            var removed = Enumerable.Range(0, 8).Count(z => _world.Map.GetBlockData(left + new Vector3i(0, 0, z - 4)).IsEmpty);
            // Makes the neighbour slower, so the centre would be seen ahead of it if the two
            // weren't shown together.
            if (chunklet.Position == right)
                Thread.Sleep(60);
            return removed;
        };
        // Marks both for a new build, now that ShapeOf counts holes.
        foreach (var chunklet in new[] { centre, right })
            _world.Chunklets.SetChunkletDirty(_world.Map.GetChunkletData(chunklet), DirtyStatus.Dirty);
        _mainThread.WaitFor(() => _world.Shapes.ContainsKey(centre) && _world.Shapes.ContainsKey(right), "both chunklets");
        for (var z = 0; z < 8; z++)
        {
            _world.Edits.RemoveBlockData(left + new Vector3i(0, 0, z - 4), false, false);
            _mainThread.WaitFor(() =>
            {
                // Checked at each poll rather than at the end, because a difference that lasts
                // just one frame is the very thing to catch.
                Assert.Equal(_world.Shapes[centre], _world.Shapes[right]);
                // For an even z the wait ends at the first poll, so the next cell is removed while
                // builds may still be running. For an odd one it lasts until the hole shows: z = 1
                // waits for 2 holes, and z = 7 for all 8.
                return _world.Shapes[centre] > z || z % 2 == 0;
            }, "the hole");
        }

        Assert.Equal(8, _world.Shapes[centre]);
        Assert.Empty(_log.Errors);
    }

    /// <summary>Columns are decoded in the background, and the client's origin may move meanwhile.</summary>
    [Fact]
    public void LandNeverComesToAnotherPlaceThanItsOwn()
    {
        pChunkDataEvent? data = null;
        _world.Client.Events.ChunkDataEvent += (_, message) => data = message;
        _world.Join(CreativeRoom);
        var columns = _world.Map.GetChunksPositions().ConvertAll(_world.Map.GetChunk);
        var cells = columns.ConvertAll(column => column.Blocks);
        // The server's position of the client's present origin, from which each neighbouring
        // origin is reckoned.
        var origin = _world.Client.Offset.RemoveOffset(Vector2i.Zero);
        foreach (var direction in Vector2i.Directions)
        {
            // The origin moves by one chunk and the same message is handed in again at once,
            // without the main thread running in between. Land placed by the wrong origin would
            // replace the cells of some other column.
            _world.Client.Offset.Reset();
            _world.Client.Offset.Initialize((pChunkPosition)(origin + direction), false);
            _world.Client.Events.ProcessChunkDataEvent((Vector2i)data!.ChunkPosition, data);
        }

        Assert.Equal(cells, columns.ConvertAll(column => column.Blocks));
    }

    /// <summary>Some games send their players elsewhere at once. Whatever waits to be built then may be forgotten, too.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(12)]
    public void WhoIsMovedWhileHisFirstLandIsBuiltArrivesAllTheSame(int chunks)
    {
        // The handler moves the player once, at the first chunklet built; without the flag each
        // further chunklet would move him again.
        var isMoved = false;
        _world.Chunklets.ChunkletBuilt += _ =>
        {
            if (isMoved)
                return;
            isMoved = true;
            // 0 chunks only empties the queue, 2 leaves part of the first land within the radius
            // of 3, and 12 leaves nothing of it.
            _world.Player += new Vector3(16 * chunks, 0, 0);
            _world.Chunklets.ClearBuildQueue();
        };
        // If the cleared chunklets were never queued again, the first build wouldn't complete and
        // this would time out.
        _world.Join(CreativeRoom);
        ExpectWholeLand();
        Assert.Empty(_log.Errors);
    }

    /// <summary>He rents the chunk on which he arrives.</summary>
    [Fact]
    public void TheOthersLandIsGrayWhileThePlayerIsOnHisOwn()
    {
        var (isGray, isInSight, wasGrayAtOnce) = (false, false, false);
        _world.Controller.HighlightPlayerRentedChunksChanged += isOn => isGray = isOn;
        _world.Controller.RentedChunksInLookRadiusChanged += isOn => isInSight = isOn;
        _world.Controller.InitialBuildChunksCompleted += () => wasGrayAtOnce = isGray;
        // The origin is the chunk of arrival, so position zero is where the player stands, and it
        // alone gets time left on its rent. The handler is added before Join, since the chunks
        // come during it.
        _world.Controller.ChunkReady += position => _world.Map.GetChunk(position).RentLeftTime = position == Vector2i.Zero ? 1 : 0;
        _world.Join(CreativeRoom);
        Assert.True(wasGrayAtOnce);
        var home = _world.Player;

        // One chunk away the gray stays on, and it takes two to end it. Coming back to the rented
        // chunk turns it on again.
        Go(1, true);
        // With the preference at 0 there is no gray even near his own land; setting it back to 10
        // allows it again.
        Prefs.HighlightRentedChunks.Value = 0;
        Expect(false);
        Prefs.HighlightRentedChunks.Value = 10;
        Go(0, true);
        Go(2, false);
        Go(0, true);

        // What he has switched off stays off until he comes again, or the land does.
        Switch(false);
        Go(1, false);
        Go(0, true);
        Switch(false);
        // Here the session is expected to come back by itself and bring the land anew, which ends
        // the choice made by hand.
        _world.Client.Actions.CloseSession(true);
        Expect(true);

        // What he has switched on stays on as long as his land is in sight.
        Go(2, false);
        Switch(true);
        // 3 chunks away the rented one is still within the look radius, at 5 it is not.
        Go(3, true);
        Go(5, false);
        Assert.False(isInSight);

        void Go(int chunks, bool expected)
        {
            _world.Player = home + new Vector3(chunks * Chunk.SIZE_X, 0, 0);
            Expect(expected);
        }

        void Switch(bool isOn)
        {
            _world.Controller.HighlightPlayersRentedChunks(isOn, true);
            Expect(isOn);
        }

        void Expect(bool expected)
        {
            // After the value is reached, the main thread runs on for a while and the value is
            // checked again, so a state that only flickers past doesn't count.
            _mainThread.WaitFor(() => isGray == expected, $"gray land: {expected}");
            _mainThread.Run(150);
            Assert.Equal(expected, isGray);
        }
    }

    /// <summary>One chunk is forgotten once, another one until loading has given up on it.</summary>
    [Fact]
    public void LandThatDoesntComeIsAskedForAgain()
    {
        // Shortens the rounds in which missing chunks are asked for again, so that giving up
        // doesn't take long.
        _world.Controller.RoundMilliseconds = 150;
        var asked = new Dictionary<Vector2i, int>();
        Vector2i? late = null;
        var isSilent = true;
        _world.IsForgotten = position =>
        {
            // Counts how often each position is asked for. The third different position becomes
            // the late one and is held back while isSilent is true. The fifth is held back on its
            // first request only: just then the count is 5 and times is 1, and its second request
            // goes through.
            var times = asked[position] = asked.GetValueOrDefault(position) + 1;
            // Neither is the player's own chunk: that one is asked for first.
            if (asked.Count == 3)
                late ??= position;
            return position == late ? isSilent : asked.Count == 5 && times == 1;
        };
        _world.Join(CreativeRoom);
        // The progress and the first build complete in spite of the hole.
        Assert.Equal(100, _world.Progress);
        var hole = _world.Client.Offset.ApplyOffset(late!.Value);
        Assert.True(_world.Map.GetChunk(hole).GetBlockData(8, 1, 8).IsEmpty);
        // Only giving up on the late chunk logs an error; the one that came at the second request
        // leaves none.
        Assert.Single(_log.Errors);

        // From here on requests for the late chunk get through, so it arrives only if the
        // controller still asks after giving up.
        isSilent = false;
        _mainThread.WaitFor(() => !_world.Map.GetChunk(hole).GetBlockData(8, 1, 8).IsEmpty, "the late land");
        _mainThread.WaitFor(_world.Controller.CheckWhetherAllChunkletsBuilt, "its meshes");
        ExpectWholeLand();
    }

    [Fact]
    public void MapsFollowEachOther()
    {
        // The first room comes twice, so that both a change of rooms and a return to a known one
        // are covered.
        foreach (var room in new[] { CreativeRoom, SurvivalRoom, CreativeRoom })
        {
            _world.Join(room);
            ExpectWholeLand();
            // Declared inside the loop, so each round's handler sets its own variable and an
            // earlier departure can't end this wait.
            var left = false;
            _world.Client.Events.MapLeft += _ => left = true;
            _world.Leave();
            _mainThread.WaitFor(() => left, "the way out");
            _world.Client.State.SetState(ApplicationState.LoggedIn);
        }

        Assert.Empty(_log.Errors);
    }

    [Theory]
    [InlineData(2, 2, true)]
    [InlineData(100, 3, false)]
    public void AFailedBuildIsTriedAgainAndHoldsNothingUp(int failures, int errors, bool isShown)
    {
        var position = new Vector3i(0, 4, 0);
        // Only the chosen chunklet counts down, as && stops at the others. With 2 failures the
        // countdown gives 1, 0 and -1, so the third build succeeds after two errors. With 100 it
        // is given up after three errors and keeps its failed builds.
        _world.FailsToBuild = chunklet => chunklet.Position == position && Interlocked.Decrement(ref failures) >= 0;
        _world.Join(CreativeRoom);
        Assert.All(_log.Errors, line => Assert.Contains("Failed to build", line));
        Assert.Equal((errors, isShown), (_log.Errors.Count(), _world.Map.GetChunkletData(position).FailedBuilds == 0));
    }

    [Fact]
    public void AChangeToAColumnThatIsNotSubscribedIsNotKeptForLater()
    {
        _world.Join(CreativeRoom);
        // 8 chunks away is well outside the radius of 3, so the column isn't subscribed when the
        // change comes.
        var far = Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(_world.Player)) + new Vector2i(8, 0);
        // A cell close to the top of the world, which is empty in the land itself, so a block
        // found there can only stem from the change.
        var sky = new Vector3i(3, Chunk.SIZE_Y - 5, 3);
        _world.Edits.ProcessModifiedBlockEvent(new BlockInfo(sky, far, 1, 0));
        _world.Player += new Vector3(8 * 16, 0, 0);
        _mainThread.WaitFor(() => _world.Map.IsChunkPresent(far), "the far column", 30);
        // Asks outright for changes held for this column; one that had been kept would appear now.
        _world.Edits.ProcessDelayedUpdateBlockOnChunk(far);
        Assert.True(_world.Map.GetBlockData(Chunk.ToWorldPosition(far, sky)).IsEmpty);
    }

    /// <summary>A column takes a while to decode, and what changes in it meanwhile comes without it.</summary>
    [Fact]
    public void ChangesWaitForTheirColumn()
    {
        _world.Join(CreativeRoom);
        _world.Player += new Vector3(16, 0, 0);
        // Asks for the new columns at once. The main thread doesn't run before the WaitFor below,
        // so the column at the edge is subscribed but not there yet when the changes come.
        _world.Controller.Rebuild();
        var column = Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(_world.Player)) + new Vector2i(_world.Radius, 0);
        var (single, oneOfMany) = (new Vector3i(3, Chunk.SIZE_Y - 5, 3), new Vector3i(4, Chunk.SIZE_Y - 5, 3));
        _world.Edits.ProcessModifiedBlockEvent(new BlockInfo(single, column, 1, 0));
        // The second change falls between the start and the end of a bulk update, the first came
        // before it. Both have to be in the column when it arrives.
        _world.Edits.UpdateLockedForRebuildChunkState(column, true);
        _world.Edits.ProcessModifiedBlockEvent(new BlockInfo(oneOfMany, column, 1, 0));
        _world.Edits.UpdateLockedForRebuildChunkState(column, false);
        _mainThread.WaitFor(() => _world.Map.IsChunkPresent(column), "the column", 30);
        Assert.Equal((1, 1), (_world.Map.GetChunk(column).GetBlockId(3, single.Y, 3), _world.Map.GetChunk(column).GetBlockId(4, single.Y, 3)));
    }

    /// <summary>The server tells when many changes begin and end, but the connection may be lost between the two.</summary>
    [Fact]
    public void AColumnThatIsAskedForAgainTakesChangesAgain()
    {
        _world.Join(CreativeRoom);
        var column = Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(_world.Player));
        // Locks the column without ever unlocking it, as a connection lost midway would. Only the
        // column's new arrival can end the lock.
        _world.Edits.UpdateLockedForRebuildChunkState(column, true);
        _world.Controller.SyncChunkPositions(null, true, false);
        _mainThread.WaitFor(() => _world.Map.IsChunkPresent(column), "the same column", 30);
        var sky = new Vector3i(3, Chunk.SIZE_Y - 5, 3);
        _world.Edits.ProcessModifiedBlockEvent(new BlockInfo(sky, column, 1, 0));
        Assert.False(_world.Map.GetBlockData(Chunk.ToWorldPosition(column, sky)).IsEmpty);
    }

    /// <summary>
    /// Digs and builds at random, with lamps, glass and slabs. Whatever the client made of it by itself must be what the
    /// server says when it sends the same columns again.
    /// </summary>
    [Fact]
    public void CellsAndTheirLightStayWhatTheServerHas()
    {
        _world.Join(CreativeRoom);
        _world.Client.Actions.PlayerActivatedAction();
        var random = new Random(5);
        // Three of the eleven entries are 0, which means digging, so holes keep coming among the
        // new blocks.
        short[] blocks = [0, 0, 0, 1, 1, 20, 44, 50, 89, 18, 53];
        var feet = Vector3i.Engine2MapPosition(_world.Player);
        var positions = new List<Vector2i>();
        new Bounds2i(Chunk.ToChunkPosition(feet), 1).GetVectorsIntoList(positions);
        var before = Cells();
        for (var i = 0; i < 300; i++)
        {
            // At most 3 cells sideways from the player's feet, so an edit reaches no further than
            // a neighbouring column, and those are compared too.
            var at = feet + new Vector3i(random.Next(-3, 4), random.Next(-4, 4), random.Next(-3, 4));
            var block = blocks[random.Next(blocks.Length)];
            // An occupied cell is dug out even if a block was drawn; blocks are put only into
            // empty cells.
            if (block == 0 || !_world.Map.GetBlockData(at).IsEmpty)
                _world.Map.RemoveBlockData(at, true, false);
            else
                _world.Map.PutBlockData(block, 0, at, true, false);
            // Lets light and server messages catch up now and then, so that edits also meet
            // half-finished work.
            if (i % 20 == 0)
                _mainThread.Run(100);
        }

        // On a busy machine the light is long in coming.
        BlockData[][] own;
        // Takes copies until two of them, 1500 milliseconds of running apart, show no difference.
        do
        {
            own = Cells();
            _mainThread.Run(1500);
        }
        while (CountDifferences(own, Cells()) > 0);
        // 300 edits aim at 300 cells at most, so more than 500 differences prove that other cells,
        // such as those whose light changed, are compared as well.
        Assert.True(CountDifferences(before, own) > 500);
        var left = positions.Count;
        // Counts the arriving columns down. The handler is added before the request, so none is
        // missed.
        _world.Content.ChunkSet += _ => left--;
        _world.Client.Actions.SubscribeChunksAction([.. positions]);
        _mainThread.WaitFor(() => left == 0, "the same chunks again");

        Assert.Equal(0, CountDifferences(own, Cells()));

        // Copies the arrays, because a reference to the live one would be equal to itself whatever
        // changed.
        BlockData[][] Cells() => [.. positions.Select(position => (BlockData[])_world.Map.GetChunk(position).Blocks!.Clone())];
    }

    private static int CountDifferences(BlockData[][] a, BlockData[][] b) =>
        a.Zip(b).Sum(columns => columns.First.Zip(columns.Second).Count(cells => cells.First != cells.Second));

    private void ExpectWholeLand()
    {
        var map = _world.Map;
        var positions = map.GetChunksPositions();
        // The map has to be centred on the chunk in which the player stands now, not where he was
        // when he joined.
        Assert.Equal(Vector2i.Zero, map.CentralChunk - Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(_world.Player)));
        // Without a least number of columns the loop below could pass over next to nothing.
        Assert.True(positions.Count > 25);
        foreach (var position in positions)
        {
            var column = map.GetChunk(position);
            Assert.False(column.IsStub, $"{position} is missing");
            Assert.Equal(position, column.Position);
            // There is ground, with the sky's full light on it.
            var top = column.HeightMap[8][8];
            Assert.InRange(top, 1, Chunk.SIZE_Y - 1);
            Assert.Equal(15, column.GetBlockData(8, top, 8).SkyLight);
            Assert.False(column.GetBlockData(8, top - 1, 8).IsEmpty);
            // A chunklet may be unbuilt only if the map counts it as not visible or if it lies
            // further from the player than the radius.
            Assert.All(column.Chunklets!, chunklet => Assert.True(chunklet.IsBuilt || !map.IsVisibleChunklet(chunklet)
                || Vector3i.Distance(chunklet.Position, Chunklet.ToChunkletPosition(Vector3i.Engine2MapPosition(_world.Player))) > _world.Radius));
        }
    }
}
