using Voxmoor.Protocol;

namespace Voxmoor.Controller.Clans;

/// <summary>The list of all clans, and when it came.</summary>
public readonly record struct CachedClanRatingData(DateTime CachedTime, IDictionary<long, pClan> ClanData);
