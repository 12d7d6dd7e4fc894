/*
 * Drives controllers and widgets of the game's interface against substitutes and a simulated loop,
 * then checks what can be seen or was asked for. The tests bind their collaborators in the
 * inherited Container first and instantiate the subject afterwards, because its dependencies are
 * resolved at that moment. Input comes as direct calls, published signals or calls on the window
 * stack; time passes through Frame and GameLoop.Step. Results are read from the scene below Root,
 * from the subject's properties or from the calls a substitute received.
 */
using System.Numerics;
using GameEngine.Loop;
using GameEngine.Platform;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Controller.Game.HUD.MicsStats;
using Voxmoor.Controller.Game.HUD.Nickname;
using Voxmoor.Controller.Game.Toolbox;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.StatusEffects;
using Voxmoor.Module.BossHealthBar.Model;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Service.Enchantment;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.Tools.Utils.Textures.Data;
using Voxmoor.View.Entity;
using Voxmoor.View.Factory;
using Voxmoor.View.Game;
using Voxmoor.View.Game.HUD.Nickname;
using Voxmoor.View.Game.MiscStats;
using Voxmoor.View.Game.Shared;
using Voxmoor.View.Game.Toolbox;
using Voxmoor.View.Shared.MiscStatsItem;
using Voxmoor.View.Shared.SpinnerView;
using Voxmoor.View.Shared.StatusEffectItem;
using Xunit;
using Zorv.View;

namespace Voxmoor.Tests.Ui;

public sealed class HudTests : InterfaceTest
{
    /// <summary>
    /// The null texture is a finished answer, not a pending one, so the controller has to remember
    /// that it asked. Five frames with a visible enemy would otherwise bring five requests.
    /// </summary>
    [Fact]
    public void AMissingLogoIsNotAskedForInEveryFrame()
    {
        Container.BindSubstitute<IPoolableFactory<INicknameView>>();
        Container.BindSubstitute<IToolsService>();
        var logos = Container.BindSubstitute<IClanLogosContainer>();
        logos.GetIconAsync(5).Returns(new TextureInfo(5, null));
        var names = Container.Instantiate<NicknameController>();
        var enemy = Substitute.For<IEnemyNickname>();
        enemy.IsVisible.Returns(true);
        enemy.NickCanBeShown.Returns(true);
        // The image's number differs from the clan's on purpose: the stub answers for 5, so a
        // request by the clan's number 7 would fail the check.
        enemy.ClanInfo.Returns(new ClanInfo(new pClan { Id = 7, ImageId = 5, Name = "Night Owls", Tag = "OWLS" }));
        names.ShowNickname(enemy);
        for (var i = 0; i < 5; i++)
            Frame();
        logos.Received(1).GetIconAsync(5);
    }

    /// <summary>
    /// Both substitutes carry the Id 3, so the second Initialize gets the same boss as a new
    /// object. Telling them apart by Id would leave the bar listening to the old one.
    /// </summary>
    [Fact]
    public void TheBarFollowsABossThatComesBackIntoSight()
    {
        var bar = Container.Instantiate<BossHealthBar>();
        var (before, now) = (Boss(100), Boss(40));
        bar.Initialize(before);
        bar.Initialize(now);
        // NSubstitute checks event accessors this way: nothing is unsubscribed here. The old boss
        // must have lost its handler once and the new one must have kept its own.
        before.Received(1).HealthChanged -= Arg.Any<Action>();
        now.DidNotReceive().HealthChanged -= Arg.Any<Action>();
        // 40 of 100 points, taken from the new object at once, without a HealthChanged event.
        Assert.Equal(0.4f, bar.HealthBarValue);

        static IMobEntity Boss(int health)
        {
            var boss = Substitute.For<IMobEntity>();
            boss.Id.Returns(3);
            boss.Health.Returns(health);
            boss.MaxHealth.Returns(100);
            boss.Name.Returns("Bee Queen");
            return boss;
        }
    }

