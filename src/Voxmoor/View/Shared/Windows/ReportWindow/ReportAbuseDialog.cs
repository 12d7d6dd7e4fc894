/*
 * Builds one drop-down entry per ReportType, with the enum's name as the model and its localized
 * text as the caption, and parses the name back into SelectedReportType at each pick.
 * SetParameters prepares the dialog for a showing: it chooses between the form with reasons and
 * the one at half height.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.View.Shared.DropDown;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using Voxmoor.View.Shared.Windows.DialogWindow;

namespace Voxmoor.View.Shared.Windows.ReportWindow;

/// <summary>Reports a player, with a reason from a list, or a place.</summary>
public sealed class ReportAbuseDialog : TwoButtonsDialog
{
    private readonly ArrowDropDown<string> _dropDown;
    private readonly Widget _slab;

    /// <summary>Leaves room for the open list.</summary>
    private readonly int _height;

    public ReportAbuseDialog([Resource("View/Shared/Windows/ReportAbuseWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService, IGenericFactory<IStringDropDownItem> itemFactory) : base(obj, localizationService)
    {
        _slab = _transform!.SceneObject.GetComponent<Widget>()!;
        _height = _slab.Height;
        _dropDown = new ArrowDropDown<string>(EngineSceneObject.Of(_transform.Find("DropDown")!.SceneObject));
        var items = new List<IDropDownItem<string>>();
        foreach (var type in Enum.GetValues<ReportType>())
        {
            var item = itemFactory.Create();
            item.Initialize(_dropDown.ItemsTransform, type.ToString(), type.ToLocalizedString());
            items.Add(item);
        }

        _dropDown.Initialize(items, DropDownPosition.Below);
        _dropDown.Clicked += DropDownOnClicked;
    }

    public ReportType SelectedReportType { get; set; }

    /// <param name="enableDropDown">For players; places need no reason.</param>
    public void SetParameters(bool enableDropDown, string message)
    {
        _dropDown.Enabled = enableDropDown;
        // Taken from the height stored by the constructor, not the present one, so repeated calls
        // don't shrink it further: 300 gives 150 each time.
        _slab.Height = enableDropDown ? _height : _height / 2;
        if (enableDropDown)
        {
            // The captions were made in the language of construction time, so they are made again
            // here from the names in Model.
            foreach (var item in _dropDown.Items)
                item.UpdateText(item.Model, Enum.Parse<ReportType>(item.Model).ToLocalizedString());
            // Runs the click handler so that the property and the caption agree, and so drops any
            // earlier pick. Without the drop-down, SelectedReportType keeps its former value.
            DropDownOnClicked(nameof(ReportType.Swearing));
        }

        SetParameters(enableDropDown ? message : "", enableDropDown ? "" : message, LangResources.Common.Confirm, LangResources.Common.No);
    }

    protected override void OnButtonClicked(WindowButtonType button)
    {
        // Closed first, whichever button it was, so that the list doesn't stay open behind the
        // base's handling.
        _dropDown.Close();
        base.OnButtonClicked(button);
    }

    private void DropDownOnClicked(string value)
    {
        SelectedReportType = Enum.Parse<ReportType>(value);
        _dropDown.Update(value, SelectedReportType.ToLocalizedString());
    }
}
