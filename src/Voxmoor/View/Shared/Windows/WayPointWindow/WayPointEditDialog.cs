/*
 * Extends the text input dialog with a colour picker and read-only coordinates. SetModel fills
 * everything from the view model at each showing, and the caller reads the results from the
 * inherited input and from Color. Nothing is written back to the model.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Service.Localization;
using Voxmoor.View.Shared.Windows.InputWindow;

namespace Voxmoor.View.Shared.Windows.WayPointWindow;

/// <summary>Asks for a way point's name and colour.</summary>
public sealed class WayPointEditDialog : InputDialog
{
    [Specify("ColorPicker/Header")] private readonly Label _colorPickerHeader = null!;
    [Specify("Coordinates/Header")] private readonly Label _coordinatesHeader = null!;
    [Specify("Coordinates/XLabel")] private readonly Label _xCoordLabel = null!;
    [Specify("Coordinates/YLabel")] private readonly Label _yCoordLabel = null!;
    [Specify("Coordinates/ZLabel")] private readonly Label _zCoordLabel = null!;
    private readonly ColorPicker _colorPicker;

    public WayPointEditDialog([Resource("View/Shared/Windows/WayPointEditWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService) =>
        _colorPicker = new ColorPicker(EngineSceneObject.Of(_transform!.Find("ColorPicker")!.SceneObject));

    /// <summary>
    /// Read from the picker at each call, so it follows the user's choice. Call SetModel first, as
    /// that is what gives the picker the colour of the way point.
    /// </summary>
    public Color Color => _colorPicker.Color;

    public void SetModel(WayPointEditViewModel model)
    {
        SetParameters(model.WindowName, null, null, LangResources.Windows.Ok, null, model.MaxNameLength, true, true);
        // A model without a text empties the input, so the name from an earlier showing doesn't
        // remain.
        Input.Value = model.InputText ?? "";
        // Captions are looked up at each call, not in the constructor, so they come in the
        // language in use at that moment.
        _colorPickerHeader.Text = LangResources.Messages.ColorPickerHeader;
        _coordinatesHeader.Text = LangResources.Messages.CoordinatesHeader;
        _colorPicker.SetColor(model.Color);
        _xCoordLabel.Text = Format("X", model.Position.X);
        _yCoordLabel.Text = Format("Y", model.Position.Y);
        _zCoordLabel.Text = Format("Z", model.Position.Z);
    }

    /// <summary>Marks the name as refused.</summary>
    public void SetValidationFrameEnabled(bool isEnabled) => Input.ValidationFrameSprite!.Enabled = isEnabled;

    /// <summary>
    /// Puts the localized word between axis and number: with "Current" as that word, X at 12 gives
    /// "X [Current] 12".
    /// </summary>
    private static string Format(string axis, int value) => $"{axis} [{LangResources.Messages.Current}] {value}";
}
