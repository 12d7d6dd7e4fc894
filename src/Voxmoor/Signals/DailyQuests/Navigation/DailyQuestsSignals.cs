/*
 * Asks for the daily quests window, telling the receiver whether the player is on a map, and
 * reports its closing.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.DailyQuests.Navigation;

public sealed record ShowDailyQuestsSignal(bool IsOnMap) : INavigationSignal;

public sealed record DailyQuestsOnClosedSignal : INavigationSignal, IOptionalSignal;
