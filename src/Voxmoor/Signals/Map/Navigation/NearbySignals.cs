/*
 * Carries what happens around the player: movement between chunklets, nicknames and stats to show
 * or hide, and trades. Showing stats takes the enemy's view and updating them takes its model,
 * while hiding needs just the id.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.View.Entity;
using Zorv.Signal;

namespace Voxmoor.Signals.Map.Navigation;

/// <summary>The player moved into another chunklet: the boxes of chunklets around it before and now.</summary>
public sealed record NearChunkletsUpdatedSignal(Bounds3i Old, Bounds3i New) : ICommandSignal;

public sealed record ShowNicknameSignal(IEntityNickname EntityNickname) : ICommandSignal;

public sealed record HideNicknameSignal(IEntityNickname EntityNickname) : ICommandSignal;

public sealed record ShowUserStatsSignal(IEnemyView EnemyView) : ICommandSignal, IOptionalSignal;

/// <summary>
/// Matched by id alone, so the sender needs neither the view nor the model of the enemy.
/// </summary>
public sealed record HideUserStatsSignal(long EnemyId) : ICommandSignal, IOptionalSignal;

public sealed record UserStatsUpdatedSignal(IEnemy Enemy) : ICommandSignal, IOptionalSignal;

public sealed record EnemyRemovedSignal(long Id) : ICommandSignal, IOptionalSignal;

public sealed record InviteToTradeSignal(User User) : INavigationSignal;

/// <summary>Ends an open trade.</summary>
public sealed record RejectTradeSignal : INavigationSignal, IOptionalSignal;
