namespace Voxmoor.Model.Options;

/// <summary>The account that is signed in.</summary>
public partial interface IAccount
{
    /// <summary>The player's id.</summary>
    long Id { get; }
}
