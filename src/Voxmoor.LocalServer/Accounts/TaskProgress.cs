using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>How far an account has come with one achievement or quest.</summary>
internal sealed class TaskProgress
{
    public pTaskState State { get; set; }
    public int Progress { get; set; }
    public long Day { get; set; }
}
