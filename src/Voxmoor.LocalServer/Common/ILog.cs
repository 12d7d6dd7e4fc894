namespace Voxmoor.LocalServer.Common;

/// <summary>Takes the server's few remarks. They name no keys, passwords, addresses or texts of players.</summary>
public interface ILog
{
    void Write(string line);
}
