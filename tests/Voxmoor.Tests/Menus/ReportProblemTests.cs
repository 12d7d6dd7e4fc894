/*
 * Works the real report dialog by keyboard alone: text and keys go through InputQueue to whichever
 * field is selected, and Closed delivers the outcome.
 */
using GameEngine.Input;
using GameEngine.Resources;
using GameEngine.Ui.Controls;
using Voxmoor.Enums.View;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.View.Shared.Windows.ReportProblemView;
using Xunit;
using Zorv.View;

namespace Voxmoor.Tests.Menus;

public sealed class ReportProblemTests : InterfaceTest
{
    [Fact]
    public void ReturnLeadsFromTheAddressToTheMessageAndSendsIt()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        var view = Container.Instantiate<ReportProblemDialog>();
        var reports = new List<(WindowButtonType, string, string)>();
        view.Closed += (button, message, email) => reports.Add((button, message, email));
        view.SetParameters("", "", "", "", null, null);
        Container.Resolve<IViewStack>().Show(view);
        Frame();
        // Stands for a click into the address field; the text typed first comes back as the email.
        view.Input.IsSelected = true;
        Type("ann@example.org");
        Press(Key.Enter);
        Type("It rains");
        // The first Enter may only move on to the message, not close the dialog.
        Assert.Empty(reports);
        Press(Key.Enter);
        Assert.Equal([(WindowButtonType.Positive, "It rains", "ann@example.org")], reports);
    }

    private static void Type(string text)
    {
        Assert.NotNull(InputField.Selection);
        InputQueue.Enter(text);
        Frame();
    }

    /// <summary>
    /// Press and release get a frame each, so that the second Enter counts as a new press.
    /// </summary>
    private static void Press(Key key)
    {
        InputQueue.Press(key);
        Frame();
        InputQueue.Release(key);
        Frame();
    }
}
