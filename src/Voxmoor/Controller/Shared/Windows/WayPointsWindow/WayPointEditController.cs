/*
 * Runs the dialog in which a way point gets its name and colour. Both ShowAs methods store the
 * dictionary of existing way points, the id to replace and the position, then Show fills the
 * shared model and opens the window. A positive click checks the typed name: an error raises a
 * popup and leaves the dialog open, a valid name goes out through OnEditComplete. The dictionary
 * is only read here, so taking over the result is left to the subscriber.
 */
using Voxmoor.Controller.Shared.Windows.InputWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.View.Shared.Windows.WayPointWindow;

namespace Voxmoor.Controller.Shared.Windows.WayPointsWindow;

/// <summary>Names and colours a way point, a new one or one that there is.</summary>
public sealed class WayPointEditController(
    WayPointEditViewModel wayPointEditViewModel, IToolsService toolsService, ICoordinatesOffsetService coordinatesOffsetService)
    : InputDialogController<WayPointEditDialog>
{
    private readonly ICoordinatesOffsetService _coordinatesOffsetService = coordinatesOffsetService;
    private readonly int _maxNicknameLength = toolsService.SetupProtocolSettings.MaxNicknameLength;
    private readonly int _minNicknameLength = toolsService.SetupProtocolSettings.MinNicknameLength;
    private readonly WayPointEditViewModel _model = wayPointEditViewModel;
    private bool _isCreateMode;
    private long _replacedId;
    private Vector3i _worldPosition;
    private IDictionary<long, WayPoint> _wayPoints = new Dictionary<long, WayPoint>();

    /// <summary>With the id of the way point that the new one replaces; 0 for none.</summary>
    public event Action<long, WayPoint>? OnEditComplete;

    /// <param name="wayPointPosition">As the map of this client counts.</param>
    public void ShowAsCreateMode(Vector3i wayPointPosition, IDictionary<long, WayPoint> wayPoints)
    {
        (_wayPoints, _isCreateMode, _replacedId) = (wayPoints, true, 0);
        // The model and the finished way point carry positions without this client's offset, so it
        // is taken off once, here.
        _worldPosition = _coordinatesOffsetService.RemoveOffsetForWorldPosition(wayPointPosition);
        Show(LangResources.Windows.WayPointName, Color.White, null);
    }

    public void ShowAsEditMode(WayPoint wayPoint, IDictionary<long, WayPoint> wayPoints)
    {
        (_wayPoints, _isCreateMode, _replacedId) = (wayPoints, false, wayPoint.Id);
        // A stored position is used as it is; removing the offset again would move the way point.
        _worldPosition = wayPoint.Position.ToVector3I();
        Show(LangResources.Windows.EditWayPoint, wayPoint.Color, wayPoint.Name);
    }

    protected override void OnButtonClicked(WindowButtonType button)
    {
        View.SetValidationFrameEnabled(false);
        if (button == WindowButtonType.Positive)
        {
            var error = ComposeErrorMessage();
            // Taken over before the error check, so that SetModel below keeps the colour the
            // player has just picked.
            _model.Color = View.Color;
            if (error != null)
            {
                Publish(new ShowPopupSignal(error, enqueue: false));
                View.SetModel(_model);
                View.SetValidationFrameEnabled(true);
                return;
            }

            OnEditComplete?.Invoke(_replacedId, new WayPoint
            {
                Name = _model.InputText!,
                Color = _model.Color,
                Position = ProtoFactory.ToPBlockPosition(_worldPosition),
            });
        }

        // Reached on success and on cancel, but not after an error: the next try still needs the
        // names to compare with.
        _wayPoints = new Dictionary<long, WayPoint>();
        base.OnButtonClicked(button);
    }

    private void Show(string title, Color color, string? name)
    {
        // Reads _worldPosition, so callers must set it first.
        _model.Initialize(title, _worldPosition, _maxNicknameLength);
        (_model.Color, _model.InputText) = (color, name);
        View.SetModel(_model);
        ShowView();
    }

    private string? ComposeErrorMessage()
    {
        var name = View.InputText;
        var error = UserTextValidator.ValidateName(ref name, _minNicknameLength, _maxNicknameLength);
        // The id is read from a temporary way point that has only a name, which turns the search
        // for a name into a key lookup.
        var id = new WayPoint { Name = name }.Id;
        // When way point 7 is edited and keeps its name, the id is 7 again and counts as free; a
        // name that leads to an existing 9 is taken. In create mode any hit is a clash.
        var isTaken = _wayPoints.ContainsKey(id) && (_isCreateMode || id != _replacedId);
        // An error from the validator goes first; the clash is reported only for a name that is
        // otherwise valid.
        if (isTaken)
            error ??= LangResources.Errors.NameAlreadyExists;
        // A way point that would take another one's name keeps its own.
        if (!isTaken || _isCreateMode)
            _model.InputText = name;
        return error;
    }
}
