/*
 * Reports changed daily quests; the active quest may be null, so receivers must allow for none.
 */
using Voxmoor.Protocol;
using Zorv.Signal;

namespace Voxmoor.Signals.DailyQuests.Model;

public sealed record DailyQuestsUpdatedSignal(pTask? ActiveQuest) : IModelUpdatedSignal;
