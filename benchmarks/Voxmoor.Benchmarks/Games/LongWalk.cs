using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Scene;
using Voxmoor.Model.Entity;
using Voxmoor.Service;

namespace Voxmoor.Benchmarks.Games;

/// <summary>
/// What stays behind: live objects and memory after each 50 of 200 crossed chunks, and after each of five visits to a map.
/// The way leads to and fro, since the server in this process keeps every place where somebody was. Last come the longest frames of it all.
/// </summary>
internal static class LongWalk
{
    private const int Rounds = 4;
    private const int ChunksThere = 25;
    private const int BlocksThere = ChunksThere * 16;

    public static void Run()
    {
        using var game = new PlayedGame(isDrawn: false);
        game.ToMenu();
        using var frames = new LongestFrames();
        FirstTimes.Play(game, frames);
        game.Join();
        game.Robot.Wait(3);
        Report("at the start");
        var player = SharedMapContext.Instance!.Resolve<IPlayer>();
        var start = player.Position;
        for (var round = 1; round <= Rounds; round++)
        {
            frames.Scene = "walking";
            // As fast as in flight: one block at a time.
            for (var i = 1; i <= 2 * BlocksThere; i++)
            {
                player.SetPositionAndBounds(start + new Vector3(i <= BlocksThere ? i : 2 * BlocksThere - i, 20, 0));
                player.Motion = Vector3.Zero;
                game.Robot.Wait(0.05);
            }

            game.Robot.Wait(10);
            frames.Scene = null;
            Report($"{round * 2 * ChunksThere} chunks");
        }

        for (var visit = 1; visit <= 5; visit++)
        {
            game.Leave();
            Report($"menu after visit {visit}");
            if (visit < 5)
                game.Join();
        }

        frames.Report();
    }

    private static void Report(string when)
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        var memory = GC.GetTotalMemory(forceFullCollection: true) >> 20;
        Console.WriteLine($"{when,-22} {SceneRoots.All.Sum(root => Count(root.Transform)),7} objects {RendererList.All.Count,6} renderers {memory,6} MB");
    }

    private static int Count(Transform transform)
    {
        var count = 1;
        for (var i = 0; i < transform.ChildCount; i++)
            count += Count(transform.GetChild(i));
        return count;
    }
}
