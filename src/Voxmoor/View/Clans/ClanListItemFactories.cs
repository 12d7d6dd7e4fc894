using GameEngine.Injection;
using GameEngine.Ui.Controls;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.View.Factory;

namespace Voxmoor.View.Clans;

/// <summary>Highlights the player's own clan.</summary>
public sealed class ClansRatingWindowListItemFactory(Container container, IAccount account) : LabelListItemFactory<ClansRatingListItem>(container)
{
    public override ClansRatingListItem CreateListItem(ITransform parent, string name, string text, object? value, FontType fontType,
        ScrollView? scrollView, int itemsWidth, bool putToTop = false)
    {
        var item = base.CreateListItem(parent, name, text, value, fontType, scrollView, itemsWidth, putToTop);
        item.HighlightListItem(account.ClanId is { } id && id == (value as pClan)?.Id);
        return item;
    }
}

/// <summary>Highlights the player.</summary>
public sealed class ClanMembersListItemFactory(Container container, IAccount account) : LabelListItemFactory<MyClanMemberListItem>(container)
{
    public override MyClanMemberListItem CreateListItem(ITransform parent, string name, string text, object? value, FontType fontType,
        ScrollView? scrollView, int itemsWidth, bool putToTop = false)
    {
        var item = base.CreateListItem(parent, name, text, value, fontType, scrollView, itemsWidth, putToTop);
        item.HighlightListItem((value as User)?.Id == account.Id);
        return item;
    }
}

public sealed class ClanApplicantListItemFactory(Container container) : LabelListItemFactory<ClanApplicantListItem>(container);

public sealed class UserStatsListItemFactory(Container container) : LabelListItemFactory<IUserStatsListItem>(container);
