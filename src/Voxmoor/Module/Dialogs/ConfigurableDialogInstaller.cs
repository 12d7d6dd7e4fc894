/*
 * Builds a dialog as a subcontainer whose context exposes the controller, so that whoever creates
 * one through the factory can drive it and later dispose of just that dialog. The controller, view
 * and template are bound together here.
 */
using Voxmoor.DI.SubContainers;
using Zorv.Inject;

namespace Voxmoor.Module.Dialogs;

/// <summary>Everything that one dialog consists of.</summary>
public sealed class ConfigurableDialogContext(ConfigurableDialogController controller) : ILazyDisposable
{
    public ConfigurableDialogController Controller { get; } = controller;

    public void Dispose()
    {
    }

    public class Factory : Factory<ConfigurableDialogContext>;
}

public sealed class ConfigurableDialogInstaller
    : VxmrSubContainerInstaller<ConfigurableDialogInstaller, ConfigurableDialogContext, ConfigurableDialogContext.Factory>
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<ConfigurableDialogController, ConfigurableDialog, ConfigurableDialogTemplate>("View", "ConfigurableDialog", "UIRoot", true);
    }
}
