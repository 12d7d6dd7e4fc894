/*
 * Draws a name over each registered target and refreshes them all in LateUpdate. Targets come and
 * go through signals or direct calls, and each holds one pooled view while registered. Clan logos
 * live in one atlas shared by all views: Refresh compares the logo a view has with the one its
 * clan wants, loads a missing one asynchronously and frees one that no view uses any more. Since a
 * load can end after its name was hidden or the controller released, it checks both before
 * touching a view or the atlas.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Tools.Utils.Textures;
using Voxmoor.View.Entity;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.HUD.Nickname;
using Zorv.Controller;

namespace Voxmoor.Controller.Game.HUD.Nickname;

/// <summary>What a name needs in one frame.</summary>
public readonly record struct NicknameDataSet(Transform? CameraTransform, Color Color, bool IsMuted, string? NickPrefix, IEntityNickname Target);

public interface INicknameController : IReleasable
{
    void ShowNickname(IEntityNickname entityNickname);

    void HideNickname(IEntityNickname entityNickname);

    /// <summary>Names turn towards it.</summary>
    void SetCameraTransform(Transform cameraTransform);
}

/// <summary>Names over players, animals and traders, with the logos of clans.</summary>
public sealed class NicknameController : BaseController, INicknameController
{
    private const int RebuildLogoAtlasOnRegisteredTextures = 5;
    private const uint PoolCapacity = 128;
    /// <summary>
    /// Wait after a request before the same logo may be asked for again, unless it succeeded in the
    /// meantime.
    /// </summary>
    private const long LogoRetryMilliseconds = 30_000;

    private readonly TextureAtlasPacker _clanLogos = new(RebuildLogoAtlasOnRegisteredTextures, new Material("Plate/Picture"));
    /// <summary>
    /// Holds hidden names too: a target that can't be seen keeps its view, disabled, until
    /// HideNickname.
    /// </summary>
    private readonly Dictionary<IEntityNickname, INicknameView> _createdNicknames = [];

    /// <summary>When a logo that didn't come may be asked for again: names are drawn in every frame.</summary>
    private readonly Dictionary<long, long> _nextLogoTries = [];
    private readonly IPoolableFactory<INicknameView> _factory;
    private readonly IClanLogosContainer _logosContainer;
    private readonly IToolsService _toolsService;
    private readonly IEngineEventService _eventService;
    /// <summary>
    /// Null until SetCameraTransform is called, and passed to the views as it is.
    /// </summary>
    private Transform? _camera;
    private string _mutedText = "";
    private HashSet<long> _muted = [];
    /// <summary>
    /// Lets a load that is still waiting when Release runs notice that the atlas is gone.
    /// </summary>
    private bool _released;

    public NicknameController(IPoolableFactory<INicknameView> factory, IClanLogosContainer logosContainer, IToolsService toolsService,
        IEngineEventService eventService)
    {
        (_factory, _logosContainer, _toolsService, _eventService) = (factory, logosContainer, toolsService, eventService);
        _factory.Resize(PoolCapacity);
        _eventService.LateUpdate += Refresh;
    }

    public void SetCameraTransform(Transform cameraTransform) => _camera = cameraTransform;

    public void ShowNickname(IEntityNickname entityNickname)
    {
        // A repeated call must not take a second view, as the first would then be lost to the
        // pool.
        if (_createdNicknames.ContainsKey(entityNickname))
            return;
        var view = _factory.Create();
        _createdNicknames[entityNickname] = view;
        view.Initialize(_clanLogos);
    }

    public void HideNickname(IEntityNickname entityNickname)
    {
        if (!_createdNicknames.Remove(entityNickname, out var view))
            return;
        // The view has already left the dictionary, so it doesn't count as a user of its logo and
        // needs no exception.
        ReleaseLogo(view.ClanLogoId, null);
        _factory.Put(view);
    }

    public override IList<IReleasable> Release()
    {
        _eventService.LateUpdate -= Refresh;
        // Works on a copy of the keys, because HideNickname removes entries. It also releases
        // logos, so it has to run before the atlas is disposed.
        foreach (var target in _createdNicknames.Keys.ToArray())
            HideNickname(target);
        _factory.PutAll();
        _clanLogos.Dispose();
        _released = true;
        var next = base.Release();
        if (_factory is IReleasable factory)
            next.Add(factory);
        return next;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowNicknameSignal>(signal => ShowNickname(signal.EntityNickname));
        Subscribe<HideNicknameSignal>(signal => HideNickname(signal.EntityNickname));
    }

    private void Refresh()
    {
        if (_released)
            return;
        UpdateMuted();
        var ticks = _toolsService.TimeController.Ticks;
        foreach (var (target, view) in _createdNicknames)
        {
            var isShown = target is { IsVisible: true, NickCanBeShown: true };
            if (view.Enabled != isShown)
                view.Enabled = isShown;
            // Names out of sight stop here, so they neither start loading a logo nor lose the one
            // they have.
            if (!isShown)
                continue;
            // Targets that aren't enemies, such as animals, have no clan and can't be muted.
            var enemy = target as IEnemyNickname;
            var clan = enemy?.ClanInfo ?? ClanInfo.Empty;
            UpdateLogo(target, view, clan);
            // A clan with the tag ABC gives the prefix "[ABC]"; without a clan the prefix is null.
            view.Update(new NicknameDataSet(_camera, target.GetNameColor(ticks), enemy != null && _muted.Contains(enemy.EntityId),
                clan.IsEmpty ? null : $"[{clan.Tag}]", target));
        }
    }

    /// <summary>The muted players are stored as one text, which is parsed again only when it has changed.</summary>
    private void UpdateMuted()
    {
        if (_mutedText == Prefs.MutedEnemyIds.Value)
            return;
        _mutedText = Prefs.MutedEnemyIds.Value;
        _muted = [.. _mutedText.FromHyphenSeparatedStringToList<long>()];
    }

    private void UpdateLogo(IEntityNickname target, INicknameView view, ClanInfo clan)
    {
        var shown = view.ClanLogoId;
        // A logo id of 0 counts as having no logo, so both cases become null and compare equal to
        // a view without one.
        long? wanted = clan.IsEmpty || clan.LogoId == 0 ? null : clan.LogoId;
        if (shown == wanted)
            return;
        if (shown != null)
        {
            // Cleared before the release, so that this view no longer counts as a user. A new logo
            // may take a while, and until then the name has none.
            view.ClanLogoId = null;
            ReleaseLogo(shown, view);
        }

        // A logo never tried has the default time 0 and passes at once. With several members of
        // one clan in view, the first request sets the wait and the others pass this test only
        // after it has succeeded or run out.
        if (wanted is { } logo && !_logosContainer.IsLoading(logo) && System.Environment.TickCount64 >= _nextLogoTries.GetValueOrDefault(logo))
            LoadLogo(target, logo);
    }

    /// <summary>
    /// Nothing awaits this method, so it has to catch its exceptions itself.
    /// </summary>
    private async void LoadLogo(IEntityNickname target, long logoId)
    {
        try
        {
            // Set before the await, so that the following frames don't repeat the request. It uses
            // the system's milliseconds, not game ticks: a failure at 100,000 allows the next try
            // at 130,000.
            _nextLogoTries[logoId] = System.Environment.TickCount64 + LogoRetryMilliseconds;
            var logo = await _logosContainer.GetIconAsync(logoId);
            // Leaving here without a texture keeps the retry time, just as an exception does.
            if (_released || !logo.HasTexture)
                return;
            // Success lifts the wait, so other names with the same logo can fetch it in the next
            // frame.
            _nextLogoTries.Remove(logoId);
            // The view is looked up anew, because during the await the target may have been hidden
            // or given another view. If its clan has changed instead, the next Refresh sees the
            // difference and swaps the logo.
            if (!_createdNicknames.TryGetValue(target, out var view))
                return;
            view.ClanLogoId = logo.Id;
            _clanLogos.RegisterTexture(logo);
        }
        catch (Exception e)
        {
            Log.Warn($"The logo {logoId} of a clan can't be shown: {e.Message}");
        }
    }

    /// <summary>
    /// Frees the texture when no other view shows it. If two players share logo 7, hiding the first
    /// leaves it in the atlas and hiding the second releases it.
    /// </summary>
    private void ReleaseLogo(long? logoId, INicknameView? except)
    {
        if (logoId is { } id && !_createdNicknames.Values.Any(view => view != except && view.ClanLogoId == id))
            _clanLogos.ReleaseTexture(id);
    }
}
