/*
 * Makes the rows for the clan lists and for the statistics. The base factory creates and fills a
 * row; the factories for rated clans and members then compare its value with the account and
 * highlight the player's own. The other two add no behaviour, and tie a row type to an interface
 * of its own that can be injected.
 */
using GameEngine.Injection;
using GameEngine.Ui.Controls;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.View.Factory;

namespace Voxmoor.View.Clans;

public interface IClansRatingWindowListItemFactory : ILabelListItemFactory<IClansRatingListItem>;

/// <summary>Highlights the player's own clan.</summary>
public sealed class ClansRatingWindowListItemFactory(Container container, IAccount account)
    : LabelListItemFactory<IClansRatingListItem>(container), IClansRatingWindowListItemFactory
{
    public override IClansRatingListItem CreateListItem(ITransform parent, string name, string text, object? value, FontType fontType,
        ScrollView? scrollView, int itemsWidth, bool putToTop = false)
    {
        var item = base.CreateListItem(parent, name, text, value, fontType, scrollView, itemsWidth, putToTop);
        // The pattern matters for a player without a clan: comparing null with the missing id of a
        // row that holds no clan would give true. The result is set even when false, because a row
        // that is used again may still be green from before.
        item.HighlightListItem(account.ClanId is { } id && id == (value as pClan)?.Id);
        return item;
    }
}

public interface IMyClanListItemFactory : ILabelListItemFactory<IMyClanMemberListItem>;

/// <summary>Highlights the player.</summary>
public sealed class MyClanListItemFactory(Container container, IAccount account)
    : LabelListItemFactory<IMyClanMemberListItem>(container), IMyClanListItemFactory
{
    public override IMyClanMemberListItem CreateListItem(ITransform parent, string name, string text, object? value, FontType fontType,
        ScrollView? scrollView, int itemsWidth, bool putToTop = false)
    {
        var item = base.CreateListItem(parent, name, text, value, fontType, scrollView, itemsWidth, putToTop);
        // Here too false has to be set, so that a row that once stood for the player doesn't stay
        // green for another member.
        item.HighlightListItem((value as User)?.Id == account.Id);
        return item;
    }
}

public interface IClanApplicantListItemFactory : ILabelListItemFactory<IClanApplicantListItem>;

public sealed class ClanApplicantListItemFactory(Container container) : LabelListItemFactory<IClanApplicantListItem>(container), IClanApplicantListItemFactory;

public interface IUserStatsListItemFactory : ILabelListItemFactory<IUserStatsListItem>;

public sealed class UserStatsListItemFactory(Container container) : LabelListItemFactory<IUserStatsListItem>(container), IUserStatsListItemFactory;
