/*
 * Creates the log display on the first request and later switches that same object on and off
 * through a static reference.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Model.Persistence;
using Zorv.Tools;

namespace Voxmoor.Tools.Plugins;

/// <summary>Shows the log over the game, in debug mode.</summary>
public static class ReporterManager
{
    private const string Name = "Reporter";

    private static SceneObject? _reporter;

    public static void InstantiateOrEnableTemplate()
    {
        if (!DeviceInfo.IsDebugBuild || DeviceInfo.IsEditor || App.IsTestMode)
            return;
        // A destroyed object fails this test although the reference is still set, so a new one is
        // made below.
        if (_reporter is { IsAlive: true } known)
        {
            known.SetActive(true);
            return;
        }

        // Written only when no value is stored, so an earlier setting survives.
        if (!Prefs.ReporterShow.Exists())
            Prefs.ReporterShow.Value = 0;
        _reporter = TemplateLibrary.Instantiate(Name, Name, UiExtensions.UiExtensions.UIRoot.SceneObject);
    }

    public static void Disable() => _reporter?.SetActive(false);
}
