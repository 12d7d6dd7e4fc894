using GameEngine.Injection;
using Voxmoor.Controller.Game.HUD;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Module.Chat;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Tests.World;
using Zorv.Signal;

namespace Showcase.Pages;

/// <summary>Talking to others, friends, clans and ranks.</summary>
internal static class SocialPages
{
    [ShowcasePage("chat")]
    private static void Chat(Stage stage)
    {
        var container = PrepareChat(stage);
        Say(container);
        container.Resolve<MySignals>().Publish(new ShowChatViewSignal());
    }

    [ShowcasePage("chat-hud")]
    private static void ChatInHud(Stage stage) => HudPages.ShowHud<SurvivalHUDController>(stage, (container, hud) =>
    {
        BindPlayer(container);
        container.Install<ChatInstaller>(Argument.Of<Action<Zorv.Inject.ILazyDisposable>?>(null));
        container.CreateAtOnce();
        Say(container);
        hud.Show();
    });

    [ShowcasePage("chat-settings")]
    private static void ChatSettings(Stage stage) => PrepareChat(stage).Resolve<MySignals>().Publish(new ShowChatSettingsSignal());

    [ShowcasePage("chat-languages")]
    private static void ChatLanguages(Stage stage)
    {
        var container = PrepareChat(stage);
        container.Resolve<IChatSettings>().SetExcludedLanguages("de;fr");
        container.Resolve<MySignals>().Publish(new ShowFilterLanguageSignal());
    }

    internal static void Say(Container container)
    {
        var signals = container.Resolve<MySignals>();
        for (var i = 0; i < 12; i++)
        {
            signals.Publish(new AddChatMessageSignal(ChatMessageType.System, null, i % 2 == 0 ? "<Willowbrook> Does anybody have a saddle?" : "<[00FF00]Brave Miner[FFFFFF]> [FFC857]Yes, two of them! Come to the big lighthouse in the north, behind the mountains with the snow on them, and bring some bread.", null));
            signals.Publish(new AddChatMessageSignal(ChatMessageType.Death, i % 2 == 0 ? "Ann" : null, "Tom fell from a high place", null));
        }
    }

    private static void BindPlayer(Container container)
    {
        Serve(container, Fake.Of<IAccount>((method, _) => method.Name switch
        {
            "get_ClanId" => 7L,
            "get_Id" => 1L,
            "get_Coins" => 1250L,
            "get_Gems" => 84L,
            _ => null,
        }));
        Serve(container, Fake.Of<IToolsService>((method, _) =>
            method.Name == "get_SetupProtocolSettings" ? Fake.Of<ISetupProtocolSettings>((limit, _) => limit.ReturnType == typeof(int) ? 100 : null) : null));
        Serve(container, Fake.Of<IProcessActionService>());
        Serve(container, Fake.Of<IItemStackFactory>());
    }

    /// <summary>Unless there is something better already.</summary>
    private static void Serve<T>(Container container, T standIn) where T : class
    {
        if (!container.HasBinding(typeof(T)))
            container.Bind<T>().ToInstance(standIn);
    }

    private static Container PrepareChat(Stage stage)
    {
        var container = Windows.Prepare(stage);
        stage.Frames = 40;
        BindPlayer(container);
        container.Install<ChatInstaller>(Argument.Of<Action<Zorv.Inject.ILazyDisposable>?>(null));
        container.CreateAtOnce();
        return container;
    }
}
