/*
 * Bundles the sun, sky and haze numbers that Painter reads, with ready-made scenes. Sun points
 * from the scene towards the light and must have length 1, because Painter uses its dot products
 * as cosines.
 */
using System.Numerics;

namespace Voxmoor.Content.World.Landscape;

/// <summary>The light of a scene.</summary>
internal sealed record Mood(Vector3 Sun, Vector3 SunLight, Vector3 SkyLight, Vector3 Zenith, Vector3 Horizon, float Haze = 95, bool IsNight = false,
    bool HasClouds = true)
{
    public static readonly Mood Evening = new(Vector3.Normalize(new Vector3(-0.75f, 0.55f, 0.12f)),
        new Vector3(1.12f, 1f, 0.8f), new Vector3(0.56f, 0.62f, 0.78f), new Vector3(0.36f, 0.58f, 0.95f), new Vector3(1, 0.86f, 0.68f));

    /// <summary>
    /// A larger haze number means clearer air: with 140, a hit 152 blocks away is 63 percent haze,
    /// as the first 12 blocks stay clear.
    /// </summary>
    public static readonly Mood Noon = new(Vector3.Normalize(new Vector3(-0.6f, 0.95f, -0.55f)),
        new Vector3(1.02f, 0.98f, 0.88f), new Vector3(0.6f, 0.66f, 0.78f), new Vector3(0.28f, 0.55f, 0.96f), new Vector3(0.74f, 0.9f, 1), 140);

    public static readonly Mood Sunset = new(Vector3.Normalize(new Vector3(-0.8f, 0.4f, -0.3f)),
        new Vector3(1.2f, 0.8f, 0.52f), new Vector3(0.5f, 0.46f, 0.66f), new Vector3(0.3f, 0.3f, 0.62f), new Vector3(1, 0.62f, 0.42f));

    /// <summary>
    /// Sun still gives the direction of light and shadows here, while Painter draws the moon at a
    /// place of its own.
    /// </summary>
    public static readonly Mood Night = new(Vector3.Normalize(new Vector3(-0.5f, 0.8f, -0.45f)),
        new Vector3(0.3f, 0.36f, 0.56f), new Vector3(0.24f, 0.27f, 0.44f), new Vector3(0.05f, 0.06f, 0.17f), new Vector3(0.16f, 0.2f, 0.4f), 120, true);

    public static readonly Mood Ember = new(Vector3.Normalize(new Vector3(-0.5f, 0.7f, -0.5f)),
        new Vector3(0.85f, 0.6f, 0.46f),
        new Vector3(0.46f, 0.34f, 0.4f),
        new Vector3(0.24f, 0.1f, 0.16f),
        new Vector3(0.8f, 0.34f, 0.18f),
        70,
        HasClouds: false);
}
