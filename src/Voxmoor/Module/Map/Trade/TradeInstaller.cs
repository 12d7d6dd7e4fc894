using Voxmoor.DI.Modules;
using Zorv.Inject;

namespace Voxmoor.Module.Map.Trade;

/// <summary>Trading with other players, on maps where things have a value.</summary>
public sealed class TradeInstaller(Action<ILazyDisposable>? onInstantiated = null)
    : VxmrModuleInstaller<TradeInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<Model.Trade>().Single();
    }
}
