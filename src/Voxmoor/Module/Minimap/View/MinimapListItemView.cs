/*
 * Shows spawn zones as buttons in a list, keyed by their centre. A click hands the centre to the
 * map view, which moves the pin, and then the item marks itself as selected.
 */
using GameEngine.Ui.Layout;
using Testables.Interface;
using Voxmoor.Protocol;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Minimap.View;

/// <summary>A spawn zone to look at.</summary>
public sealed class MinimapListItemView : UIListItemView<MinimapListItemTemplate, pSpawnZone>
{
    private static readonly Color IconColor = Color.FromBytes(7, 240, 255);
    private static readonly Color SelectedIconColor = Color.FromBytes(255, 227, 0);

    public MinimapListItemView(MinimapListItemTemplate template, IMinimapView view) : base(template) => template.Button.Clicked += () =>
    {
        // There is no zone before the first Show.
        if (Model is not { } zone)
            return;
        view.OnSpawnZoneClicked(zone.Center);
        // Must come last: the call above updates the list, which clears the selected look of its
        // items.
        SetSelected(true);
    };

    public override void Show(string name, pSpawnZone model)
    {
        base.Show(name, model);
        SetSelected(false);
        Template.Button.Text = model.Name;
    }

    private void SetSelected(bool selected)
    {
        Template.Button.SetColorsSelectedState(selected);
        Template.Icon.Color = selected ? SelectedIconColor : IconColor;
    }
}

/// <summary>
/// The key packs X into the upper and Z into the lower 32 bits. The cast to uint keeps a negative Z
/// from filling the upper half: (1, -1) gives 0x00000001FFFFFFFF, while a plain -1 would wipe out
/// X.
/// </summary>
public sealed class SpawnZonesWidget(Table table, IGenericFactory<MinimapListItemView> itemFactory, Func<IEnumerable<pSpawnZone>> model, Action onUpdate)
    : StandardWidget<pSpawnZone, MinimapListItemView>(table, itemFactory, model, static zone => ((long)zone.Center.X << 32) | (uint)zone.Center.Z,
        static zone => $"{zone.Center}", onUpdate);
