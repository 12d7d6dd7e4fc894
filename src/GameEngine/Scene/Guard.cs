using GameEngine.Platform;

namespace GameEngine.Scene;

/// <summary>Runs callbacks of components and handlers so that one failing callback never stops the others.</summary>
public static class Guard
{
    public static void Run(Component component, Action<Component> call)
    {
        try
        {
            call(component);
        }
        catch (Exception e)
        {
            EngineConsole.Exception(e, component.ToString());
        }
    }

    public static void Run(Action call, string? source = null)
    {
        try
        {
            call();
        }
        catch (Exception e)
        {
            EngineConsole.Exception(e, source ?? call.Method.DeclaringType?.Name ?? "");
        }
    }
}
