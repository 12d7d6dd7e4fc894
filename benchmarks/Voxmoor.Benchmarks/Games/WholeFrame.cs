using System.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Loop;
using SDL;

namespace Voxmoor.Benchmarks.Games;

/// <summary>
/// A frame of the game at view distance 4, into so small a picture that pixels cost nothing: the main thread's time against
/// a replay of the same graphics calls. And what a frame allocates in which no game tick and no task runs.
/// </summary>
internal static unsafe class WholeFrame
{
    private const int Frames = 300;

    public static void Run()
    {
        if (!OperatingSystem.IsLinux())
        {
            Console.WriteLine("This measurement needs Linux.");
            return;
        }

        using var game = new PlayedGame();
        game.ToMenu();
        game.Join();
        game.Robot.Wait(5);
        var clock = Stopwatch.StartNew();
        for (var i = 0; i < 30; i++) Frame();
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

        // So short a time passes in each that most have no tick.
        var bytes = new double[Frames];
        for (var i = 0; i < Frames; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            GameLoop.Step(0.0005f);
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }

        Console.WriteLine($"Allocated in a frame:            {Median(bytes):0} bytes (median); nothing in {bytes.Count(b => b == 0)} of {Frames} frames");
    }

    private static void Frame()
    {
        GameLoop.Step();
        Finish();
    }

    private static void Finish() => ((delegate* unmanaged<void>)SDL3.SDL_GL_GetProcAddress("glFinish"))();

    private static double Median(double[] values) => values.Order().ElementAt(values.Length / 2);
}
