namespace GameEngine.Diagnostics;

/// <summary>Runs callbacks of components and handlers so that one failing callback never stops the others.</summary>
public static class Guard
{
    public static void Run<T>(T subject, Action<T> call) where T : class
    {
        try
        {
            call(subject);
        }
        catch (Exception e)
        {
            EngineConsole.Exception(e, subject.ToString() ?? "");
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
