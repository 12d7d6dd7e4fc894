namespace Voxmoor.View.Environment;

/// <summary>Where the sky's objects stand in the scene. The sky's camera is in their middle.</summary>
internal static class SkyPath
{
    public const string Root = "SkyRoot";
}
