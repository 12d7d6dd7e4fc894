namespace Voxmoor.Model.Entity;

/// <summary>Can be collected.</summary>
public interface IDroppableItem : IMapEntity
{
    IPickableItem PickableItem { get; }
}
