using GameEngine;
using GameEngine.Platform;
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Config;
using Voxmoor.DI;
using Voxmoor.Templates;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Shared;
using Zorv.Logger;
using Zorv.Tools;

namespace Voxmoor;

/// <summary>
/// Stands in the first scene and starts the program: logging, the root object with the project container, the interface, and
/// the main container, from which everything else grows. Then it removes itself.
/// </summary>
public sealed class EntryPoint : Component
{
    private const long LeastFreeMegabytes = 100;

    /// <summary>The root object of all code. It lives as long as the program.</summary>
    public static SceneObject? Scripts { get; private set; }

    /// <summary>Debug builds write their log to the console anyway.</summary>
    public static bool LogsToConsole { get; set; }

    /// <summary>Megabytes on the volume with the player's files.</summary>
    public static Func<long> FreeSpace { get; set; } = static () => SystemInfo.FreeMegabytes(DeviceInfo.PersistentDataPath);

    public static bool HasEnoughFreeSpace() => FreeSpace() >= LeastFreeMegabytes;

    /// <summary>Sets up the engine and opens the first scene; the next frames start the game.</summary>
    public static void OpenFirstScene()
    {
        EngineSystems.Install();
        TemplateLibrary.RegisterAll(typeof(EntryPoint).Assembly);
        Materials.Register();
        new SceneObject("EntryPoint").AddComponent<EntryPoint>();
    }

    protected override void OnStart()
    {
        try
        {
            Prepare();
            if (HasEnoughFreeSpace())
                StartApplication();
            else
                new SceneObject("NotEnoughSpaceDialog").AddComponent<NotEnoughSpaceDialog>().Closed += App.Quit;
        }
        catch (Exception e)
        {
            // Without this the player would look at a dead logo.
            Log.Error($"Error occured {e.Message}", e);
            MessageBox.Show(PlatformDependentConstants.GameName, $"The game can't start: {e.Message}");
            App.Quit();
        }
    }

    private static void Prepare()
    {
        LogsConfig.Init(DeviceInfo.IsDebugBuild || LogsToConsole);
        Scripts = TemplateLibrary.Instantiate(Constants.ScriptsGOName, Constants.ScriptsGOName);
        Scripts.GetComponent<SceneInstaller>()!.InstallBindings();
        if (Log.HadInitializationError)
            Log.Error("Initialization error. See logs for details");
    }

    private void StartApplication()
    {
        Log.Warn("Perf. EntryPoint StartApplication");
        _ = UiExtensions.UIRoot;
        GlobalConfig.Instance.Initialize();
        AppInstaller.RunMainInstaller();
        SceneObject.Destroy();
    }
}
