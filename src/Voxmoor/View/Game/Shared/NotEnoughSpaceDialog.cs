using GameEngine.Platform;
using GameEngine.Scene;
using Voxmoor.Tools.Wrappers;

namespace Voxmoor.View.Game.Shared;

/// <summary>Comes before the game has its texts and its interface: it brings its own words, in a window of the system.</summary>
public sealed class NotEnoughSpaceDialog : Behaviour
{
    private static readonly Dictionary<string, string> NotEnoughSpaceAlertTranslations = new()
    {
        ["en"] = "Not enough free space on device. Please, free at least 100 MB to run application",
        ["de"] = "Nicht genügend freier Speicherplatz auf dem Gerät. Bitte stellen Sie mindestens 100 MB frei, um die Anwendung auszuführen",
        ["ru"] = "Не хватает места на диске. Пожалуйста, освободите хотя бы 100 МБ для запуска приложений",
        ["es"] = "No hay suficiente espacio libre en el dispositivo. Por favor, libere al menos 100 MB para ejecutar la aplicación.",
        ["sv"] = "Inte tillräckligt med ledigt utrymme på enheten. Vänligen, frigör minst 100 MB för att köra programmet",
        ["zh"] = "设备上没有足够的可用空间。 请释放至少 100 MB 的空间来运行应用程序",
        ["ja"] = "デバイスに十分な空き容量がありません。 アプリケーションを実行するには少なくとも 100 MB を解放してください",
        ["ko"] = "기기에 여유 공간이 부족합니다. 애플리케이션을 실행하려면 최소 100MB의 여유 공간을 확보하세요.",
        ["fr"] = "Pas assez d'espace libre sur l'appareil. Veuillez libérer au moins 100 Mo pour exécuter l'application.",
        ["it"] = "Spazio libero insufficiente sul dispositivo. Per favore, liberare almeno 100 MB per eseguire l'applicazione",
        ["pt"] = "Não há espaço livre suficiente no dispositivo. Por favor, libere pelo menos 100 MB para executar o aplicativo",
    };

    /// <summary>The player has read it.</summary>
    public event Action? Closed;

    /// <summary>In the language of the system; English for one that is missing here.</summary>
    public static string GetNotEnoughFreeSpaceAlertText() => GetNotEnoughFreeSpaceAlertText(LocaleWrapper.GetSystemLanguage());

    public static string GetNotEnoughFreeSpaceAlertText(SystemLanguage language) =>
        NotEnoughSpaceAlertTranslations.GetValueOrDefault(language.ToCountryCode().First, NotEnoughSpaceAlertTranslations["en"]);

    protected override void OnStart()
    {
        MessageBox.Show(PlatformDependentConstants.GameName, GetNotEnoughFreeSpaceAlertText());
        Closed?.Invoke();
    }
}
