using GameEngine.Injection;
using Voxmoor.Controller.Game.Survival;
using Voxmoor.Controller.Game.UserStats;
using Voxmoor.Model.DamageSource;
using Voxmoor.Service.CrashWatcher;
using Voxmoor.Service.Survival;

namespace Voxmoor.Controller.Game;

/// <summary>What a game needs besides where players can die.</summary>
public sealed record SurvivalServices(
    IPortalActivationService PortalActivationService,
    IDamageController DamageController,
    ICrashWatcherService CrashWatcherService,
    IDamageSourceLibrary DamageSourceLibrary,
    LazyInject<IUserStatsController> UserStatsController);
