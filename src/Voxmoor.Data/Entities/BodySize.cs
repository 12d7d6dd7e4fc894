namespace Voxmoor.Data.Entities;

/// <summary>The box that a body fills, in blocks; its width goes both ways.</summary>
public readonly record struct BodySize(float Height, float Width);
