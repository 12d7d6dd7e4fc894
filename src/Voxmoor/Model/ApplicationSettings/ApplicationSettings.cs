/*
 * Keeps one process-wide target frame rate, 60 until someone sets another.
 */
namespace Voxmoor.Model.ApplicationSettings;

public static class ApplicationSettings
{
    public const int DefaultTargetFrameRate = 60;

    public static int TargetFrameRate { get; set; } = DefaultTargetFrameRate;
}
