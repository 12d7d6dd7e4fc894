using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>A thing to do, as an achievement for good or as a quest for a day.</summary>
/// <param name="Target">The block, item or kind of mob that counts; 0 counts all.</param>
internal sealed record Goal(string Id, string Parent, pTaskType Type, int Target, int Count, int Reward, string Name, string Info, int Icon = 0)
{
    public pCurrency Currency { get; init; }
}
