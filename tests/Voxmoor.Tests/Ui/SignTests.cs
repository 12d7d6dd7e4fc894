/*
 * Checks that a sign takes sixty wide letters as four lines of fifteen, and that closing its view
 * hands exactly this text to the block controller. The controller is resolved before the signal is
 * published, since nothing else in the test creates it.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Module.Map.Sign;
using Voxmoor.Signals.Map.Sign;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.View.Materials;
using Xunit;

namespace Voxmoor.Tests.Ui;

public sealed class SignTests : InterfaceTest
{
    [Theory]
    [InlineData('W')]
    [InlineData('漢')]
    public void ASignHoldsFourLinesOfTheWidestLetters(char letter)
    {
        GameEngine.Resources.TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        Container.BindSubstitute<IMaterialResources>();
        var blocks = Container.BindSubstitute<IBlockInteractionController>();
        Container.Bind<SignView>().Single();
        Container.BindSelfAndInterfaces<SignViewController>().Single();
        Container.Resolve<SignViewController>();
        Publish(new ShowSignViewSignal(default));
        Frame();
        var input = Container.Resolve<SignView>().Input;
        // The letters go in without a line break, so the three breaks expected at the end come
        // from the code under test.
        for (var i = 0; i < 4 * 15; i++)
            input.Value += letter;
        Frame();
        Assert.InRange(input.Label!.PrintedFontSize, 20, 34);
        Container.Resolve<SignViewController>().CloseView();
        var line = new string(letter, 15);
        blocks.Received(1).PutBlockText($"{line}\n{line}\n{line}\n{line}", default);
    }
}
