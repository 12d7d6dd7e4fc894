/*
 * Keeps the views of other players in step with the records the server sends. AddOrUpdate starts a
 * view for an unknown player or applies the record to a known one. AddMapEntity builds the view
 * once the pool delivers it, and UpdateMapEntity then applies that first record and later ones
 * field by field. The souls of the dead are shared with the code for dying, so removing or
 * clearing players must end them as well.
 */
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Controller;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Controller.SFX.TeleportSFX;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Entity;
using Voxmoor.View.SFX;

namespace Voxmoor.Service.EntityViewManager;

public sealed partial class EnemyViewManager : EntityViewManagerBase<IEnemyView, pPlayer>, IEnemyViewManager
{
    /// <summary>
    /// Level 1 still counts as a newbie, level 2 no longer.
    /// </summary>
    private const int FirstExperiencedLevel = 2;

    private readonly IClansService _clansService;
    private readonly ITeleportSFXController _teleportSFXController;
    private readonly IMap _map;
    private readonly Dictionary<long, ISoulFxView> _soulsList = [];
    private readonly SceneObjectPool<ISoulFxView> _soulsPool;
    private readonly IEngineEventService _engineEventService;
    private readonly ITimeController _timeController;

    public EnemyViewManager(
        IEnvironmentController environmentController, IMapEntityViewPool mapEntityViewPool, IMap map, ISceneObjectPoolFactory poolFactory,
        IToolsService toolsService, IClansService clansService, IItemStackFactory itemStackFactory,
        ITeleportSFXController teleportSFXController, IEngineEventService engineEventService)
        : base(environmentController, mapEntityViewPool, itemStackFactory)
    {
        _map = map;
        _soulsPool = poolFactory.CreateSoulFxPool();
        _timeController = toolsService.TimeController;
        _clansService = clansService;
        _teleportSFXController = teleportSFXController;
        _engineEventService = engineEventService;
        engineEventService.LateUpdate += OnLateUpdate;
    }

    /// <summary>
    /// The flag is true for a death, sent with a zero position, and false for a new block position.
    /// </summary>
    public event Action<long, Vector3i, bool>? KillerDataUpdated;
    public event Action<IEnemyView, long>? TransportUpdated;

    private static IFriends Friends => SharedLoggedInContext.Instance.Friends;

    public void AddOrUpdate(pPlayer player)
    {
        if (AllEntities.ContainsKey(player.User.Id))
            UpdateMapEntity(player);
        // Somebody of whom no place is known would stand at the bottom of the map, without a name.
        else if (player.Position != null || IsCreatingMapEntity(player.User.Id))
            EnqueueStateAndAddEntity(player, player.User.Id);
    }

    public void IncreasePoolIfNeeded(int totalEnemies) => MapEntityViewPool.IncreaseEnemiesPoolIfNeeded(totalEnemies);

    /// <summary>
    /// The base takes the view out of AllEntities first, so a soul ending afterwards can't find and
    /// switch off a view that may already serve another player.
    /// </summary>
    public override void RemoveEntity(long id)
    {
        base.RemoveEntity(id);
        if (_soulsList.Remove(id, out var soul))
            soul.KillTween();
    }

    /// <summary>
    /// The souls are copied first because the SoulDestroy handler removes entries from _soulsList.
    /// </summary>
    public override void ClearEntities()
    {
        base.ClearEntities();
        // A fading soul would go on tinting its avatar for the next player.
        foreach (var soul in _soulsList.Values.ToArray())
            soul.KillTween();
    }

    public override IList<IReleasable> Release()
    {
        _engineEventService.LateUpdate -= OnLateUpdate;
        return base.Release();
    }

    protected override void AsyncGet(pPlayer state) =>
        MapEntityViewPool.AsyncGet<IEnemyView>(view => OnCreatedEntity(view, state.User.Id));

    protected override void AddMapEntity(IEnemyView view, pPlayer state, long id)
    {
        var info = new EnemyInfo(state, ItemStackFactory, Friends.GetStatus(id)) { IsClanMate = _clansService.MyClanMembers.ContainsKey(id) };
        view.Init(info, _teleportSFXController);
        // The flags belong to the view's Enemy, so this has to follow Init. Removing the entry
        // keeps an old movement from reaching a later view of the same id.
        if (_earlyMoves.Remove(id, out var movement))
            SetMovementFlags(view.Enemy, movement);
        RegisterMapEntityViewInChunklet(view, id);
        if (info.Alive)
            view.CheckVisibility();
        else
            view.Enabled = false;
        OnLivingEntityAdded(view);
        if (state.HasTransportId)
            TransportUpdated?.Invoke(view, state.TransportId);
    }

