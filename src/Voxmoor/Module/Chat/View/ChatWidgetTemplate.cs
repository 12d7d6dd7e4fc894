/*
 * Holds the parts of the chat's box that ChatWidget wires up in its constructor and arranges
 * afterwards. They have to be set before that constructor runs, since null! gives them no value.
 */
using GameEngine.Ui.Events;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Zorv.View;

namespace Voxmoor.Module.Chat.View;

public sealed class ChatWidgetTemplate : BaseTemplate
{
    public Sprite Background { get; set; } = null!;

    /// <summary>Pulled it changes the size, clicked it closes the box.</summary>
    public UIButtonAdv Corner { get; set; } = null!;

    /// <summary>
    /// Its active state is also the record of whether tabs are on: HasTabs reads it.
    /// </summary>
    public Widget FilterTabs { get; set; } = null!;
    public Panel UiPanel { get; set; } = null!;
    public UIScrollViewAdv UiScrollView { get; set; } = null!;

    /// <summary>As wide as lines take clicks.</summary>
    public BoxCollider Collider { get; set; } = null!;

    public UIButtonAdv OpenWidgetButton { get; set; } = null!;
    public UIStateButton GlobalChatTab { get; set; } = null!;
    public UIStateButton ClanChatTab { get; set; } = null!;
    public Table ChatItemsTable { get; set; } = null!;
}
