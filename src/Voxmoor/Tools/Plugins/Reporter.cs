/*
 * Keeps the first line of each recent log message in a queue and shows the queue in a label. Add
 * runs on the thread that logs, so it only changes the queue and raises a flag. The late update
 * takes the same lock and rebuilds the label text when the flag is up.
 */
using GameEngine.Diagnostics;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.Plugins;

/// <summary>The last lines of the log, as they are written.</summary>
public sealed class Reporter : Component
{
    private const int MaxLines = 14;
    private const int MaxLineLength = 160;

    private readonly Queue<string> _lines = new();
    private bool _isChanged;

    public Label Text { get; set; } = null!;

    protected override void OnEnabled() => EngineConsole.MessageReceived += Add;

    protected override void OnDisabled() => EngineConsole.MessageReceived -= Add;

    protected override void OnLateUpdate()
    {
        lock (_lines)
        {
            if (!_isChanged)
                return;
            _isChanged = false;
            Text.Text = string.Join('\n', _lines);
        }
    }

    // Any thread writes to the log.
    private void Add(string text, string stackTrace, ConsoleMessageKind kind)
    {
        var line = text.Split('\n', 2)[0];
        lock (_lines)
        {
            // A line of 200 characters keeps its first 160, and a fifteenth line pushes out the
            // oldest.
            _lines.Enqueue(line.Length > MaxLineLength ? line[..MaxLineLength] : line);
            if (_lines.Count > MaxLines)
                _lines.Dequeue();
            _isChanged = true;
        }
    }
}
