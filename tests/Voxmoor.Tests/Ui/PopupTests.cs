using System.Numerics;
using GameEngine.Injection;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Enums;
using Voxmoor.Model.Map;
using Voxmoor.Module.Popup;
using Voxmoor.Module.Popup.Controller;
using Voxmoor.Module.Popup.View;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.View.Entity;
using Voxmoor.View.Game;
using Voxmoor.View.Game.Survival;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Ui;

public sealed class PopupTests : InterfaceTest
{
    private readonly PopupController _popups;
    private readonly PopupTemplate _template;

    public PopupTests()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        var root = (SceneObject)Container.InstantiateTemplate("View/Shared/Popup", "Popup");
        root.Transform.SetParent(Root.Transform);
        _template = root.GetComponent<PopupTemplate>()!;
        Container.Bind<PopupTemplate>().ToInstance(_template);
        Container.BindSelfAndInterfaces<PopupView>().Single();
        Container.BindSelfAndInterfaces<PopupController>().Single();
        _popups = Container.Resolve<PopupController>();
    }

    private string Shown => _template.Widget.Transform.LocalPosition.Y < 1 ? _template.MessageLabel.Text : "";

    [Fact]
    public void OneAfterTheOther()
    {
        Publish(new ShowPopupSignal("first", displayTime: 1));
        Publish(new ShowPopupSignal("second", displayTime: 1));
        Publish(new ShowPopupSignal("dropped", enqueue: false));
        Wait(0.6f);
        Assert.Equal("first", Shown);
        Wait(1.9f);
        Assert.Equal("second", Shown);
        Wait(1.5f);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void AQuestionReplacesANoticeAndStaysUntilItIsAnswered()
    {
        var answers = 0;
        Publish(new ShowPopupSignal("notice", displayTime: 5));
        Publish(new ShowPopupSignal("question", "Yes", positiveAction: () => answers++, displayTime: 0));
        Publish(new ShowPopupSignal("urgent", displayTime: 1, priority: true));
        Wait(0.6f);
        Assert.Equal("urgent", Shown);
        Publish(new ShowPopupSignal("later", displayTime: 1));
        Wait(20);
        Assert.Equal("question", Shown);
        _popups.OnPositiveButtonClicked();
        Wait(0.6f);
        Assert.Equal(("later", 1), (Shown, answers));
        Publish(new DismissAllPopupsSignal());
        Wait(0.4f);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void WhatThePlayerHasDealtWithIsNoLongerAnnounced()
    {
        Publish(new ShowPopupSignal("a request", metadata: 7L));
        Publish(new ShowPopupSignal("the same request", metadata: 7L));
        Publish(new ShowPopupSignal("something else", metadata: 8L));
        Wait(0.6f);
        Publish(new DismissPopupsAboutSignal(7L));
        Wait(0.6f);
        Assert.Equal("something else", Shown);
    }

    [Fact]
    public void KeysAnswerAQuestionAndNothingElse()
    {
        var answer = "";
        Press(Key.Y);
        Publish(new ShowPopupSignal("question", "Yes", "No", positiveAction: () => answer += "yes", negativeAction: () => answer += "no", displayTime: 0));
        // Nobody has read it yet: that key was meant for something else.
        Press(Key.N);
        Wait(0.6f);
        Press(Key.G);
        Assert.Equal(("question", ""), (Shown, answer));
        Press(Key.N);
        Press(Key.Y);
        Wait(0.4f);
        Assert.Equal(("", "no"), (Shown, answer));
    }

    [Fact]
    public void ALongQuestionIsWiderAndNoHigher()
    {
        var shapes = new[] { "Really?", "Your friend allows nobody to visit him. Ask him for that?" }.Select(question =>
        {
            Publish(new ShowPopupSignal(question, "Yes", "No", displayTime: 0));
            Wait(0.6f);
            var shape = (_template.Widget.Width, _template.Widget.Height);
            Publish(new DismissAllPopupsSignal());
            return shape;
        }).ToArray();
        Assert.True(shapes[1].Width > shapes[0].Width);
        Assert.Equal(shapes[0].Height, shapes[1].Height);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    [InlineData("fr")]
    [InlineData("ru")]
    [InlineData("uk")]
    public void TheLongestQuestionsAreNoHigherThanTheShortest(string language)
    {
        LangResources.SwitchLanguage(language);
        try
        {
            string[] questions =
            [
                "?", LangResources.Messages.RentedChunkMessage, LangResources.Shop.NotEnoughInventorySpace, LangResources.Friendship.UserDoesNotAllowTeleports,
                LangResources.Friendship.RentedChunkChangeFriendPermissionsMessage, LangResources.Friendship.RentedChunkTeleportToFreeChunkMessage,
            ];
            Assert.Single(questions.Select(question =>
            {
                Publish(new ShowPopupSignal(string.Format(question, "Willowbrook"), "Yes", "No", displayTime: 0));
                Wait(0.6f);
                var height = _template.Widget.Height;
                Publish(new DismissAllPopupsSignal());
                return height;
            }).Distinct());
        }
        finally
        {
            LangResources.SwitchLanguage("en");
        }
    }

    [Fact]
    public void APopupRestsBelowWhatIsKeptClearAndRisesWhenThatIsGoneOrShaded()
    {
        var window = Theme.Area(Root, "Window").FillOf(_template.Root);
        var plank = Theme.Plank(window).Top(40, from: 8).ClearOfPopups();
        // Neither is in the way: one lies beside the popup, the other far below.
        Theme.Plank(window).Pin(WidgetPivot.TopLeft, 40, 40, 0, 50).ClearOfPopups();
        Theme.Plank(window).Bottom(40).ClearOfPopups();
        Publish(new ShowPopupSignal("notice", displayTime: 0));
        Wait(0.6f);
        Assert.Equal(HeightOf(plank, 0), HeightOf(_template.Widget, 1), 0.5f);

        plank.SceneObject.SetActive(false);
        Wait(0.6f);
        Assert.Equal(HeightOf(_template.Root, 1), HeightOf(_template.Widget, 1), 0.5f);

        plank.SceneObject.SetActive(true);
        Theme.Shade(window, "Shade").Depth(plank.Depth + 1).Fill();
        Wait(0.6f);
        Assert.Equal(HeightOf(_template.Root, 1), HeightOf(_template.Widget, 1), 0.5f);

        float HeightOf(Widget widget, int corner) => Root.Transform.InverseTransformPoint(widget.WorldCorners[corner]).Y;
    }

    [Fact]
    public void AnArrowBelowTheCoordinatesMakesWayForPopups()
    {
        var coordinates = Theme.Area(Root, "Coordinates").FillOf(_template.Root).BottomAt(_template.Root, 1, -40).ClearOfPopups();
        Container.Bind<IGameView>().ToInstance(Fake.Of<IGameView>());
        Container.Bind<IMap>().ToInstance(Fake.Of<IMap>());
        var arrow = Container.Instantiate<DirectionArrowWidget>();
        var label = Root.SceneObject.GetComponentsInChildren<Label>(true).Single(static label => label.SceneObject.Name == "TargetChunkLabel");
        arrow.SetLookTarget(Fake.Of<ILookTarget>());
        arrow.SetTargetAnchors(coordinates.Transform);
        arrow.SetGlobalTargetPosition(Vector3.Zero);
        arrow.Show();
        AssertHangsOn(coordinates);
        Publish(new ShowPopupSignal("notice", displayTime: 2));
        Wait(0.6f);
        AssertHangsOn(_template.Widget);
        Wait(2.5f);
        AssertHangsOn(coordinates);

        void AssertHangsOn(Widget above)
        {
            Frame();
            arrow.OnEngineUpdate();
            Frame();
            Assert.InRange(Root.Transform.InverseTransformPoint(above.WorldCorners[0] - label.WorldCorners[1]).Y, -0.01f, 1.01f);
        }
    }

    [Fact]
    public void ANoticeTakesTheTitlesPlaceBetweenTheButtonsOfAPlank()
    {
        var plank = Theme.Plank(Theme.Area(Root, "Window").FillOf(_template.Root)).Pin(WidgetPivot.Top, 624, 40, 0, 8);
        var back = Theme.Area(plank, "Back").OnPlank(WidgetPivot.Left);
        var money = Theme.Area(plank, "Money").OnPlank(WidgetPivot.Right, 212);
        var title = Theme.Title(plank).Fill().YieldingToPopups();
        Wait(0.1f);
        Publish(new ShowPopupSignal("notice", displayTime: 1));
        Wait(0.6f);
        var corners = _template.Widget.WorldCorners;
        Assert.InRange(corners[0].X, back.WorldCorners[2].X - 0.001f, money.WorldCorners[0].X);
        Assert.InRange(corners[2].X, back.WorldCorners[2].X, money.WorldCorners[0].X + 0.001f);
        Assert.Equal(_template.Root.WorldCorners[1].Y, corners[1].Y, 0.001f);
        Assert.Equal(0, title.Alpha, 0.01f);

        Wait(2);
        Assert.Equal(1, title.Alpha);
    }

    [Fact]
    public void UnimportantOnesAreDroppedInBattle()
    {
        Publish(new SetPopupLevelSignal(PopupLevel.Critical));
        Publish(new ShowPopupSignal("chatter", popupLevel: PopupLevel.Default));
        Wait(0.6f);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void NoticesFollowTheLanguage()
    {
        Publish(new ShowPopupSignal(LangResources.Common.EmptyHere, displayTime: 1));
        Publish(new ShowPopupSignal(LangResources.Clans.UserNotFound, displayTime: 1));
        Publish(new ShowPopupSignal("Bo is here", displayTime: 1));
        Wait(0.6f);
        LangResources.SwitchLanguage("de");
        try
        {
            Publish(new LanguageChangedSignal());
            Assert.Equal(LangResources.Common.EmptyHere, Shown);
            Wait(1.9f);
            Assert.Equal(LangResources.Clans.UserNotFound, Shown);
            Wait(1.9f);
            Assert.Equal("Bo is here", Shown);
        }
        finally
        {
            LangResources.SwitchLanguage("en");
        }
    }

    private static void Press(Key key)
    {
        InputQueue.Press(key);
        GameLoop.Step();
        InputQueue.Release(key);
        GameLoop.Step();
    }

    private static void Wait(float seconds)
    {
        for (var time = 0f; time < seconds; time += 0.05f)
            GameLoop.Step(0.05f);
    }
}
