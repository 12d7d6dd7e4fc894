/*
 * Fills a ready-made window with the lines of ControlsHelpLine. Descriptions are written when the
 * language is applied, key names each time the window becomes visible, and both find their labels
 * by the line's name. The back button does the same as Escape.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using UiWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.Module.ControlsHelp.View;

using View = Voxmoor.View.View;

/// <summary>The keys of the game, one on each line.</summary>
public sealed class ControlsHelpView : View
{
    /// <summary>
    /// These paths name objects inside the ControlsHelp resource, so renaming one there needs the
    /// same change here.
    /// </summary>
    [Specify("SafeArea/Plank/BackButton")] private readonly UIButtonAdv _cancelButton = null!;
    [Specify("Backdrop")] private readonly UiWidget _widget = null!;
    [Specify("SafeArea")] private readonly UiWidget _offsetableWidget = null!;
    [Specify("SafeArea/Plank/Title")] private readonly Label _label = null!;

    public ControlsHelpView([Resource("View/MainMenu/ControlsHelp", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService) => _cancelButton.Clicked += OnEscapePressed;

    protected override UiWidget GetLegacyContentWidget() => _widget;

    protected override UiWidget GetLegacySafeArea() => _offsetableWidget;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _label.Text = LangResources.Options.Controls;
        // Headings are included, as they have a Label too. A line whose object is not in the scene
        // ends in a null reference here, so a new line needs its object first.
        foreach (var line in ControlsHelpLine.Columns.SelectMany(static column => column))
            _offsetableWidget.SceneObject.Find($"Content/Keys/{line.Name}/Label")!.GetComponent<Label>()!.Text = line.Text();
    }

    /// <summary>The player may have changed his keyboard's layout.</summary>
    protected override void OnVisible()
    {
        base.OnVisible();
        // Headings have no Cap and are left out. Reading Columns again is what fetches the present
        // key names.
        foreach (var line in ControlsHelpLine.Columns.SelectMany(static column => column).Where(static line => line.Cap != null))
            _offsetableWidget.SceneObject.Find($"Content/Keys/{line.Name}/Cap/Text")!.GetComponent<Label>()!.Text = line.Cap!;
    }
}
