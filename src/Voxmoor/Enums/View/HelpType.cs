namespace Voxmoor.Enums.View;

/// <summary>The entries of the help screen.</summary>
[Flags]
public enum HelpType
{
    None = 0,
    Wiki = 1,
    Forum = 2,
    Videos = 4,
    WebSite = 8,
    Facebook = 32,
    Twitter = 64,
    Support = 128,
    ReportProblem = 256,
    RateUs = 512,
    More = 1024,
    Discord = 2048,
}
