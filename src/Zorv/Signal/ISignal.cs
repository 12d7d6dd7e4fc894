namespace Zorv.Signal;

// The kind of a signal decides which layer may publish it.

/// <summary>A small immutable record that one object publishes and any number of others observe.</summary>
public interface ISignal;

/// <summary>A request to open, close or do something; published by controllers.</summary>
public interface INavigationSignal : ISignal;

/// <summary>A notice that a model has changed; published by models.</summary>
public interface IModelUpdatedSignal : ISignal;

/// <summary>A request to play a sound; published by controllers, views and templates.</summary>
public interface IPlaySoundSignal : ISignal;

public interface IAppLifecycleSignal : INavigationSignal;

public interface ICommandSignal : INavigationSignal;

/// <summary>The answer to a command.</summary>
public interface ICommandCallbackSignal : INavigationSignal
{
    bool Success { get; }
}

/// <summary>Publishing it without any observer is not worth a warning.</summary>
public interface IOptionalSignal;
