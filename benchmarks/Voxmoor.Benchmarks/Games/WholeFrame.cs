using System.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Loop;
using SDL;
using Voxmoor.Controller.Map;
using Voxmoor.Enums;
using Voxmoor.Model.Persistence;

namespace Voxmoor.Benchmarks.Games;

/// <summary>
/// A frame of the game at view distance 4 and at the farthest that the machine is offered (10 at best),
/// into so small a picture that pixels cost nothing: the main thread's time against
/// a replay of the same graphics calls. And what a frame allocates in which no game tick and no task runs.
/// </summary>
internal static unsafe class WholeFrame
{
    private const int Frames = 300;
    private const int NearView = 4;

    public static void Run()
    {
        if (!OperatingSystem.IsLinux())
        {
            Console.WriteLine("This measurement needs Linux.");
            return;
        }

        using var game = new PlayedGame();
        game.ToMenu();
        foreach (var distance in (int[])[NearView, GameConstants.MaxChunkletRadius])
        {
            Prefs.ChunkletLookRadius.Value = distance;
            game.Join();
            game.Robot.Until(PlayedGame.Get<IMapController>().CheckWhetherAllChunkletsBuilt, "the whole land", 300);
            Console.WriteLine($"View distance {distance}");
            ReportTimes(game);
            if (distance == NearView)
                ReportAllocation();
            Screen.SetSize(PlayedGame.MenuWidth, PlayedGame.MenuHeight);
            game.Leave();
        }
    }

    private static void ReportTimes(PlayedGame game)
    {
        game.Robot.Wait(5);
        Screen.SetSize(640, 480);
        game.Robot.Wait(1);
        var clock = Stopwatch.StartNew();
        for (var i = 0; i < 30; i++)
            Frame();
        Console.WriteLine($"640 x 480, drawn in software:    {30 / clock.Elapsed.TotalSeconds:0} frames a second");

        Screen.SetSize(16, 16);
        var calls = new GraphicsCalls();
        calls.Record(Frame);
        var (frames, replays) = (new double[Frames], new double[Frames]);
        for (var i = 0; i < Frames; i++)
        {
            frames[i] = ThreadClock.Measure(static () => GameLoop.Step());
            Finish();
            replays[i] = ThreadClock.Measure(calls.Replay);
            Finish();
        }

        var (frame, replay) = (Median(frames), Median(replays));
        Console.WriteLine($"Frame, 16 x 16:                  {frame:0.000} ms of the main thread, {Rendering.DrawCalls} draw calls");
        Console.WriteLine($"Replay of its {calls.Count} graphics calls: {replay:0.000} ms");
        Console.WriteLine($"Ratio:                           {frame / replay:0.00}");
        Console.WriteLine($"The game's own time:             {Median([.. frames.Zip(replays, (whole, driver) => whole - driver)]):0.000} ms");
    }

    // Game ticks follow the clock on the wall. Without drawing, most frames are too short to have one.
    private static void ReportAllocation()
    {
        var drawing = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
            Rendering.DrawFrame();
        drawing = GC.GetAllocatedBytesForCurrentThread() - drawing;
        Console.WriteLine($"Allocated by drawing a frame:    {drawing / Frames} bytes");

        using var stages = new AllocationByStage(typeof(Stages.Render));
        var quiet = 0;
        for (var i = 0; i < 10 * Frames; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            GameLoop.Step(0.0005f);
            if (GC.GetAllocatedBytesForCurrentThread() == before)
                quiet++;
        }

        Console.WriteLine($"All else allocates nothing in {quiet} of {10 * Frames} frames; the rest, in bytes for each frame:");
        stages.Report(10 * Frames);
    }

    private static void Frame()
    {
        GameLoop.Step();
        Finish();
    }

    private static void Finish() => ((delegate* unmanaged<void>)SDL3.SDL_GL_GetProcAddress("glFinish"))();

    private static double Median(double[] values) => values.Order().ElementAt(values.Length / 2);
}
