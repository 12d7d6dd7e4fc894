/*
 * Pins down the text, number and enum extensions and three collections, mainly by their edge
 * cases: damaged text, unnamed enum values, a full ring, a duplicate key and a pool with too many
 * items. Some helpers report bad input as a warning instead of throwing, so each test has its own
 * log capture, which Dispose releases.
 */
using Voxmoor.Tools;
using Voxmoor.Tools.Extensions;
using Voxmoor.Tools.Pool;
using Xunit;

namespace Voxmoor.Tests.Core;

public sealed class ExtensionsTests : IDisposable
{
    private readonly LogCapture _log = new();

    public void Dispose() => _log.Dispose();

    /// <summary>
    /// AB is a named combination, which shows how the helpers treat members that aren't a single
    /// bit.
    /// </summary>
    [Flags]
    private enum Flag
    {
        None = 0,
        A = 1,
        B = 2,
        AB = 3,
        C = 4,
    }

    [Fact]
    public void StoredDictionariesSkipDamagedEntries()
    {
        // Of five entries one is empty, one has three parts and one has no number. All three are
        // skipped, with two warnings, and key 1 keeps its value 2.
        Assert.Equal(new Dictionary<int, int> { [1] = 2, [3] = 4 },
            "1|2;;3|4;1|2|3;1|x".FromSemicolonSeparatedStringToDictionary<Dictionary<int, int>, int, int>());
        Assert.Equal(2, _log.Warnings.Count());
        Assert.Equal(new Dictionary<long, bool> { [5] = true, [6] = false },
            "5|True;6|false".FromSemicolonSeparatedStringToDictionary<Dictionary<long, bool>, long, bool>());
        Assert.Equal("5|True", new Dictionary<long, bool> { [5] = true }.ToSemicolonSeparatedString());

        var hosts = "1|h:443;2|x".FromSemicolonSeparatedStringToCoupleDictionary<int, string, int>();
        Assert.Equal(new Couple<string, int>("h", 443), Assert.Single(hosts).Value);
    }

    [Fact]
    public void NumberListsKeepTheirSignsAndSurviveDamage()
    {
        // The hyphen is both separator and sign. The smallest long is included because its
        // positive counterpart doesn't fit in a long.
        long[] numbers = [1, -5, 0, long.MinValue, 7];
        Assert.Equal(numbers, numbers.ToHyphenSeparatedString().FromHyphenSeparatedStringToList<long>());
        // The damaged part is dropped, and the hyphen before 4 is a separator, not a sign.
        Assert.Equal([-3, 4], "-3-a-4".FromHyphenSeparatedStringToList<int>());
        Assert.Empty("".FromHyphenSeparatedStringToList<int>());
        Assert.Throws<NotSupportedException>(() => "1".FromHyphenSeparatedStringToList<string>());
    }

    [Fact]
    public void TextsAreReshaped()
    {
        Assert.Equal("HelloBigWorld", "HELLO_big world".ToCamelCase());
        Assert.Null("__".ToCamelCase());
        // Words from the list stay in capitals.
        Assert.Equal("Open GL", "OPEN_GL".CapitalizeEachFirstLetter(["gl"]));
        Assert.Equal(["camel Case", "XML File", "GPU 2 Test"],
            new[] { "camelCase", "XMLFile", "GPU2Test" }.Select(t => t.SplitByCapitalLetter()));
        Assert.Equal("SPAWN_EGG_PIG", "spawnEggPig".FromCamelCaseToUpperSnakeCase());
        // Each full thousand becomes one K and the rest is cut off, so 1999 gives 1K; zero gives
        // no text.
        Assert.Equal(["", "999", "1K", "2KKK"], new long[] { 0, 999, 1999, 2_500_000_000 }.Select(n => n.KiloFormat()));
        Assert.Equal([1, 4, 256, 512], new[] { 1, 3, 256, 257 }.Select(n => n.CeilToPowerOfTwo()));
    }

    [Fact]
    public void EnumerationsGiveNamesAndMembers()
    {
        // The same string instance must come back, so repeated calls don't build a new one.
        Assert.Same(Flag.B.FastToString(), Flag.B.FastToString());
        Assert.Equal("8", ((Flag)8).FastToString());
        // Each member whose bits are all set is listed, which includes None and AB.
        Assert.Equal([Flag.None, Flag.A, Flag.B, Flag.AB], (Flag.A | Flag.B).ConvertFlagsToList());
        Assert.Equal([Flag.A, Flag.B, Flag.AB, Flag.C], Flag.A.GetValues(true));
        // The value 9 has no name and is left out.
        Assert.Equal("A, B", new[] { Flag.A, Flag.B, (Flag)9 }.ToJoinString(", "));
    }

    [Fact]
    public void RingsAndListsKeepTheirOrder()
    {
        var ring = new CircularQueue<int>(3);
        for (var i = 1; i <= 3; i++)
            ring.Enqueue(i);
        // A full ring gives back the oldest item it pushes out, here 1. Index 0 is then the oldest
        // item left.
        Assert.Equal(1, ring.Enqueue(4));
        Assert.Equal(2, ring.Dequeue());
        ring.Enqueue(5);
        Assert.Equal([3, 4, 5], [ring[0], ring[1], ring[2]]);
        ring.Clear();
        Assert.Throws<IndexOutOfRangeException>(() => ring.Dequeue());

        var list = new IndexedDictionary<int, string>();
        list.Add(5, "a");
        list.Add(1, "b");
        Assert.Throws<ArgumentException>(() => list.Add(5, "c"));
        // Positions follow the order of adding, not the keys, and the refused duplicate changes
        // nothing.
        Assert.Equal((1, 2), (list.IndexOfKey(1), list.Count));
    }

    [Fact]
    public void PoolsReuseAndDropTheSurplus()
    {
        var made = 0;
        var pool = new InterfacePool<object>(1, 2, () =>
        {
            made++;
            return new object();
        });
        var items = new[] { pool.Get(), pool.Get(), pool.Get() };
        Assert.Equal((3, 3, 0), (made, pool.Count, pool.CacheCount));
        pool.PutAll();
        // Three items come back but only two are kept.
        Assert.Equal((0, 2), (pool.Count, pool.CacheCount));
        var again = pool.Get();
        Assert.Contains(again, items);
        pool.Put(again);
        // The second return of the same item is refused with a warning.
        pool.Put(again);
        Assert.Equal((3, 2), (made, pool.CacheCount));
        Assert.Single(_log.Warnings);
    }
}
