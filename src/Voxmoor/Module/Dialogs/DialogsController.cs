/*
 * Listens for two kinds of signal and turns them into windows. ShowDialog creates a context for
 * configurable buttons, while ShowInputDialog chooses between two input dialogs by whether a
 * description is given. In all cases a LeftStack handler gives the created object back to the
 * factory it came from.
 */
using Testables.Interface;
using Voxmoor.Controller.Shared.Windows.InputWindow;
using Voxmoor.Signals.Dialogs.Navigation;
using Zorv.Controller;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Module.Dialogs;

/// <summary>
/// Answers every request for a question to the player, each with a dialog of its own. It goes once its window has left the stack,
/// answered or not; the stack and the answer need it a moment longer.
/// </summary>
public sealed class DialogsController(ConfigurableDialogContext.Factory dialogFactory, IGenericFactory<IInputDialogController> inputDialogFactory,
    IGenericFactory<IInputWithDescriptionDialogController> inputWithDescriptionFactory) : BaseController
{
    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowDialogSignal>(ShowDialog);
        Subscribe<ShowInputDialogSignal>(ShowInputDialog);
    }

    private void ShowDialog(ShowDialogSignal signal)
    {
        // The dialog has no layout for zero buttons, so OnOk() must come before the amount and the
        // configs are read below.
        if (signal.ButtonsAmount == 0)
            signal.OnOk();
        var context = dialogFactory.Create();
        // OfType leaves out null entries, so the controller can read every config it gets.
        context.Controller.ShowView(signal.Title, signal.Message, signal.ButtonsAmount, [.. signal.ButtonConfigs.OfType<ButtonConfig>()]);
        context.Controller.LeftStack += () => Tasks.NonCancellable.ExecInMain(() => dialogFactory.Dispose(context));
    }

    private void ShowInputDialog(ShowInputDialogSignal signal)
    {
        if (signal.Description == null)
        {
            var controller = inputDialogFactory.Create();
            Listen(controller, inputDialogFactory, signal);
            controller.ShowView(signal.Title, signal.Message, signal.DefaultInputText, signal.ButtonLabels[0], signal.ButtonLabels[1],
                signal.InputsPassword, signal.InputValue, signal.MaxInputLength);
        }
        else
        {
            var controller = inputWithDescriptionFactory.Create();
            Listen(controller, inputWithDescriptionFactory, signal);
            controller.Show(signal.Message, signal.InputValue, signal.Description, signal.MaxInputLength, signal.DefaultInputText,
                signal.ButtonLabels[0], signal.ButtonLabels[1], signal.Price, signal.DisablePositiveButton);
        }
    }

    /// <summary>
    /// Runs before the dialog is shown, so the answers are connected by the time the player can
    /// give one. It takes the common interface to serve both kinds of input dialog, and needs two
    /// actions in the signal.
    /// </summary>
    private static void Listen(IInputDialogController controller, IFactory factory, ShowInputDialogSignal signal)
    {
        controller.OnButton1(signal.ButtonAction[0]);
        controller.OnButton2(signal.ButtonAction[1]);
        controller.LeftStack += () => Tasks.NonCancellable.ExecInMain(() => factory.Release(controller));
    }
}
