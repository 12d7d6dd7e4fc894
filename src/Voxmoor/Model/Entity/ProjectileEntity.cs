using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

/// <summary>Flies. Its position is the middle of its box, not the bottom.</summary>
public abstract class ProjectileEntity : MapEntity
{
    private readonly float _halfHeight;

    protected ProjectileEntity(IMap map) : base(map)
    {
        _halfHeight = Height * 0.5f;
        IsGravity = true;
    }

    /// <summary>May be collected once it lies still.</summary>
    public bool IsPickable { get; set; }

    /// <summary>It has hit something.</summary>
    public bool IsStuck { get; set; }

    public override Bounds ServerPositionBoundingBox => new(ServerPosition, HalfSize);

    private Vector3 HalfSize => new(HalfWidth, _halfHeight, HalfWidth);

    public override void SetPositionAndBounds(Vector3 position)
    {
        Position = position;
        SetBounds(position - HalfSize, position + HalfSize);
    }

    public override void UpdatePosition3I() => Position3I = Vector3i.Engine2MapPosition(BoundingBox.Center);
}
