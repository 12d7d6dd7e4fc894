using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Model.Core.Sales;
using Voxmoor.View.Shared.ToolButton;

namespace Voxmoor.Module.Sales.View;

/// <summary>The picture of an offer that holds items: one large icon, or for a small pack all its items side by side.</summary>
/// <param name="scale">Of a single icon.</param>
/// <param name="rowWidth">The template units that a pack's icons share.</param>
internal sealed class OfferIcons(IGenericFactory<IToolIcon> factory, int depth, float scale, float rowWidth, float z)
{
    private const int MostInARow = 4;
    private const float ShrinkInARow = 0.55f;

    private readonly List<IToolIcon> _icons = [];

    public void Show(ShopItem offer, SceneObject parent)
    {
        var isSet = offer is { IsPack: true, Price: not null, ChildrenCount: <= MostInARow } && offer.Children().All(child => child.IsInventory);
        List<ShopItem> things = isSet ? [.. offer.Children()] : [offer.IsPack ? offer.FirstChildWithItem() : offer];
        foreach (var (i, thing) in things.Index())
        {
            var icon = factory.Create();
            icon.SetParent(parent);
            icon.UpdateDepth(depth + i);
            icon.Initialize(thing.Item!, 1);
            icon.SetLocalScale(things.Count > 1 ? scale * ShrinkInARow : scale);
            icon.SetLocalPosition((i - (things.Count - 1) / 2f) * rowWidth / things.Count, isSet ? -scale * 5 : 0, z);
            icon.Enabled = true;
            _icons.Add(icon);
        }
    }

    public void Clear()
    {
        foreach (var icon in _icons)
            icon.Destroy();
        _icons.Clear();
    }
}
