namespace Voxmoor.Controller;

/// <summary>Owns a window of the view stack, where other controllers own a part of one.</summary>
public interface IViewController : IUIElementController;
