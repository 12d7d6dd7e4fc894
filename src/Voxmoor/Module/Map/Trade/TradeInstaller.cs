/*
 * Binds a single Trade model, and the controller and view with their template under the name
 * TradeWindow.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.Map.Trade.Controller;
using Voxmoor.Module.Map.Trade.View;
using Zorv.Inject;

namespace Voxmoor.Module.Map.Trade;

/// <summary>Trading with other players, on maps where things have a value.</summary>
public sealed class TradeInstaller(Action<ILazyDisposable>? onInstantiated = null)
    : VxmrModuleInstaller<TradeInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        // Written with Model in front because Trade alone means the namespace here.
        Bind<Model.Trade>().Single();
        Bind<TradeController, TradeView, TradeViewTemplate>("View/Game/Windows", "TradeWindow");
    }
}
