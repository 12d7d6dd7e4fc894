using System.Reflection;
using GameEngine;
using GameEngine.Platform;
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Config;
using Voxmoor.DI;
using Voxmoor.Service.Network;
using Voxmoor.Service.PermissionsManager;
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
    private const int FirstApiLevelThatAsks = 23;
    private const string NotificationPermission = "android.permission.POST_NOTIFICATIONS";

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
        ResourceLibrary.Offer(Tools.Tools.BuildInfoResource, DescribeBuild);
        new SceneObject("EntryPoint").AddComponent<EntryPoint>();
    }

    protected override void OnStart()
    {
        try
        {
            Prepare();
            if (!HasEnoughFreeSpace())
                new SceneObject("NotEnoughSpaceDialog").AddComponent<NotEnoughSpaceDialog>().Closed += App.Quit;
            else if (PlatformServices.Permissions is { } permissions)
                StartWithPermissions(permissions);
            else
                StartApplication();
        }
        catch (Exception e)
        {
            // Without this the player would look at a dead logo.
            Log.Error($"Error occured {e.Message}", e);
            MessageBox.Show(PlatformDependentConstants.GameName, $"The game can't start: {e.Message}");
            App.Quit();
        }
    }

    /// <summary>The compiler puts the source's revision behind the version.</summary>
    private static TextAsset DescribeBuild()
    {
        var version = System.Reflection.Assembly.GetEntryAssembly()?.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion;
        return new TextAsset(Tools.Tools.BuildInfoResource,
            $"{Constants.ClientBuildNumber}, revision {version?.Split('+').ElementAtOrDefault(1) ?? "unknown"}");
    }

    private static bool IsStoragePermissionGranted()
    {
        var isGranted = PermissionsRationaleDialog.IsStoragePermissionGranted;
        Log.Warn($"EntryPoint Is Storage Permission Granted: {isGranted}");
        if (!isGranted)
            Log.Warn("EntryPoint Requesting Permission");
        return isGranted;
    }

    private static void Prepare()
    {
        new SSLValidator(new NetworkSettings { TrustedRootFile = DeploymentSettings.TrustedRootFile }).OverrideValidation();
        LogsConfig.Init(DeviceInfo.IsDebugBuild || LogsToConsole);
        DeviceInfo.LogScreen();
        Scripts = TemplateLibrary.Instantiate(Constants.ScriptsGOName, Constants.ScriptsGOName);
        Scripts.GetComponent<SceneInstaller>()!.InstallBindings();
        if (Log.HadInitializationError)
            Log.Error("Initialization error. See logs for details");
    }

    private void StartWithPermissions(IPermissionPrompt permissions)
    {
        if (!IsStoragePermissionGranted())
        {
            ShowPermissionRationaleDialog();
            return;
        }

        // The start doesn't wait for the answer.
        if (DeviceInfo.AndroidApiLevel >= FirstApiLevelThatAsks && !permissions.IsGranted(NotificationPermission))
            permissions.Request(NotificationPermission);
        StartApplication();
    }

    private void ShowPermissionRationaleDialog()
    {
        var dialog = new SceneObject("PermissionsRationaleDialog");
        dialog.AddComponent<PermissionsRationaleDialog>().PermissionResponse += quitApp =>
        {
            if (quitApp || !IsStoragePermissionGranted())
            {
                App.Quit();
                return;
            }

            dialog.Destroy();
            StartApplication();
        };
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
