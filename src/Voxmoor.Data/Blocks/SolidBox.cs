using System.Numerics;

namespace Voxmoor.Data.Blocks;

/// <summary>A box that stops bodies, in blocks from the lower south-western corner of its cell. It may rise or reach beyond the cell.</summary>
public readonly record struct SolidBox(Vector3 Min, Vector3 Max);
