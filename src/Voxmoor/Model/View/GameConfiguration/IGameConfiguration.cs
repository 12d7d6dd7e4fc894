namespace Voxmoor.Model.View.GameConfiguration;

public partial interface IGameConfiguration
{
    /// <summary>Never missing; an empty one when the configuration says nothing.</summary>
    ProfilerConfig ProfilerConfiguration { get; }
}
