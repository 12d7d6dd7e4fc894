namespace Voxmoor.Model.Entity;

public interface ITamableMobEntity : IBreedableMobEntity
{
    /// <summary>It follows its owner; otherwise it waits.</summary>
    bool FollowOwner { get; set; }

    string? NameTag { get; set; }

    /// <summary>0 for a wild mob.</summary>
    long OwnerId { get; set; }

    TamingState TamingState { get; set; }
}
