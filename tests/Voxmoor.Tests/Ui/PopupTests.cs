/*
 * Sends popup signals and key presses through simulated time and reads from the template which
 * message is in sight. The constructor builds the template, binds that instance and resolves the
 * controller last, so that view and tests look at the same widget and the controller exists before
 * the first signal. Publish queues or removes popups, Wait lets them slide and expire, and Shown
 * tells the result.
 */
using GameEngine.Injection;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Enums;
using Voxmoor.Module.Popup;
using Voxmoor.Module.Popup.Controller;
using Voxmoor.Module.Popup.View;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.Tools;
using Xunit;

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

    public static TheoryData<string> Languages => [.. LanguageWrapper.Table.Languages];

    /// <summary>
    /// The label keeps its text while the popup is away, so the position decides: a message counts
    /// once the widget has slid to within 1 unit of its place.
    /// </summary>
    private string Shown => _template.Widget.Transform.LocalPosition.Y < 1 ? _template.MessageLabel.Text : "";

    [Fact]
    public void OneAfterTheOther()
    {
        Publish(new ShowPopupSignal("first", displayTime: 1));
        Publish(new ShowPopupSignal("second", displayTime: 1));
        // Must not wait in line behind the first, so it is lost, and "second" follows directly.
        Publish(new ShowPopupSignal("dropped", enqueue: false));
        // Kept in a variable because withdrawing needs the model of this very signal.
        var outdated = new ShowPopupSignal("outdated", displayTime: 1);
        Publish(outdated);
        Wait(0.6f);
        Assert.Equal("first", Shown);
        Publish(new WithdrawPopupSignal(outdated.Model));
        Wait(1.9f);
        Assert.Equal("second", Shown);
        Wait(1.5f);
        // After 4 seconds both have run out; a popup not really withdrawn would be in sight now.
        Assert.Equal("", Shown);
    }

    [Fact]
    public void AQuestionReplacesANoticeAndStaysUntilItIsAnsweredOrSomethingUrgentComes()
    {
        Publish(new ShowPopupSignal("notice", displayTime: 5));
        Publish(new ShowPopupSignal("question", "Yes", positiveAction: () => Publish(Urgent("thanks")), displayTime: 0));
        Publish(new ShowPopupSignal("later", displayTime: 1));
        // Far longer than the notice's 5 seconds: a display time of 0 keeps the question until
        // something ends it, and "later" has to wait behind it.
        Wait(20);
        Assert.Equal("question", Shown);
        // The answer publishes an urgent popup from within the controller's own handling, and it
        // passes the waiting "later".
        _popups.OnPositiveButtonClicked();
        Wait(0.6f);
        Assert.Equal("thanks", Shown);
        Wait(1.9f);
        Assert.Equal("later", Shown);

        Publish(new ShowPopupSignal("another question", "Yes", displayTime: 0));
        Publish(Urgent("fire"));
        Wait(0.6f);
        Assert.Equal("fire", Shown);
        Publish(new DismissAllPopupsSignal());
        Wait(0.4f);
        Assert.Equal("", Shown);

        static ShowPopupSignal Urgent(string message) => new(message, displayTime: 1, priority: true);
    }

    [Fact]
    public void KeysAnswerAQuestionAndNothingElse()
    {
        var answer = "";
        // Pressed before there is a question, so it must not answer the one that follows.
        Press(Key.Y);
        Publish(new ShowPopupSignal("question", "Yes", "No", positiveAction: () => answer += "yes", negativeAction: () => answer += "no", displayTime: 0));
        // Nobody has read it yet: that key was meant for something else.
        Press(Key.N);
        Wait(0.6f);
        Press(Key.G);
        Assert.Equal(("question", ""), (Shown, answer));
        Press(Key.N);
        // The question is already answered with N, so "yes" must not be added.
        Press(Key.Y);
        Wait(0.4f);
        Assert.Equal(("", "no"), (Shown, answer));
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void TheLongestQuestionsCanBeRead(string language)
    {
        LangResources.SwitchLanguage(language);
        try
        {
            string[] questions =
            [
                LangResources.Messages.RentedChunkMessage, LangResources.Shop.NotEnoughInventorySpace, LangResources.Friendship.UserDoesNotAllowTeleports,
                LangResources.Friendship.RentedChunkChangeFriendPermissionsMessage, LangResources.Friendship.RentedChunkTeleportToFreeChunkMessage,
            ];
            foreach (var question in questions)
            {
                Publish(new ShowPopupSignal(string.Format(question, "Willowbrook"), "Yes", "No", displayTime: 0));
                Wait(0.6f);
                // The label shrinks its print to fit. Below 0.8 of the set size a text counts as
                // unreadable, and the question is given as the failure message.
                Assert.True(_template.MessageLabel.PrintedFontSize > 0.8f * _template.MessageLabel.FontSize, question);
                // These questions do not expire, so without this the next one would queue behind.
                Publish(new DismissAllPopupsSignal());
            }
        }
        finally
        {
            // The language is shared by the whole process and has to be put back even after a
            // failure.
            LangResources.SwitchLanguage("en");
        }
    }

    [Fact]
    public void UnimportantOnesAreDroppedInBattle()
    {
        Publish(new SetPopupLevelSignal(PopupLevel.Critical));
        Publish(new ShowPopupSignal("chatter", popupLevel: PopupLevel.Default));
        Wait(0.6f);
        Assert.Equal("", Shown);
    }

    /// <summary>
    /// Press and release get a step each, so that the loop sees the key down before it goes up.
    /// </summary>
    private static void Press(Key key)
    {
        InputQueue.Press(key);
        GameLoop.Step();
        InputQueue.Release(key);
        GameLoop.Step();
    }

    /// <summary>
    /// Passes time in steps of 0.05 rather than one leap, so that slides and queue advance as in
    /// play; 0.6 seconds make about 12 steps.
    /// </summary>
    private static void Wait(float seconds)
    {
        for (var time = 0f; time < seconds; time += 0.05f)
            GameLoop.Step(0.05f);
    }
}
