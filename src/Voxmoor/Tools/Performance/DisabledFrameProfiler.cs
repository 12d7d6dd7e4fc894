/*
 * Runs each operation untimed, through the default methods of its interface.
 */
namespace Voxmoor.Tools.Performance;

public class DisabledFrameProfiler : IVxmrFrameProfiler;
