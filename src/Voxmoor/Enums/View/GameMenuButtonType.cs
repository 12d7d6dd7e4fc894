namespace Voxmoor.Enums.View;

/// <summary>The buttons of the game menu.</summary>
[Flags]
public enum GameMenuButtonType
{
    Back = 1,
    Map = 2,
    Options = 8,
    Quit = 16,
    Respawn = 32,
    KnowledgeBase = 64,
    ReportChunk = 128,
    Leaderboard = 256,
}
