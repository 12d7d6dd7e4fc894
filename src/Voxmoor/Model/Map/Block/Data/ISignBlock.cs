namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Where the text of a sign floats.</summary>
public interface ISignBlock
{
    /// <summary>From the cell's corner to the point about which the text turns.</summary>
    Vector3 TextPositionOffset { get; }

    /// <summary>Then forward, out of the board.</summary>
    float TextOffsetZ { get; }

    /// <summary>Degrees.</summary>
    float GetRotationAngle(byte metadata);
}
