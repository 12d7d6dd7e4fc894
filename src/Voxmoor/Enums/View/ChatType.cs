namespace Voxmoor.Enums.View;

/// <summary>The chat channels.</summary>
public enum ChatType
{
    Global = 0,
    Clan = 1,
}
