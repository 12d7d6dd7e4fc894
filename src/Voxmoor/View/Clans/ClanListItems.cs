/*
 * Draws the rows for rated clans, members, applicants and single statistics. A factory passes the
 * value to Initialize, where the base fills in the common parts before the row sets its own
 * widgets. Rows go back to a pool and are used again, so whatever one use changes must be set or
 * cleared for the next. The GetLabels overrides add a row's own labels to those of the base, so
 * that they are recoloured with them.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Service.Localization;
using Voxmoor.View.Shared.ListItems;
using Voxmoor.View.Ui;

namespace Voxmoor.View.Clans;

public interface IClansRatingListItem : IClanListItem;

/// <summary>A clan with its fame, its language and its room for more.</summary>
public sealed class ClansRatingListItem([Resource("View/Clans/ClansRatingListItem")] TestableSceneObject obj, ILocalizationService localizationService,
    IClanLogosContainer clanLogosContainer) : ClanListItem(obj, localizationService), IClansRatingListItem
{
    [Specify("ClanIcon")] private readonly TextureWidget _clanIcon = null!;
    [Specify("TagLabel")] private readonly Label _tagLabel = null!;
    [Specify("FameLabel")] private readonly Label _fameLabel = null!;
    [Specify("ClanLanguageIcon")] private readonly Sprite _clanLanguageIcon = null!;
    [Specify("MemberCountLabel")] private readonly Label _memberCountLabel = null!;
    [Specify("LockIcon")] private readonly Sprite _lockIcon = null!;

    /// <summary>
    /// All but the logo is set before the await, so the row can be read at once and the logo
    /// follows when it has been loaded.
    /// </summary>
    public override async void Initialize(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView, int itemsWidth)
    {
        var clan = (pClan)value!;
        // The clan's own name is shown, and the text from the caller is ignored.
        base.Initialize(parent, name, clan.Name, value, fontType, scrollView, itemsWidth);
        _tagLabel.Text = $"[{clan.Tag}] ";
        _fameLabel.Text = $"{clan.Fame}";
        _clanLanguageIcon.SpriteName = LocalizationService.GetSystemLanguage(clan.Language).ToCountryCode().Second;
        // The lock and the member count exclude each other: an open clan with 12 of 30 members
        // shows "12/30", a closed one just the lock.
        _memberCountLabel.Enabled = !clan.IsClosed;
        _memberCountLabel.Text = $"{clan.Size}/{clan.MaxSize}";
        _lockIcon.Enabled = clan.IsClosed;
        // The row may still be selected from its last use.
        Select(false);
        var logo = await clanLogosContainer.GetIconAsync((long)clan.ImageId);
        // Meanwhile the row may stand for another clan, or for none.
        if (ReferenceEquals(Value, clan) && _clanIcon.IsAlive)
            _clanIcon.MainTexture = logo.Texture;
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // Otherwise the next clan in this row would show this one's logo until its own had been
        // loaded.
        _clanIcon.MainTexture = null;
    }

    protected override IEnumerable<Label> GetLabels() => [_fameLabel, _tagLabel, _memberCountLabel, .. base.GetLabels()];
}

public interface IMyClanMemberListItem : IClanListItem;

/// <summary>A member with the role, and whether they are there.</summary>
public sealed class MyClanMemberListItem([Resource("View/Clans/MyClanMemberListItem")] TestableSceneObject obj, ILocalizationService localizationService)
    : ClanListItem(obj, localizationService), IMyClanMemberListItem
{
    private const string OnlineStatusSpriteName = "Clans/OnlineStatus";
    private const string OfflineStatusSpriteName = "Clans/OfflineStatus";

    [Specify("RoleIcon")] private readonly Sprite _roleIcon = null!;
    [Specify("RoleLabel")] private readonly Label _roleLabel = null!;
    [Specify("OnlineStatusIcon")] private readonly Sprite _onlineStatusIcon = null!;
    [Specify("OfflineStatusIcon")] private readonly Sprite _offlineStatusIcon = null!;
    [Specify("TimeOfflineLabel")] private readonly Label _timeOfflineLabel = null!;

    public override void Initialize(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView, int itemsWidth)
    {
        base.Initialize(parent, name, text, value, fontType, scrollView, itemsWidth);
        // The base has already filled the row by now, so a value of another type leaves a plain
        // row and an error in the log.
        if (value is not User user)
        {
            Log.Error("value as userInfo == null");
            return;
        }

        Label.Text = user.Nickname;
        // The name of the role serves as the key of the text and as part of the sprite's name, so
        // a new role needs both a text and an icon.
        _roleLabel.Text = LangResources.Get($"{user.ClanRole}", "Clans");
        _roleIcon.SpriteName = $"Clans/{user.ClanRole}Icon";
        // Being away counts as being there, so the time offline is shown just for members who are
        // neither online nor away.
        var isThere = user.IsOnline || user.IsAway;
        // 0 days gives the text for today; 3 days puts the 3 into the localized pattern.
        _timeOfflineLabel.Text = user.OfflineDays == 0 ? LangResources.Clans.Today : string.Format(LangResources.Clans.Day, user.OfflineDays);
        _timeOfflineLabel.Enabled = _offlineStatusIcon.Enabled = !isThere;
        _onlineStatusIcon.Enabled = isThere;
        // An away member has the online icon's widget with the offline sprite in it, which sets
        // them apart from both other cases.
        _onlineStatusIcon.SpriteName = user.IsOnline ? OnlineStatusSpriteName : OfflineStatusSpriteName;
        Select(false);
    }

    protected override IEnumerable<Label> GetLabels() => [_roleLabel, _timeOfflineLabel, .. base.GetLabels()];
}

public interface IClanApplicantListItem : IClanListItem;

public sealed class ClanApplicantListItem : ClanListItem, IClanApplicantListItem
{
    public ClanApplicantListItem([Resource("View/Clans/ClanApplicantListItem")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService) => HighlightListItem(false);

    public override void Initialize(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView, int itemsWidth)
    {
        base.Initialize(parent, name, text, value, fontType, scrollView, itemsWidth);
        Select(false);
    }

    /// <summary>
    /// Here the highlight follows the selection, so the chosen applicant is green. In the rating
    /// and member lists, green marks the player's own row instead.
    /// </summary>
    public override void Select(bool state)
    {
        base.Select(state);
        HighlightListItem(state);
    }
}

public interface IUserStatsListItem : ILabelListItem;

/// <summary>One number of a player's statistics.</summary>
public sealed class UserStatsListItem : LabelListItem, IUserStatsListItem
{
    [Specify("StatLabel")] private readonly Label _statLabel = null!;

    /// <summary>
    /// These rows can't be chosen or highlighted, so it is enough to set their colours once.
    /// </summary>
    public UserStatsListItem([Resource("View/Clans/UserStatsListItem")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService) => AlternativeDesign.UpdateRowColors(Button, GetLabels());

    public override void Initialize(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView, int itemsWidth)
    {
        base.Initialize(parent, name, text, value, fontType, scrollView, itemsWidth);
        // The text is a key into the "Clans" texts and not what is shown. The value can be of any
        // type, and null shows as an empty text.
        Label.Text = LangResources.Get(text, "Clans");
        _statLabel.Text = $"{value}";
    }

    protected override IEnumerable<Label> GetLabels() => [_statLabel, .. base.GetLabels()];
}
