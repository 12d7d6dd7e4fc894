using GameEngine.Loop;
using GameEngine.Scene;

namespace Testables.Impl;

/// <summary>Connects the event service with the engine for as long as its object lives.</summary>
internal sealed class EngineEventBridge(EngineEventService service) : Component
{
    protected override void OnCreated()
    {
        GameLoop.Updated += service.RaiseUpdate;
        GameLoop.LateUpdated += service.RaiseLateUpdate;
        GameLoop.AddTo<Stages.Layout>(service.RaiseDrawGizmos);
        GameLoop.AddTo<Stages.Layout>(service.RaisePreRender);
        GameLoop.AddTo<Stages.EndOfFrame.Routines>(service.RaisePostRender);
        Application.FocusChanged += service.RaiseFocus;
        Application.PauseChanged += service.RaisePause;
        Application.Quitting += service.RaiseQuit;
    }

    protected override void OnDestroyed()
    {
        GameLoop.Updated -= service.RaiseUpdate;
        GameLoop.LateUpdated -= service.RaiseLateUpdate;
        GameLoop.RemoveFrom<Stages.Layout>(service.RaiseDrawGizmos);
        GameLoop.RemoveFrom<Stages.Layout>(service.RaisePreRender);
        GameLoop.RemoveFrom<Stages.EndOfFrame.Routines>(service.RaisePostRender);
        Application.FocusChanged -= service.RaiseFocus;
        Application.PauseChanged -= service.RaisePause;
        Application.Quitting -= service.RaiseQuit;
    }
}
