/*
 * Tells the player, in a window put together in code, that storage is short. OnStart adds the UI
 * root, a camera, a backdrop, the text and an Ok button under the component's own scene object; a
 * tap on the button raises Closed, and the component does not remove itself. The text lookup is
 * static and needs no instance. OnUpdate keeps the root's height in step with the screen.
 */
using GameEngine.Graphics;
using GameEngine.Platform;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates;
using Voxmoor.Tools.Wrappers;

namespace Voxmoor.View.Game.Shared;

/// <summary>Comes before the game has its texts and its interface: it brings its own words and its own window.</summary>
public sealed class NotEnoughSpaceDialog : Behaviour
{
    private const int DialogWidth = 800;
    private const int DialogHeight = 350;
    private const int FontSize = 50;
    private const int Margin = 10;
    private const int LabelTop = 40;
    /// <summary>
    /// The button ends at 280 + 50 = 330, which leaves 20 of the window's 350 below it.
    /// </summary>
    private const int ButtonTop = 280;
    private const int ButtonWidth = 200;
    private const int ButtonHeight = 50;

    /// <summary>Down to the button: a long text gets smaller letters.</summary>
    private const int LabelHeight = ButtonTop - LabelTop - Margin;

    /// <summary>
    /// The keys are the codes that ToCountryCode returns first. The "en" entry must stay: it is
    /// looked up on every call, even when the language itself is found, and a missing key would
    /// throw.
    /// </summary>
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

    private UiRoot _root = null!;

    /// <summary>The player has read it.</summary>
    public event Action? Closed;

    /// <summary>A unit is a pixel, unless the screen is too small for that.</summary>
    private static int DesignHeight => Math.Max(Screen.Height, DialogHeight);

    /// <summary>In the language of the system; English for one that is missing here.</summary>
    public static string GetNotEnoughFreeSpaceAlertText() => GetNotEnoughFreeSpaceAlertText(LocaleWrapper.GetSystemLanguage());

    public static string GetNotEnoughFreeSpaceAlertText(SystemLanguage language) =>
        NotEnoughSpaceAlertTranslations.GetValueOrDefault(language.ToCountryCode().First, NotEnoughSpaceAlertTranslations["en"]);

    protected override void OnStart()
    {
        SceneObject.Layer = Layers.Ui;
        SceneObject.AddComponent<TemplateUnits>();
        _root = SceneObject.AddComponent<UiRoot>();
        _root.LeastWidth = DialogWidth;
        // A screen 1080 pixels high gives 1080 units, one per pixel; one only 280 high gives 350
        // units of 0.8 pixel, so the window still fits in height.
        _root.DesignHeight = DesignHeight;
        new SceneObject("Camera", SceneObject).AddComponent<UiCamera>();
        Theme.Backdrop(_root, "Backdrop").Fill();
        var window = Theme.Frame(_root).Depth(1).Pin(WidgetPivot.Center, DialogWidth, DialogHeight);

        Theme.Text(window, "Label", GetNotEnoughFreeSpaceAlertText(), FontSize, Color.White, WidgetPivot.Top)
            .Pin(WidgetPivot.Top, DialogWidth - 2 * Margin, LabelHeight, 0, LabelTop);

        var button = Theme.Picture(window, "Button", "White").Pin(WidgetPivot.Top, ButtonWidth, ButtonHeight, 0, ButtonTop);
        Theme.MakeTappable(button);
        Theme.Text(button, "Label", "Ok", FontSize, Color.Black).Fill().Effect = LabelEffect.None;
        // Closed is read at the tap, so a listener may subscribe after OnStart has run.
        EventListener.Of(button.SceneObject).Clicked += _ => Closed?.Invoke();
    }

    /// <summary>
    /// The height of the screen can change while the window is open, by a rotation for example.
    /// OnStart must have run, as it sets _root.
    /// </summary>
    protected override void OnUpdate() => _root.DesignHeight = DesignHeight;
}
