namespace Voxmoor.Model.Entity;

public interface IArrowEntity : IDroppableItem
{
    /// <summary>May be collected once it lies still.</summary>
    bool IsPickable { get; set; }

    /// <summary>It has hit something.</summary>
    bool IsStuck { get; set; }
}
