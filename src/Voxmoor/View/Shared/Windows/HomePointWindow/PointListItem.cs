/*
 * Binds one point to one pooled row: its name, its chunk coordinates, an edit and a remove button.
 * The button handlers are attached once, in the constructor, and read _point at the moment of the
 * click, so the same row can serve one point after another. Initialize supplies the point;
 * OnPutToPool drops it together with the subscribers, who have to subscribe again when the row is
 * reused.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Shared.ListItem;
using Voxmoor.View.Shared.ListItems;
using Voxmoor.View.Ui;

namespace Voxmoor.View.Shared.Windows.HomePointWindow;

public interface IPointListItem : ISelectableListItem
{
    /// <summary>With the point's id.</summary>
    event Action<long>? EditButtonClicked;

    event Action<long>? RemoveButtonClicked;

    void SetButtonsEnabled(bool isEnabled);
}

/// <summary>A row with a point's name, place and buttons.</summary>
public abstract class PointListItem<TPoint> : LabelListItem, IPointListItem where TPoint : class, IPoint
{
    [Specify("EditButton")] private readonly UIButtonAdv _editButton = null!;
    [Specify("RemoveButton")] private readonly UIButtonAdv _removeButton = null!;
    private TPoint? _point;

    protected PointListItem(TestableSceneObject obj, ILocalizationService localizationService) : base(obj, localizationService)
    {
        // Without subscribers ?. skips the argument too, so a row back in the pool does not touch
        // its null _point.
        _editButton.Clicked += () => EditButtonClicked?.Invoke(_point!.Id);
        _removeButton.Clicked += () => RemoveButtonClicked?.Invoke(_point!.Id);
        AlternativeDesign.UpdateRowColors(Button, [CoordinatesLabel, Label]);
    }

    public virtual event Action<long>? EditButtonClicked;
    public virtual event Action<long>? RemoveButtonClicked;

    [Specify("Coordinates/Label")]
    protected Label CoordinatesLabel { get; set; } = null!;

    public override void Initialize(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView, int itemsWidth)
    {
        _point = (TPoint?)value;
        // The text argument is not used: the point's name takes its place, or an empty string
        // without a point.
        base.Initialize(parent, name, _point?.Name ?? "", value, fontType, scrollView, itemsWidth);
        if (_point?.Position.ChunkPosition is { } chunk)
            CoordinatesLabel.Text = $"{chunk.X}:{chunk.Z}";
        // A reused row may still be selected from its last use.
        Select(false);
    }

    public virtual void SetButtonsEnabled(bool isEnabled) => _removeButton.Enabled = _editButton.Enabled = isEnabled;

    public virtual void Select(bool state)
    {
        // Touches the button just when the state really changes.
        if (Button.IsSelected != state)
            Button.SetSelectedState(state);
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        EditButtonClicked = RemoveButtonClicked = null;
        _point = null;
    }

    protected override IEnumerable<Label> GetLabels() => base.GetLabels().Prepend(CoordinatesLabel);
}

public sealed class HomePointListItem([Resource("View/Shared/ListItems/HomePointListItem")] TestableSceneObject obj, ILocalizationService localizationService)
    : PointListItem<IPoint>(obj, localizationService);
