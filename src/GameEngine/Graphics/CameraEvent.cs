namespace GameEngine.Graphics;

/// <summary>Places within a camera's drawing where others may draw.</summary>
public enum CameraEvent
{
    /// <summary>The target is cleared and the sky box drawn.</summary>
    BeforeOpaque,

    /// <summary>Solid things are drawn, blended ones aren't yet.</summary>
    AfterOpaque,

    /// <summary>The scene is complete.</summary>
    AfterEverything,
}