    /// <summary>It lay over the buttons of those who died with something just picked up.</summary>
    [Fact]
    public void AnItemsNameLeavesTheHotbarForTheTitleWhileAWindowIsOpen()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        Container.BindSubstitute<IEnchantmentService>();
        Container.Bind<IItemInfoWidget>().To<ItemInfoWidget>().Single();
        var names = Container.Instantiate<ItemInfoWidgetController>();
        var hotbar = new SceneObject("Hotbar", Root.SceneObject).AddComponent<Widget>();
        // The anchor's height explains the first range below: with no window open, the name has to
        // stand between 40 units under and 80 above -180.
        hotbar.Transform.LocalPosition = new Vector3(0, -180, 0);
        names.SetAnchor(hotbar.Transform, Root.Transform);
        var (game, window) = (Substitute.For<IGameView>(), Substitute.For<IView>());
        game.RootSceneObject.Returns(new SceneObject("Game"));
        window.RootSceneObject.Returns(new SceneObject("Window"));
        var windows = Container.Resolve<IViewStack>();
        windows.Show(game);
        Publish(new ShowItemInfoWidgetSignal(null, "Picked up Dirt"));
        // The container is looked up by name below Root, and First throws if the widget was not
        // attached there.
        var place = Root.SceneObject.GetComponentsInChildren<Widget>().First(static widget => widget.Name == "TopCenteredContainer").Transform;
        Assert.InRange(place.LocalPosition.Y, -220, -100);
        // This window has no title object yet, so the name goes to a fallback place near the top
        // instead of one measured from a title.
        windows.Show(window);
        Assert.InRange(place.LocalPosition.Y, 200, 240);
        windows.Close(window);
        Assert.InRange(place.LocalPosition.Y, -220, -100);

        // All of the title is covered, and nothing else.
        var title = window.RootSceneObject;
        // Builds the path Frame/SafeArea/Plank/Title below the window. The three objects between
        // stay at their origin, so the position set on the title is also its offset from the
        // window.
        foreach (var name in new[] { "Frame", "SafeArea", "Plank", "Title" })
            title = new SceneObject(name, title);
        var rect = title.AddComponent<Widget>();
        rect.SetDimensions(300, 34);
        title.Transform.LocalPosition = new Vector3(-50, 210, 0);
        // The same window is shown a second time, now with a title of 300 by 34, so its place has
        // to be looked up anew on each showing.
        windows.Show(window);
        var plate = place.Find("Plate")!.SceneObject.GetComponent<Widget>()!;
        // World corners are compared because plate and title hang under different parents, where
        // equal local positions would prove nothing.
        Assert.Equal(Corners(rect), Corners(plate));
        Assert.Equal(1, plate.Alpha);
        windows.Close(window);
        Assert.NotEqual(Corners(rect), Corners(plate));
        // The world is seen through it.
        Assert.InRange(plate.Alpha, 0.5f, 0.9f);

