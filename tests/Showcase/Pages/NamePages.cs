/*
 * Shows the texts that float over heads, the daily bonus dialog and the user list, with invented
 * people and amounts. Each page prepares its own container and creates the real views from it,
 * then calls by hand the steps that the game's controllers would otherwise make. The name page
 * passes the stage's camera to the views so that they can turn towards it, and the user page
 * builds its own panel because its rows need a parent.
 */
using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Controller.Game.HUD.Nickname;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Templates;
using Voxmoor.View.Entity;
using Voxmoor.View.Game.HUD.ChatBubbles;
using Voxmoor.View.Game.HUD.Nickname;
using Voxmoor.View.Game.UserStats;
using Voxmoor.View.Materials;
using Voxmoor.View.Shared.Windows.DailyBonus;
using Voxmoor.View.UserViews;
using Zorv.View;

namespace Showcase.Pages;

/// <summary>What hangs over heads, and the daily bonus.</summary>
internal static class NamePages
{
    [ShowcasePage("names")]
    public static void Names(Stage stage)
    {
        var container = Windows.Prepare(stage);
        stage.Frames = 150;
        // The camera is placed before its transform is handed out, since the views are turned
        // towards it only once below.
        stage.LookFrom(new Vector3(0, 2, -6), new Vector3(0, 2, 0));
        var camera = stage.Camera.Transform;
        var name = container.Instantiate<NicknameView>();
        var traveller = Substitute.For<IEntityNickname>();
        // The name has a bracketed colour code in the middle, so the page shows how the label
        // treats one in a player's name.
        traveller.Name.Returns("Willow the [FF0000]Miller");
        traveller.WorldPosition.Returns(new Vector3(-2, 2, 0));
        name.Update(new NicknameDataSet(camera, Color.White, false, "[OWL]", traveller));
        var holder = new SceneObject("Head");
        holder.Transform.Position = new Vector3(1.5f, -0.4f, 0);
        foreach (var text in new[]
        {
            "Hello there!",
            "Has anybody seen my sheep? It left the pasture behind the old mill this morning, and it has a blue ribbon."
        })
        {
            // Both bubbles hang on the same holder. The short one is moved up, as an older message
            // would be, to make room for the long one.
            var bubble = container.Instantiate<ChatBubbleView>();
            bubble.Initialize(new EngineTransform(holder), 1, text);
            bubble.UpdateRotation(camera);
            if (text.StartsWith("Hello", StringComparison.Ordinal))
                bubble.PlayMoveUp();
        }

        var numbers = container.Instantiate<UserStatsView>();
        numbers.Initialize(new EngineTransform(holder), "🕹12🍷3🗡40");
        numbers.UpdateRotation(camera);
    }

    [ShowcasePage("dialog-bonus")]
    public static void Bonus(Stage stage)
    {
        var container = Windows.Prepare(stage);
        var account = container.BindSubstitute<IAccount>();
        account.BonusAvailable.Returns(true);
        account.RegularBonusProgress.Returns(2);
        // Five million milliseconds are 5000 seconds, or 1 hour, 23 minutes and 20 seconds, which
        // gives every part of a countdown a value.
        account.BonusTimeLeftMs.Returns(5_000_000);
        var dialog = container.Instantiate<DailyBonusDialog>();
        container.Resolve<IViewStack>().Show(dialog);
        var cards = new List<IDailyBonusItem>();
        // Days 1 to 6 give 25 coins more each day, from 25 to 150, and day 7 gives 10 gems, so
        // both currencies appear.
        for (var day = 1; day <= 7; day++)
        {
            var card = container.Instantiate<DailyBonusItem>();
            card.Initialize(dialog.ItemsTransform, day == 7 ? new Money(Currency.Gems, 10) : Money.Coins(day * 25), day);
            // Called by hand because the card is created directly and not taken from a pool, which
            // would otherwise make this call.
            card.OnGetFromPool();
            cards.Add(card);
        }

        dialog.Update(cards, 2, true, true);
        dialog.Invalidate();
    }

    [ShowcasePage("users")]
    public static void Users(Stage stage)
    {
        var container = Windows.Prepare(stage);
        // Created only for what its constructor sets up, so the instance is dropped. It must come
        // before the rows, whose users refer to skins by number.
        _ = new PlayerSkins(new SampleWorld().Container.Resolve<IMaterialResources>());
        var root = Theme.Root("Users").Sized(440, 300);
        root.SceneObject.AddComponent<Panel>();
        root.Transform.SetParent(Voxmoor.Tools.UiExtensions.UiExtensions.UIRoot.Transform);
        Theme.Frame(root).Fill();
        var list = new SceneObject("List", root.SceneObject).AddComponent<Panel>();
        (list.Depth, list.Clipping) = (5, PanelClipping.Clip);
        list.FillOf(root.Transform, 8, 8, 8, 8);
        for (var i = 0; i < 5; i++)
        {
            var template = ((SceneObject)container.InstantiateTemplate("View/User/UserListItem", "")).GetComponent<UserListItemTemplate>()!;
            template.Transform.SetParent(list.Transform);
            // Rows are 48 apart, from 100 down to -92 for the fifth.
            template.Transform.LocalPosition = new Vector3(0, 100 - i * 48, 0);
            template.Transform.LocalScale = new Vector3(0.3125f);
            var row = new UserListItemView<UserListItemTemplate>(template);
            // Row 3 gets a long name to test the width. The status runs through 0 to 3 and starts
            // again at row 4.
            row.Show($"{i}",
                new User(new pUser { Nickname = i == 3 ? "Bartholomew the long-winded" : $"Willow {i}", Skin = i, Status = (pUserStatus)(i % 4) }));
            if (i == 1)
                row.Select();
        }
    }
}
