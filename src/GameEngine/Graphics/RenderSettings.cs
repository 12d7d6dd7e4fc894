using System.Numerics;
using GameEngine.Maths;

namespace GameEngine.Graphics;

/// <summary>Fog and sky of the whole scene. Fog shows only while the global keyword <see cref="FogKeyword"/> is on.</summary>
public static class RenderSettings
{
    public const string FogKeyword = "USING_FOG";

    private static readonly int FogColorId = ShaderProperty.ToId("_FogColor");
    private static readonly int FogRangeId = ShaderProperty.ToId("_FogRange");

    public static Color FogColor
    {
        get => ShaderGlobals.Values.GetColor(FogColorId, Color.Gray);
        set => ShaderGlobals.Values.SetColor(FogColorId, value);
    }

    /// <summary>Where the fog begins, in units from the camera.</summary>
    public static float FogStartDistance
    {
        get => Range.X;
        set => Range = Range with { X = value };
    }

    /// <summary>Where nothing but fog is seen.</summary>
    public static float FogEndDistance
    {
        get => Range.Y;
        set => Range = Range with { Y = value };
    }

    /// <summary>What cameras show behind everything when they clear with the sky box.</summary>
    public static Material? SkyBox { get; set; }

    private static Vector4 Range
    {
        get => ShaderGlobals.Values.GetVector(FogRangeId, new Vector4(0, 300, 0, 0));
        set => ShaderGlobals.Values.SetVector(FogRangeId, value);
    }
}
