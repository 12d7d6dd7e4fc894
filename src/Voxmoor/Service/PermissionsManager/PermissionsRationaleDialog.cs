using GameEngine.Loop;
using GameEngine.Platform;
using GameEngine.Scene;

namespace Voxmoor.Service.PermissionsManager;

/// <summary>
/// Explains why the game needs the storage, and asks for it. It comes before the game has its texts and its interface, so it brings
/// its own words, in a window of the system.
/// </summary>
public class PermissionsRationaleDialog : Component
{
    public const string StoragePermission = "android.permission.WRITE_EXTERNAL_STORAGE";

    private static readonly Dictionary<string, string> StoragePermissionAlertTranslations = new()
    {
        ["en"] = "External Storage permission is required to store application resources and maps. " +
                 "Please, grant the storage permission and restart the Application",
        ["de"] = "Zum Speichern von Anwendungsressourcen und Karten ist eine externe Speicherberechtigung erforderlich. " +
                 "Bitte gewähren Sie die Speichererlaubnis und starten Sie die Anwendung neu",
        ["ru"] = "Приложению для работы необходим доступ к карте памяти, чтобы хранить ресурсы и карты. " +
                 "Пожалуйста, предоставьте доступ к хранилищу и перезапустите приложение",
        ["es"] = "Se requiere permiso de almacenamiento externo para almacenar recursos y mapas de la aplicación. " +
                 "Por favor, otorgue el permiso de almacenamiento y reinicie la aplicación",
        ["sv"] = "Extern lagringstillstånd krävs för att lagra applikationsresurser och kartor. Snälla, ge lagringstillståndet och starta om applikationen",
        ["zh"] = "需要外部存储权限才能存储应用程序资源和地图。 请授予存储权限并重新启动应用程序",
        ["ja"] = "アプリケーションリソースとマップを保存するには、外部ストレージのアクセス許可が必要です。 ストレージのアクセス許可を付与し、アプリケーションを再起動してください",
        ["ko"] = "응용 프로그램 리소스 및 맵을 저장하려면 외부 저장소 권한이 필요합니다. 저장 권한을 부여하고 응용 프로그램을 다시 시작하십시오",
    };

    private bool _isRequestingPermission;

    /// <summary>True: the game must quit. After the system's question it always must, whatever the answer was.</summary>
    public event Action<bool>? PermissionResponse;

    /// <summary>The game keeps its files in a folder of its own, for which no platform asks.</summary>
    public static bool IsStoragePermissionGranted => true;

    public static string GetStoragePermissionAlertText => StoragePermissionAlertTranslations.GetValueOrDefault(
        LanguageWrapper.GetApplicationSystemLanguage().ToCountryCode().First, StoragePermissionAlertTranslations["en"]);

    private static bool IsGrantedByPlatform => PlatformServices.Permissions?.IsGranted(StoragePermission) ?? true;

    protected virtual void OnPermissionResponse(bool quitApp) => PermissionResponse?.Invoke(quitApp);

    protected override void OnStart()
    {
        if (!IsGrantedByPlatform)
            MessageBox.Show(PlatformDependentConstants.GameName, GetStoragePermissionAlertText);
        // The player may have granted it in the system's settings while the message was open.
        if (IsGrantedByPlatform)
        {
            Log.Warn($"Auto-close pemission rationale dialog IsStoragePermissionGranted: {IsStoragePermissionGranted}");
            OnPermissionResponse(false);
            return;
        }

        Log.Warn("RequestUserPermission");
        _isRequestingPermission = true;
        Application.FocusChanged += OnFocusChanged;
        Destroyed += _ => Application.FocusChanged -= OnFocusChanged;
        PlatformServices.Permissions!.Request(StoragePermission);
    }

    private void OnFocusChanged(bool hasFocus)
    {
        if (!hasFocus || !_isRequestingPermission)
            return;
        _isRequestingPermission = false;
        Log.Warn("Check permission response");
        OnPermissionResponse(true);
    }
}
