/*
 * Runs the one measurement named by the first argument. Names in the first table lead to a type
 * that BenchmarkDotNet runs with the remaining arguments; names in the second lead to a method
 * called directly in this process, without them. Any other input falls through to the printed list
 * of names.
 */
using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Running;
using Voxmoor.Benchmarks;
using Voxmoor.Benchmarks.Games;

// One name, one measurement. Whatever follows the name of a small one is for BenchmarkDotNet, like "--job Dry".
var small = new Dictionary<string, (Type Type, string What)>
{
    ["decode"] = (typeof(ChunkDecode), "a column from the server against unpacking its bytes"),
    ["chunklets"] = (typeof(ChunkletBuild), "building the land's surface against plain cubes, and on all cores"),
    ["events"] = (typeof(ChunkEventBenchmark), "a message from stream to game against parsing it"),
    ["signals"] = (typeof(SignalBenchmark), "publishing a signal against direct calls"),
    ["container"] = (typeof(ContainerBenchmark), "resolving an object against its constructors"),
    ["interface"] = (typeof(InterfaceLayout), "one changed widget against a whole window, and a long list"),
    ["meshes"] = (typeof(ManyMeshes), "drawing 1,000 meshes against the bare graphics calls"),
};
// The entries hold delegates, so filling the table runs none of these measurements.
var whole = new Dictionary<string, (Action Run, string What)>
{
    ["frame"] = (WholeFrame.Run, "a frame of the whole game against its graphics calls, and what it allocates"),
    ["walk"] = (LongWalk.Run, "objects, memory and the longest frames while 200 chunks are crossed and a map is joined five times"),
    ["firsts"] = (FirstTimes.Run, "only the walk's beginning: the longest frames at the first music, sounds, windows and mobs"),
    ["start"] = (StartUp.Run, "the phases of the start, the longest first"),
};

// An empty argument list doesn't match. "decode --job Dry" gives the name "decode" and a rest of
// two arguments.
if (args is [var name, .. var rest])
{
    // This table is asked first, so a name entered in both would never reach the second. The
    // lookup is case-sensitive: "Decode" isn't found.
    if (small.TryGetValue(name, out var benchmark))
    {
        // It builds the whole game anew, which takes a busy machine minutes.
        BenchmarkRunner.Run(benchmark.Type, ManualConfig.Create(DefaultConfig.Instance).WithBuildTimeout(TimeSpan.FromMinutes(15)), rest);
        return 0;
    }

    if (whole.TryGetValue(name, out var measurement))
    {
        measurement.Run();
        return 0;
    }
}

Console.WriteLine("Name one of these:");
foreach (var (key, what) in small.Select(b => (b.Key, b.Value.What)).Concat(whole.Select(b => (b.Key, b.Value.What))))
    Console.WriteLine($"  {key,-10} {what}");
// Asking for the list by giving no arguments counts as success; an unknown name returns 1, so that
// a calling script notices.
return args.Length == 0 ? 0 : 1;
