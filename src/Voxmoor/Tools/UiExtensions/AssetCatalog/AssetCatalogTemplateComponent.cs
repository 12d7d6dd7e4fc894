/*
 * Start and each later enabling lead to Load, which cancels a pending release and, unless content
 * exists or is on its way, creates it under this object a little later. Disabling schedules
 * Release, so a window reopened within the delay keeps its content. The placeholder is on whenever
 * there is no finished instance.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Config;

namespace Voxmoor.Tools.UiExtensions.AssetCatalog;

/// <summary>
/// Stands for content that is built when its object is shown, and given back a moment after it was hidden. A texture widget on
/// the object shows meanwhile.
/// </summary>
public class AssetCatalogTemplateComponent : WidgetContainer
{
    private const long ReleaseDelayMilliseconds = 1000;

    private static readonly Log Log = Log.Get(typeof(AssetCatalogTemplateComponent), LogGroup.AssetCatalogs);

    /// <summary>
    /// Keeps OnEnabled from loading before OnStart, which loads by itself.
    /// </summary>
    private bool _started;
    /// <summary>
    /// Set while Load waits: _instance is still empty then, and a second call would build the
    /// content twice.
    /// </summary>
    private bool _loads;
    private ChildTask? _unloadTemplateTask;
    private SceneObject? _instance;

    /// <summary>
    /// Read only when loading begins, so a config set after the start takes effect at the next
    /// enabling.
    /// </summary>
    public AssetCatalogTemplateConfigBase? TemplateConfig { get; set; }

    public override string ToString() =>
        $"{TemplateConfig?.GetHashCode()} _instance:{_instance?.GetHashCode()} component: {GetHashCode()} " +
        $"{Transform.GetPath()} Thread:{Environment.CurrentManagedThreadId}";

    protected override void OnStart()
    {
        _started = true;
        Log.Debug(() => $"Start {this}");
        Load();
    }

    protected override void OnEnabled()
    {
        if (!_started)
            return;
        Log.Debug(() => $"OnEnable {this}");
        Load();
    }

    protected override void OnDisabled()
    {
        if (_started && _instance.Exists())
            _unloadTemplateTask = Core.Tasks.Tasks.Root.Schedule(Release, ReleaseDelayMilliseconds);
    }

    private async void Load()
    {
        // Must come before the check below, or a release still pending would destroy the instance
        // that is kept.
        _unloadTemplateTask?.Cancel();
        _unloadTemplateTask = null;
        if (TemplateConfig == null || _instance.Exists() || _loads)
        {
            Log.Debug(() => $"already has instance {this}");
            return;
        }

        var parent = GetComponent<Widget>();
        ShowPlaceholder(true);
        _loads = true;
        try
        {
            // Not in the frame in which the window opens.
            await Task.Yield();
            // The object may have been destroyed during the wait.
            if (!IsAlive)
                return;
            _instance = TemplateLibrary.Instantiate(TemplateConfig.Template, parent: SceneObject);
        }
        catch (Exception e)
        {
            // Nobody can await an async void method, so the failure ends here. The placeholder
            // stays, and the next enabling tries again.
            Log.Error($"Failed to load {this}", e);
            return;
        }
        finally
        {
            // Also runs on both early returns, which would otherwise block all later loads.
            _loads = false;
        }

        if (parent != null && _instance.GetComponent<Widget>() is { } widget)
        {
            widget.SetAnchor(parent);
            widget.Depth = parent.Depth;
        }

        ShowPlaceholder(false);
        Log.Debug(() => $"Loaded {this}");
    }

    private void Release()
    {
        ShowPlaceholder(true);
        Log.Debug(() => $"ReleaseInstance {this}");
        _instance.OrNull()?.Destroy();
        _instance = null;
    }

    private void ShowPlaceholder(bool show)
    {
        // Release runs after a delay, when this component may be gone already.
        if (IsAlive && GetComponent<TextureWidget>() is { } placeholder)
            placeholder.Enabled = show;
    }
}
