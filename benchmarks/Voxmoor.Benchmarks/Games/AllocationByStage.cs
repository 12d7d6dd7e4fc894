/*
 * Installs a copy of the game loop in which each callback is wrapped to add the bytes that its
 * thread allocated to a sum for the stage's tag. Watch makes that copy down through the
 * sub-stages, and Dispose installs the loop that was current before.
 */
using GameEngine.Loop;

namespace Voxmoor.Benchmarks.Games;

/// <summary>Adds up what the stages of a frame allocate, one of them left out, until it's disposed.</summary>
internal sealed class AllocationByStage : IDisposable
{
    /// <summary>
    /// Read before the constructor installs the copy, so this is the loop without the measurement.
    /// </summary>
    private readonly LoopStage _usual = GameLoop.Current;
    private readonly Dictionary<Type, long> _bytes = [];
    private readonly Type _leftOut;

    public AllocationByStage(Type leftOut)
    {
        _leftOut = leftOut;
        GameLoop.Install(Watch(_usual));
    }

    public void Report(int frames)
    {
        // Cuts off the namespace, so A.B.Outer+Inner is printed as Outer.Inner.
        foreach (var (stage, sum) in _bytes.Where(stage => stage.Value > 0).OrderByDescending(stage => stage.Value))
            Console.WriteLine($"{(double)sum / frames,9:0.0}  {stage.FullName![(stage.Namespace!.Length + 1)..].Replace('+', '.')}");
    }

    public void Dispose() => GameLoop.Install(_usual);

    private LoopStage Watch(LoopStage stage)
    {
        // The entry must exist before the callback first adds to it. Stages with the same tag
        // share one sum.
        _bytes[stage.Tag] = 0;
        return stage with
        {
            Condition = stage.Tag == _leftOut ? static () => false : stage.Condition,
            SubStages = stage.SubStages?.Select(Watch).ToArray(),
            Callback = stage.Callback is not { } callback ? null : () =>
            {
                var before = GC.GetAllocatedBytesForCurrentThread();
                callback();
                _bytes[stage.Tag] += GC.GetAllocatedBytesForCurrentThread() - before;
            },
        };
    }
}
