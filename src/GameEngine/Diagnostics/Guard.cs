using System.Runtime.CompilerServices;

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

    /// <summary>For a task that nobody awaits: its exception is reported at once, not when the task is collected.</summary>
    public static void Forget(this Task task, [CallerMemberName] string source = "") => task.ContinueWith(
        failed => EngineConsole.Exception(failed.Exception!.GetBaseException(), source),
        CancellationToken.None, TaskContinuationOptions.OnlyOnFaulted | TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);

    /// <summary>A stopped timer whose callback can't end the process.</summary>
    public static Timer Timer(Action call) => new(_ => Run(call));

    /// <summary>From now on, exceptions that escape on any thread or in any task are reported too.</summary>
    public static void WatchProcess()
    {
        AppDomain.CurrentDomain.UnhandledException -= OnUnhandled;
        AppDomain.CurrentDomain.UnhandledException += OnUnhandled;
        TaskScheduler.UnobservedTaskException -= OnUnobserved;
        TaskScheduler.UnobservedTaskException += OnUnobserved;
    }

    private static void OnUnhandled(object sender, UnhandledExceptionEventArgs e)
    {
        if (e.ExceptionObject is Exception exception)
            EngineConsole.Exception(exception, $"Thread {Thread.CurrentThread.Name}");
    }

    private static void OnUnobserved(object? sender, UnobservedTaskExceptionEventArgs e)
    {
        if (e.Exception.GetBaseException() is not OperationCanceledException and var exception)
            EngineConsole.Exception(exception, "Unobserved task");
    }
}
