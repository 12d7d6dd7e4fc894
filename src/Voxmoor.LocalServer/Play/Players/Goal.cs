using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>A thing to do, as an achievement for good or as a quest for a day.</summary>
/// <param name="Target">The block, item or kind of mob that counts; 0 counts all. Negative ones are <see cref="Deeds"/>.</param>
internal sealed record Goal(string Id, string Parent, pTaskType Type, int Target, int Count, int Reward, int Icon = 0)
{
    public Line Name { get; init; } = new($"Goals/{Id}");

    public Line Info { get; init; } = new($"Goals/{Id}_info");

    public pCurrency Currency { get; init; }

    /// <summary>The id of the goal that must be reached first; until then this one is locked.</summary>
    public string? After { get; init; }

    /// <summary>Its reward isn't told before it is earned.</summary>
    public bool IsSurprise { get; init; }

    /// <summary>In place of one target: a collection, of which each member counts once.</summary>
    public IReadOnlyList<int> Collection { get; init; } = [];

    /// <summary>Items or mobs that are listed after the info.</summary>
    public IReadOnlyList<Line> Subjects { get; init; } = [];

    public bool Counts(pTaskType type, int what) =>
        Type == type && (Collection.Count > 0 ? Collection.Contains(what) : Target == what || (Target == 0 && what > 0));
}
