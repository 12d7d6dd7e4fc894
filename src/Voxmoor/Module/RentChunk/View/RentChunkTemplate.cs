/*
 * Holds the widgets of the rent map window and fills in their fixed texts. RentChunkView reads
 * them to place buttons, picture and arrow, and writes whatever depends on the chunks, such as the
 * price. The properties start as null, so they must be assigned before the view's constructor or
 * UpdateLocalization uses them.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.RentChunk.View;

public sealed class RentChunkTemplate : BaseViewTemplate
{
    public Label LegendTitle { get; set; } = null!;
    public Label AvailableLabel { get; set; } = null!;
    public Label SelectedLabel { get; set; } = null!;
    public Label YourLandLabel { get; set; } = null!;
    public Label OccupiedLabel { get; set; } = null!;
    public Label SpawnLabel { get; set; } = null!;
    public Label LongPressTip { get; set; } = null!;
    public UIButtonAdv MyLandsButton { get; set; } = null!;
    public UIButtonAdv RentButton { get; set; } = null!;
    /// <summary>
    /// Enabled just when RentButton isn't: it leads to free land when no chunk in view can be
    /// rented.
    /// </summary>
    public UIButtonAdv TeleportButton { get; set; } = null!;
    public Label PriceLabel { get; set; } = null!;

    /// <summary>Looks straight down at the land.</summary>
    public Camera Camera { get; set; } = null!;

    /// <summary>
    /// Its height decides how large a chunk is drawn, and a change of its dimensions arranges the
    /// map again.
    /// </summary>
    public Widget Minimap { get; set; } = null!;

    /// <summary>What the camera sees; as large as all buttons together.</summary>
    public TextureWidget Picture { get; set; } = null!;

    /// <summary>
    /// Placed in the same units and around the same centre as the chunk buttons, so it must share
    /// their origin.
    /// </summary>
    public Transform PlayerArrowTransform { get; set; } = null!;
    public Transform LegendTransform { get; set; } = null!;
    public Grid ChunkButtonsContainer { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Title.Text = LangResources.ChunkRent.RentChunk;
        MyLandsButton.Text = LangResources.ChunkRent.ChunkList;
        // The legend's heading and the button show the same text, so a change to that resource
        // alters both.
        RentButton.Text = LegendTitle.Text = LangResources.ChunkRent.Rent;
        TeleportButton.Text = LangResources.Common.TeleportToFreeChunk;
        AvailableLabel.Text = LangResources.ChunkRent.Available;
        SelectedLabel.Text = LangResources.ChunkRent.Selected;
        YourLandLabel.Text = LangResources.ChunkRent.YourChunk;
        OccupiedLabel.Text = LangResources.ChunkRent.Occupied;
        SpawnLabel.Text = LangResources.ChunkRent.SpawnChunk;
        LongPressTip.Text = LangResources.ChunkRent.LongPressTip;
    }
}
