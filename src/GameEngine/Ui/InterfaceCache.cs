using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui;

/// <summary>An object's widget and panel, without a search through its components.</summary>
internal static class InterfaceCache
{
    extension(SceneObject obj)
    {
        /// <summary>The object's widget, else its panel.</summary>
        public UiRect? InterfaceRect
        {
            get => (obj.InterfaceCache as Entry)?.Rect;
            set => EntryOf(obj).Rect = value;
        }

        public Panel? InterfacePanel
        {
            get => (obj.InterfaceCache as Entry)?.Panel;
            set => EntryOf(obj).Panel = value;
        }
    }

    private static Entry EntryOf(SceneObject obj) => (Entry)(obj.InterfaceCache ??= new Entry());

    private sealed class Entry
    {
        public UiRect? Rect;
        public Panel? Panel;
    }
}
