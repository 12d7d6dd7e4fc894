namespace Voxmoor.Controller.Game.Survival;

/// <summary>What one sees through a pumpkin.</summary>
public interface IPumpkinBlurController : IUIElementController;
