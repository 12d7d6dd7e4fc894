/*
 * Shows the FPS view using only what the base widget controller provides.
 */
using Testables.Interface;
using Voxmoor.View.Game.HUD.FPS;

namespace Voxmoor.Controller.Game.HUD.FPS;

public interface IFPSController : IUIElementController, IReleasable;

public sealed class FPSController : BaseWidgetController<IFPSView>, IFPSController;
