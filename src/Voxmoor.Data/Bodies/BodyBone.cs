using System.Numerics;

namespace Voxmoor.Data.Bodies;

/// <summary>A joint. Everything is in texels, of which 16 are a block, in the space of the whole body.</summary>
/// <param name="Parent">Its place in the list of bones; −1 at the top.</param>
/// <param name="Angles">How its own axes are turned, for places that hold things.</param>
public sealed record BodyBone(string Name, string Path, int Parent, Vector3 Joint, Vector3 Angles);
