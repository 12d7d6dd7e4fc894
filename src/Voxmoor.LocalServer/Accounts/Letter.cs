namespace Voxmoor.LocalServer.Accounts;

/// <summary>News for a player who is away.</summary>
/// <param name="From">The account or the clan that it comes from.</param>
/// <param name="Message">A serialized envelope, as his client will get it.</param>
internal sealed record Letter(long From, byte[] Message);
