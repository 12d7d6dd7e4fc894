using Voxmoor.Protocol;

namespace Voxmoor.Module.Sales.Model;

/// <summary>Fills a place where nothing is offered.</summary>
public sealed record FakeShopItem() : MutableShopItem(
    -Tools.Id.Next(), "Fake", pProductType.VoidProduct, 0, null, null, null, null!, null, 0)
{
    public override string LocalizedName() => "Fake";
}
