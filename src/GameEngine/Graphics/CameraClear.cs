namespace GameEngine.Graphics;

/// <summary>What a camera wipes before it draws.</summary>
public enum CameraClear
{
    /// <summary>Everything; the sky box lies behind the scene.</summary>
    SkyBox,

    /// <summary>Everything; the background colour lies behind the scene.</summary>
    SolidColor,

    /// <summary>Keeps the picture of earlier cameras and draws before it.</summary>
    DepthOnly,
}