        // Rounding to whole units keeps float noise from the two transform chains out of the
        // comparison.
        static Vector3[] Corners(Widget widget) => [.. widget.WorldCorners.Select(static corner => Vector3.Round(corner))];
    }

    /// <summary>The lock comes and goes with every hit, below the sign of the battle.</summary>
    [Fact]
    public void ASignStaysInPlaceWhenTheOneBelowItGoes()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        Container.BindSubstitute<IToolsService>();
        // The items need a real parent in the scene, since their local heights are what the test
        // compares.
        Container.BindSubstitute<IMiscStatsWidget>().ItemsTransform.Returns(EngineSceneObject.Of(Root.SceneObject).Transform);
        Container.Bind<IMiscStatsItem>().To<MiscStatsItem>();
        var items = new PoolableFactory<IMiscStatsItem>(Container);
        Container.Bind<IPoolableFactory<IMiscStatsItem>>().ToInstance(items);
        var signs = Container.Instantiate<MiscStatsController>();
        signs.Add(MiscStatsType.Lock, 20);
        signs.Add(MiscStatsType.BattleMode, 200);
        var places = Places();
        Assert.NotEqual(places[0], places[1]);
        signs.Remove(MiscStatsType.Lock);
        // Places are sorted upwards, so places[1] is the higher one. The battle sign, now alone,
        // must still have exactly that height; closing the gap would move it to places[0].
        Assert.Equal([places[1]], Places());
        // The lock returns with another value, 40 instead of 20, and still has to take its old
        // place below.
        signs.Add(MiscStatsType.Lock, 40);
        Assert.Equal(places, Places());

        // Sorting makes the result independent of the order in which the pool lists its items,
        // which may change when one is reused.
        float[] Places() => [.. items.Select(item => item.Obj.Transform.LocalPosition.Y).Order()];
    }

    [Fact]
    public void TheSignOfAnEndingEffectBlinksUntilItIsPutAway()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        var sign = Container.Instantiate<StatusEffectItem>();
        var ground = ((EngineSceneObject)sign.Obj).obj.GetComponent<Widget>()!;
        sign.Initialize(EngineSceneObject.Of(Root.SceneObject).Transform, new StatusEffect(0, 100, pStatusEffectType.Poison, 0));
        sign.StartBlinking();
        Frame();
        // The first half second fades the sign, and the next 0.2 must find it brighter by at least
        // 0.1 but not yet full. That holds only on the way back up, so a blink that merely fades
        // fails.
        GameLoop.Step(0.5f);
        var faded = ground.Alpha;
        GameLoop.Step(0.2f);
        Assert.InRange(ground.Alpha, faded + 0.1f, 0.95f);
        // The pointer comes and goes.
        var button = ground.GetComponent<Button>()!;
        // A change of the button's state may touch the colour as well, so the state passes through
        // Hover before the sign goes back to the pool. Whatever blinking and pointer left behind,
        // a reused sign has to start at alpha 1.
        button.SetState(ButtonState.Hover, true);
        button.SetState(ButtonState.Normal, true);
        sign.OnPutToPool();
        sign.OnGetFromPool();
        Frame();
        Assert.Equal(1, ground.Alpha);
    }

    [Fact]
    public void TheWaitForAPaidRespawnTellsItsSecondsAndEndsWithTheConnection()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        Container.Bind<ISpinner>().To<Spinner>();
        Container.BindSelfAndInterfaces<SpinnerView>().Single();
        var spinner = Container.Instantiate<SpinnerController>();
        spinner.ShowCountdown(30);
        Frame();
        // A digit in some label is enough: the exact text depends on the language and on the time
        // passed.
        Assert.Contains(Root.SceneObject.GetComponentsInChildren<Label>(), static label => label.Text.Any(char.IsAsciiDigit));

        var interruptions = 0;
        spinner.CountdownInterrupted += () => interruptions++;
        // A lost connection closes all windows before it tells of itself.
        spinner.CloseView();
        spinner.Show(WaitingType.Connecting, 0, SpinnerPriority.None);
        spinner.Show(WaitingType.Restoration, 0, SpinnerPriority.None);
        // The count is read after all three calls, so closing and the two later waits together may
        // report one interruption, not one each.
        Assert.Equal(1, interruptions);
    }

    /// <summary>
    /// Turkish stands for a language without a text of its own, which falls back to English.
    /// </summary>
    [Theory]
    [InlineData(SystemLanguage.Swedish, "Inte tillräckligt")]
    [InlineData(SystemLanguage.Chinese, "设备上没有")]
    [InlineData(SystemLanguage.Turkish, "Not enough free space")]
    public void AFullDiskIsExplainedInTheLanguageOfTheSystem(SystemLanguage language, string start) =>
        Assert.StartsWith(start, NotEnoughSpaceDialog.GetNotEnoughFreeSpaceAlertText(language), StringComparison.Ordinal);
}
