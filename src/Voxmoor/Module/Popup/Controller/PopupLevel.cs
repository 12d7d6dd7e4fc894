namespace Voxmoor.Module.Popup.Controller;

/// <summary>How important a popup is; lower ones are dropped while a higher level is set.</summary>
public enum PopupLevel
{
    Default = 0,
    Critical = 1,
    Disable = 2,
}
