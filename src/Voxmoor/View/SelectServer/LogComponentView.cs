/*
 * Ties a label to the level of one named log group. Each click moves the level one step down and
 * writes it to LogsConfig; a step below Debug leads back to Warn. Show then reads the level again,
 * so the label reflects what the configuration holds.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Zorv.Logger;

namespace Voxmoor.View.SelectServer;

/// <summary>A group of log lines; a click makes it tell more, and in the end only warnings again.</summary>
internal sealed class LogComponentView
{
    private static readonly Color TalkativeColor = new(1, 0, 0);

    private readonly Label _label;
    private readonly string _name;

    public LogComponentView(Label label, string name)
    {
        (_label, _name) = (label, name);
        label.SceneObject.Name = name;
        label.GetUIEventListener().Clicked += _ => OnClicked();
        Show();
    }

    private Log.Level Level => LogsConfig.Get(null, _name)?.LogLevel ?? Log.DefaultLogLevel;

    public void Show()
    {
        var level = Level;
        // The plus appears at Debug or lower, while the red colour starts at Info already.
        _label.Text = level <= Log.Level.Debug ? _name + "+" : _name;
        _label.Color = level <= Log.Level.Info ? TalkativeColor : Color.White;
    }

    private void OnClicked()
    {
        var level = Level - 1;
        if (level < Log.Level.Debug)
            level = Log.Level.Warn;
        LogsConfig.Update(null, _name, (int)level, true);
        Show();
    }
}
