namespace Voxmoor.LocalServer.Common;

/// <summary>One file of a save. The content is that of the save's moment, whenever and on whatever thread it is asked for.</summary>
/// <param name="Written">Called on the writing thread when the whole save is on the disk.</param>
internal sealed record SavedFile(string Path, Func<byte[]> Content, Action Written);
