using GameEngine.Injection;
using Voxmoor.Controller.Game.HUD.Stats.ArmorStats;
using Voxmoor.Controller.Game.HUD.Stats.HungerStats;
using Voxmoor.Controller.Game.HUD.Stats.LivesStats;
using Voxmoor.Controller.Game.HUD.Stats.OxygenStats;
using Voxmoor.Controller.Game.HUD.StatusEffects;
using Voxmoor.Controller.Game.Quest;
using Voxmoor.Controller.Game.Windows.RegionsMapWindow;
using Voxmoor.Model.Entity;
using Voxmoor.Service.InventoryProtection;

namespace Voxmoor.Controller.Game.HUD;

/// <summary>What is only seen where players can be hurt.</summary>
public sealed record SurvivalHUDServices(
    IAbsorptionStatsController AbsorptionStatsController, ILivesStatsController LivesStatsController, IArmorStatsController ArmorStatsController,
    IOxygenStatsController OxygenStatsController, IHungerStatsController HungerStatsController, StatusEffectsWidgetController StatusEffectsWidgetController,
    IRegionsMapViewController RegionsMapViewController, IInventoryProtectionService InventoryProtectionService,
    LazyInject<IQuestProgressBarController> QuestProgressBarController, IPlayer Player);
