namespace GameEngine.Graphics;

/// <summary>When things are drawn: ascending. From <see cref="Transparent"/> on, back to front.</summary>
public static class RenderQueues
{
    public const int Background = 1000;
    public const int Geometry = 2000;
    public const int CutOut = 2450;
    public const int Sky = 2500;
    public const int Transparent = 3000;
    public const int Overlay = 4000;
}
