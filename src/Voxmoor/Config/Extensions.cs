/*
 * Lets callers query a load handle without checking it first: a null or invalid handle gives
 * false, null or a fixed text instead of being read further.
 */
using GameEngine.Resources;
using GameEngine.Scene;

namespace Voxmoor.Config;

/// <summary>Questions to a load that may not exist or may have been given back.</summary>
public static class Extensions
{
    public static bool IsValid<T>(this AssetHandle<T>? handle) where T : EngineObject => handle is { IsValid: true };

    public static bool Is<T>(this AssetHandle<T>? handle, AssetStatus status) where T : EngineObject =>
        handle is { IsValid: true } && handle.Status == status;

    public static Exception? OperationException<T>(this AssetHandle<T>? handle) where T : EngineObject =>
        handle is { IsValid: true } ? handle.Error : null;

    public static string StatusString<T>(this AssetHandle<T>? handle) where T : EngineObject =>
        handle is { IsValid: true } ? handle.Status.ToString() : "Invalid handle";

    /// <summary>
    /// An invalid handle gives a finished task with null, so awaiting it is possible. The full name
    /// is needed because this method is itself called Task.
    /// </summary>
    public static Task<T?> Task<T>(this AssetHandle<T>? handle) where T : EngineObject =>
        handle is { IsValid: true } ? handle.Task : System.Threading.Tasks.Task.FromResult<T?>(null);
}