    /// <summary>
    /// Records are partial: an absent field leaves the view as it is. The order of the steps counts
    /// where one overrides or prepares another, as with the clan role and the position.
    /// </summary>
    protected override void UpdateMapEntity(pPlayer state)
    {
        if (!AllEntities.TryGetValue(state.User.Id, out var view))
            return;
        var (enemy, info, user) = (view.Enemy, view.Enemy.Info, state.User);
        if (state.Stats is { } stats)
        {
            (enemy.StatGames, enemy.StatWins, enemy.StatKills) = (stats.Games, stats.Wins, stats.Kills);
            Publish(new UserStatsUpdatedSignal(enemy));
        }

        if (user.HasSkin)
            view.SetSkin(user.Skin);
        if (state.HasLevel)
            info.IsNewbie = state.Level < FirstExperiencedLevel;
        if (state.HasIsBurning)
            view.BurningParticle(state.IsBurning);
        if (state.StatusEffects is { } effects)
            UpdateEnemyStatusEffects(view, effects.StatusEffects);
        // An empty list changes nothing, so it can't strip a player. The first stack goes to the
        // hand; one without an item is given as a blank item.
        if (state.Inventory is { ItemStacks.Count: > 0 } inventory)
        {
            view.SetHandItem(ItemStackFactory.CreateItemStack(inventory.ItemStacks[0].Item ?? new pItem()));
            view.WearArmor(inventory.ToArmorList(ItemStackFactory));
        }

        if (user.Stats is { } counts)
            info.Stats = counts;
        if (user.HasClanRole)
            info.ClanRole = user.ClanRole.ToClanRole();
        // A null clan is taken as no clan only when a nickname comes with it; otherwise it may
        // just not have been sent. This runs after the role is read, so a player without a clan
        // ends with None whatever role came along.
        if (user.HasNickname)
        {
            info.SetClanInfo(user.Clan);
            if (user.Clan == null)
                info.ClanRole = ClanRole.None;
        }

        // Done before the health is looked at, so that a player who comes back is lit and shown at
        // his new place.
        if (state.Position is { } position)
        {
            var move = new EntityMove(position).SetInstant(true);
            UpdateMapEntityChunkletPosition(view, move.WorldPosition);
            view.MoveTo(move);
        }

        // Zero health starts dying whenever it is sent, and health above zero counts only for the
        // dead: 20 after 0 revives, 20 after 15 does nothing.
        if (state.HasHealth && (state.Health == 0 || (enemy.Dead && state.Health > 0)))
            ChangeEnemyAliveStatus(view, state.Health > 0);
        if (state.HasGesture)
            UpdateGesture(view, state.Gesture);
        if (state.HasInBattleTillTick)
        {
            info.InBattleTillTick = state.InBattleTillTick;
            // The length is what remains from now: an end at tick 500, told at tick 380, gives
            // 120. A zero end leaves the old length.
            if (state.InBattleTillTick > 0)
                info.InBattleLengthTick = state.InBattleTillTick - _timeController.Ticks;
        }

        if (state.HasTransportId)
            TransportUpdated?.Invoke(view, info.TransportId = state.TransportId);
    }

    protected override void MapEntityOnPositionChanged(IMapEntityView view, bool blockChanged)
    {
        base.MapEntityOnPositionChanged(view, blockChanged);
        if (blockChanged)
            KillerDataUpdated?.Invoke(view.MapEntity.Id, view.LastBlockPosition, false);
    }

    protected override void OnApproachedToPlayer(IEnemyView view)
    {
        base.OnApproachedToPlayer(view);
        Publish(new ShowUserStatsSignal(view));
    }

    protected override void OnMovedAwayFromPlayer(IEnemyView view)
    {
        base.OnMovedAwayFromPlayer(view);
        Publish(new HideUserStatsSignal(view.EntityId));
    }

    private void UpdateGesture(IEnemyView view, HandGesture gesture)
    {
        // The sound is chosen before SetHandGesture, while IsAiming still tells the earlier state,
        // so a repeated StartAiming stays silent.
        if (gesture == HandGesture.TeleportOut)
            PlayAt(PlayerAudioType.TeleportFinish, view.WorldPosition);
        else if (gesture == HandGesture.StartAiming && !view.Enemy.IsAiming)
            PlayAt(PlayerAudioType.PullingBow, view.WorldPosition);
        view.SetHandGesture(gesture);
    }

    private void UpdateEnemyStatusEffects(IEnemyView view, IReadOnlyCollection<pStatusEffect> effects)
    {
        // The list replaces what was shown instead of adding to it. For an empty list All is true,
        // so an invisible player is shown again.
        view.StopStatusEffect();
        // Death ends the effects, and who comes back isn't told of any.
        view.EnableRenderer(effects.All(effect => effect.Type != pStatusEffectType.Invisibility));
        if (view.Dead || effects.Count == 0 || !_map.SupportsStatusEffectVisualization)
            return;
        var levels = new Dictionary<pStatusEffectType, int>();
        // Of two effects of one type the last one's level counts; Add would throw on the second.
        foreach (var effect in effects)
            levels[effect.Type] = effect.Level;
        view.PlayStatusEffectWithColor(view.CalcPotionLiquidColor(levels));
    }

    private void PlayAt(PlayerAudioType type, Vector3 position) => Publish(new PlayPlayerSoundSignal(type, position));

    // Heads turn after the animators.
    private void OnLateUpdate()
    {
        // A raise already under way can still call this handler after Release has taken it off.
        if (IsReleased)
            return;
        foreach (var view in AllEntities.Values)
        {
            // Caught for each view, so one that fails doesn't stop the heads of the rest.
            try
            {
                view.OnLateUpdate();
            }
            catch (Exception e)
            {
                Log.Error($"Failed to LateUpdate {view.GetType().Name}", e);
            }
        }
    }
}
