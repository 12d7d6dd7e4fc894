namespace Voxmoor.Model.Options;

public partial interface IOptions
{
    /// <summary>The run before this one was of an older build.</summary>
    bool GameUpdated { get; }

    /// <summary>In debug builds: which server hosts which mode, by their ids.</summary>
    IDictionary<int, int> ModeToServerRelation { get; }
}
