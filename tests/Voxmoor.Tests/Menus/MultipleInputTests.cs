/*
 * Shows the dialog with an error on its second input and checks that this input gets the selection
 * and still has it after the time at which the dialog would pick its first.
 */
using GameEngine.Loop;
using GameEngine.Resources;
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Model.View.Windows;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.View.Shared.Windows.MultipleInputWindow;
using Xunit;
using Zorv.View;

namespace Voxmoor.Tests.Menus;

public sealed class MultipleInputTests : InterfaceTest
{
    [Fact]
    public void TheWrongInputKeepsTheKeyboard()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        var view = Container.Instantiate<MultipleInputDialog>();
        view.SetParameters("", "", "", null, null, 0, false, true);
        view.SetModel(new MultipleInputWindowViewModel { Errors = MultipleInputWindowControllerErrors.Second });
        Container.Resolve<IViewStack>().Show(view);
        // Steps of zero length run the loop without letting game time pass, so the wait, at most
        // 5000 ms, can't use up the delay that is tested below.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            GameLoop.Step(0);
            return view.SecondInput.IsSelected;
        }, 5000));

        // By now the dialog would have chosen its first input.
        GameLoop.Step(0.2f);
        Frame();
        Assert.True(view.SecondInput.IsSelected);
    }
}
