/*
 * Announces a changed boss health bar; Killed is false unless given.
 */
using Zorv.Signal;

namespace Voxmoor.Model.Core;

public sealed record BossHealthBarUpdatedSignal(bool Killed = false) : IModelUpdatedSignal;
