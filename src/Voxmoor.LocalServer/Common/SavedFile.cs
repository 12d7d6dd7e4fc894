namespace Voxmoor.LocalServer.Common;

/// <summary>One file of a save. Its state is already copied, so any thread may ask for the content.</summary>
/// <param name="Written">Called on the writing thread when the whole save is on the disk.</param>
internal sealed record SavedFile(string Path, Func<byte[]> Content, Action Written);
