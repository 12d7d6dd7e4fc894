/*
 * Loads one texture per TextureMapType when it is built and copies the colours into matrices, so
 * that later reads are plain array lookups. Light maps take a detour through MakeLightMap, which
 * brightens and resamples them. Both GetPixel methods go through MatrixOf, which throws for a map
 * that failed to load, while GetTextureMap gives null for it.
 */
using GameEngine.Graphics;
using GameEngine.Resources;

namespace Voxmoor.Service.Tools;

/// <summary>Keeps the colour maps as matrices. Light maps: block light to the right, sky light upwards.</summary>
public class TextureMapService : ITextureMapService
{
    public const string TextureMapsPath = "Images/TextureMaps/";
    public const float AmbientLightBrightness = 0.15f;

    private const int LightLevels = 16;
    private const int SkyLightSteps = 512;

    private static readonly Color AmbientLight = new(AmbientLightBrightness, AmbientLightBrightness, AmbientLightBrightness);

    /// <summary>
    /// Indexed by the enum's number, so the values of TextureMapType have to run from 0 without
    /// gaps.
    /// </summary>
    private readonly TextureMapData[] _textureMaps;

    public TextureMapService()
    {
        var types = Enum.GetValues<TextureMapType>();
        _textureMaps = new TextureMapData[types.Length];
        foreach (var type in types)
        {
            var path = TextureMapsPath + type.FastToString();
            // Only logged, so one missing picture doesn't stop the others from loading. Its entry
            // stays at the default, with neither texture nor matrix.
            if (ResourceLibrary.Load<Texture2D>(path) is not { } texture)
                Log.Error($"Missing texture in {path}");
            else if (type is TextureMapType.DayLight or TextureMapType.NightLight)
                _textureMaps[(int)type] = MakeLightMap(texture);
            else
                _textureMaps[(int)type] = new TextureMapData(texture, MakeMatrix(texture.Width, texture.Height, texture.GetPixel));
        }
    }

    public Color32 GetPixel(TextureMapType map, int x, int y)
    {
        var matrix = MatrixOf(map);
        // Columns come first: matrix[x][y]. With 16 columns, an x of 20 reads column 15 and an x
        // of -3 reads column 0.
        var column = matrix[MathU.Clamp(x, 0, matrix.Length - 1)];
        return column[MathU.Clamp(y, 0, column.Length - 1)];
    }

    public Color32 GetPixel(TextureMapType map, Vector2 uv)
    {
        var matrix = MatrixOf(map);
        return GetPixel(map, MathU.RoundToInt(uv.X * (matrix.Length - 1)), MathU.RoundToInt(uv.Y * matrix[0].Length - 1));
    }

    public Texture2D? GetTextureMap(TextureMapType map) => _textureMaps[(int)map].Texture;

    private Color32[][] MatrixOf(TextureMapType map) =>
        _textureMaps[(int)map].ColorMatrix ?? throw new InvalidOperationException($"The texture map {map} is missing");

    // Brighter by the ambient light, and finer than its picture.
    private static TextureMapData MakeLightMap(Texture2D source)
    {
        // The ambient light is added to a copy, not to the loaded texture.
        var texture = source.Copy();
        foreach (ref var pixel in texture.Pixels)
            pixel = (Color32)(pixel + AmbientLight);
        texture.Apply();
        // Samples at x / 16 and y / 512, so entry (8, 256) is the colour at (0.5, 0.5). The matrix
        // has this size whatever the picture measures.
        return new TextureMapData(texture, MakeMatrix(LightLevels, SkyLightSteps,
            (x, y) => (Color32)texture.Sample((float)x / LightLevels, (float)y / SkyLightSteps)));
    }

    private static Color32[][] MakeMatrix(int width, int height, Func<int, int, Color32> colorAt)
    {
        var matrix = new Color32[width][];
        for (var x = 0; x < width; x++)
        {
            matrix[x] = new Color32[height];
            for (var y = 0; y < height; y++)
                matrix[x][y] = colorAt(x, y);
        }

        return matrix;
    }

    private readonly record struct TextureMapData(Texture2D? Texture, Color32[][]? ColorMatrix);
}
