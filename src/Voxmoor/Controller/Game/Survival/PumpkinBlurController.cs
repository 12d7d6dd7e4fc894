/*
 * Gives the pumpkin blur view its controller; the behaviour comes from BaseWidgetController.
 */
using Voxmoor.View.Game.Survival;

namespace Voxmoor.Controller.Game.Survival;

public sealed class PumpkinBlurController : BaseWidgetController<IPumpkinBlurView>, IPumpkinBlurController;
