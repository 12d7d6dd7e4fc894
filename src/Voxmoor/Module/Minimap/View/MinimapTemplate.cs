/*
 * Holds the controls of the map window and of one spawn zone item, for their views to fill and
 * listen to. Only the fixed texts are set here.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Minimap.View;

public sealed class MinimapTemplate : BaseViewTemplate
{
    /// <summary>
    /// Holds a chunk as "X:Z"; the view rewrites it whenever a position is accepted or refused.
    /// </summary>
    public UIInputAdvanced CoordinatesInput { get; set; } = null!;

    /// <summary>Where the player wants to go.</summary>
    public Sprite MapPin { get; set; } = null!;

    /// <summary>Where the player is.</summary>
    public Widget MapPinHidden { get; set; } = null!;

    /// <summary>
    /// Its width is the base for both the smallest scale and the chunks per unit, so changing it
    /// shifts both.
    /// </summary>
    public TextureWidget MapTexture { get; set; } = null!;

    /// <summary>Grows and shrinks with the map and its marks.</summary>
    public Transform ParentTransform { get; set; } = null!;
    /// <summary>
    /// The width of its panel decides how small the map may get.
    /// </summary>
    public ScrollView MapScrollView { get; set; } = null!;
    public Table SpawnZonesContainer { get; set; } = null!;
    public ScrollView SpawnZonesScrollView { get; set; } = null!;
    public UIButtonAdv TeleportButton { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        Template.Title.Text = LangResources.Common.Map;
        TeleportButton.Text = LangResources.Common.Teleport;
        base.UpdateLocalization();
    }
}

public sealed class MinimapListItemTemplate : UIListItemTemplate
{
    public Sprite Icon { get; set; } = null!;
    public UIButtonAdv Button { get; set; } = null!;
}
