using Voxmoor.Controller.Shared.Options;
using Voxmoor.View.Shared.Options;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>The windows that the main menu and the game menu lead to.</summary>
    private void BindMenus()
    {
        Single<IOptionsView, OptionsView>();
        Single<IOptionsController, OptionsController>();
    }
}
