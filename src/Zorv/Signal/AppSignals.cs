namespace Zorv.Signal;

public record AppFocusChangedSignal(bool InFocus) : IAppLifecycleSignal
{
    public static readonly AppFocusChangedSignal Focused = new(true);
    public static readonly AppFocusChangedSignal Unfocused = new(false);

    /// <summary>Always one of the two shared instances.</summary>
    public static AppFocusChangedSignal Get(bool inFocus) => inFocus ? Focused : Unfocused;
}

/// <summary>The application is about to quit.</summary>
public record AppQuitSignal : IAppLifecycleSignal;

/// <summary>The language of the user interface has changed.</summary>
public record LanguageChangedSignal : IModelUpdatedSignal;
