using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Model.Core.Sales;
using Voxmoor.View.Shared.ToolButton;

namespace Voxmoor.Module.Sales.View;

/// <summary>The picture of an offer that holds items. A pack shows its first one.</summary>
internal sealed class OfferIcon(IGenericFactory<IToolIcon> factory, int depth, float scale, float z)
{
    private IToolIcon? _icon;

    public void Show(ShopItem offer, SceneObject parent)
    {
        var icon = _icon = factory.Create();
        icon.SetParent(parent);
        icon.UpdateDepth(depth);
        icon.Initialize((offer.IsPack ? offer.FirstChildWithItem() : offer).Item!, 1);
        icon.SetLocalScale(scale);
        icon.SetLocalPosition(0, 0, z);
        icon.Enabled = true;
    }

    public void Clear()
    {
        _icon?.Destroy();
        _icon = null;
    }
}
