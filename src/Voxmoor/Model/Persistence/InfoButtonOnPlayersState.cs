namespace Voxmoor.Model.Persistence;

/// <summary>Over whom the info button is shown.</summary>
public enum InfoButtonOnPlayersState
{
    EnabledForAll = 0,
    EnabledOnlyForStrangers = 1,
    Disabled = 2,
}
