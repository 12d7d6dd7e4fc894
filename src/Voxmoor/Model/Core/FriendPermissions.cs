namespace Voxmoor.Model.Core;

/// <summary>What friends allow each other.</summary>
[Flags]
public enum FriendPermissions
{
    None = 0,
    AllowChunkEdit = 1,
    AllowTeleport = 2,
    All = AllowChunkEdit | AllowTeleport,
}
