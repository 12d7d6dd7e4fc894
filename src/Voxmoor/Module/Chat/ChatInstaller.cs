/*
 * Registers the chat's model, settings, controllers, dialogs and templates with the container,
 * after the base class has made its own bindings. A window is bound as one set of controller, view
 * and template under the shared folder, while a list row has its view and template bound apart.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.Chat.Controller;
using Voxmoor.Module.Chat.View;
using Voxmoor.View.Game;
using Zorv.Inject;

namespace Voxmoor.Module.Chat;

/// <summary>What is said on a map, and where it is seen.</summary>
public sealed class ChatInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<ChatInstaller>(onInstantiated)
{
    private const string Folder = "View/Chat";

    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<Chat>().Single().AtOnce();
        Bind<ChatSettings>().Single();
        Bind<ChatWidgetController, ChatWidget, ChatWidgetTemplate>(Folder, "ChatWidget", HudPaths.Game);
        Bind<ChatController, ChatView, ChatTemplate>(Folder, "ChatView");
        Bind<MessageListItemView>();
        // Given by its whole path, here "View/Chat/ChatMessage", unlike the windows, which pass
        // folder and name separately.
        Bind<MessageTemplate>().ToTemplate($"{Folder}/ChatMessage", "ChatMessage");
        Bind<ChatSettingsController, ChatSettingsDialog, ChatSettingsTemplate>(Folder, "ChatSettingsDialog");
        Bind<FilterLanguageController, FilterLanguageDialog, FilterLanguageTemplate>(Folder, "FilterLanguageDialog");
        Bind<FilterLanguageItemView>();
        Bind<FilterLanguageItemTemplate>().ToTemplate($"{Folder}/FilterLanguageItem", "FilterLanguageItem");
    }
}
