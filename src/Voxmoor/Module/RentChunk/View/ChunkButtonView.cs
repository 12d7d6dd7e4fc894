/*
 * Draws one chunk of the rent map as a coloured square and passes presses on it to the controller.
 * The widget at the end makes a ChunkButtonView for a ChunkButtonViewModel and calls Show, which
 * copies size, place, colour and marks from the model into the template. Nothing flows back: a
 * press changes the model elsewhere, and the button looks different only after Show runs again.
 */
using GameEngine.Ui.Events;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Module.RentChunk.Controller;
using Voxmoor.Module.RentChunk.Model;
using Voxmoor.View;
using Voxmoor.View.Ui;
using Zorv.View;

namespace Voxmoor.Module.RentChunk.View;

public sealed class ChunkButtonTemplate : BaseTemplate
{
    public Sprite Button { get; set; } = null!;
    public Widget Frame { get; set; } = null!;

    /// <summary>Ticks a selected chunk, whose green is close to that of the land.</summary>
    public Widget Mark { get; set; } = null!;
}

/// <summary>A chunk on the map, in the colour of whose it is.</summary>
public sealed class ChunkButtonView : UIListItemView<ChunkButtonTemplate, ChunkButtonViewModel>
{
    /// <summary>The land shows through.</summary>
    private const float Opacity = 0.5f;

    private static readonly Color SelectedColor = Color.FromBytes(35, 100, 45);

    /// <summary>
    /// Chunks rented by others and chunks that can't be rented share a colour, as neither can be
    /// chosen.
    /// </summary>
    private static readonly Dictionary<ChunkRentStatus, Color> Colors = new()
    {
        [ChunkRentStatus.AvailableForRent] = Color.FromBytes(128, 128, 128),
        [ChunkRentStatus.RentedByCurrentPlayer] = Color.FromBytes(100, 100, 0),
        [ChunkRentStatus.RentedByOtherPlayer] = Color.FromBytes(128, 30, 30),
        [ChunkRentStatus.NonRentable] = Color.FromBytes(128, 30, 30),
        [ChunkRentStatus.SpawnZone] = Color.FromBytes(17, 6, 39),
    };

    public ChunkButtonView(ChunkButtonTemplate template, IRentChunkController controller) : base(template) =>
        EventListener.Of(template.Button.SceneObject).Pressed += (_, pressed) =>
        {
            // The model is read at the press, not when the handler is attached, because the
            // constructor runs before Show has supplied one.
            if (Model is { } model)
                controller.OnChunkButtonPressed(model, pressed);
        };

    public override void Show(string name, ChunkButtonViewModel model)
    {
        base.Show(name, model);
        var size = (int)model.Size;
        Template.Button.SetDimensions(size, size);
        Template.Frame.SetDimensions(size, size);
        // Multiplied before the division, as these are whole numbers: a size of 45 gives 30, while
        // 2 / 3 on its own would be 0.
        Template.Mark.SetDimensions(size * 2 / 3, size * 2 / 3);
        Template.Mark.SceneObject.SetActive(model.Selected);
        Template.Frame.SceneObject.SetActive(model.FrameEnabled);
        Template.Transform.LocalPosition = model.ScreenPosition;
        // Selection outranks the status. A status without an entry is drawn like NonRentable
        // instead of throwing.
        var color = model.Selected ? SelectedColor : Colors.GetValueOrDefault(model.Chunk.RentStatus, Colors[ChunkRentStatus.NonRentable]);
        Template.Button.Color = color with { A = model.Selected ? 0.75f : Opacity };
    }
}

/// <summary>
/// The key packs both coordinates into one long, X in the upper half and Z in the lower. The cast
/// to uint keeps a negative Z from filling the upper half with ones: (1, -1) becomes 8589934591,
/// distinct from (0, -1), which is 4294967295.
/// </summary>
public sealed class ChunkButtonsWidget(Grid container, IGenericFactory<ChunkButtonView> itemFactory, Func<IEnumerable<ChunkButtonViewModel>> model)
    : StandardWidget<ChunkButtonViewModel, ChunkButtonView>(container, itemFactory, model,
        static button => (long)button.Chunk.Position.X << 32 | (uint)button.Chunk.Position.Z, static button => $"{button.Chunk.Position}");
