using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Timing;
using Testables.Impl;
using Voxmoor.Service.NativeAds;
using Voxmoor.View.Map;

namespace Voxmoor.Ads.Posters;

/// <summary>Fills the boards in the world with the game's own posters, and changes a poster only while the player looks elsewhere.</summary>
public sealed class PosterBoards(IPosterSource posters, IEngineEventService engineEvents) : INativeAdsSupplier
{
    private const float SecondsEach = 45;

    private readonly HashSet<AdPlane> _planes = [];
    private readonly Queue<AdPlane> _due = [];
    private float _nextChange;

    public Camera? Camera { private get; set; }

    /// <summary>The game's own posters collect nothing about the player.</summary>
    public void GrantConsent()
    {
    }

    public void Initialize(NativeAdsSettings settings)
    {
        _nextChange = FrameTime.Time + SecondsEach;
        engineEvents.Update += ChangeUnseen;
    }

    public void Serve(AdPlane plane)
    {
        _planes.Add(plane);
        ShowNext(plane);
    }

    public void Shutdown()
    {
        engineEvents.Update -= ChangeUnseen;
        _planes.Clear();
        _due.Clear();
    }

    private void ChangeUnseen()
    {
        // One board a frame: its next picture may have to be read first.
        if (_due.TryDequeue(out var due) && due.IsActiveAndEnabled && IsBehindCamera(due))
            ShowNext(due);
        if (FrameTime.Time < _nextChange)
            return;
        _nextChange = FrameTime.Time + SecondsEach;
        _planes.RemoveWhere(static plane => !plane.IsActiveAndEnabled);
        foreach (var plane in _planes)
            _due.Enqueue(plane);
    }

    // The player's camera is made anew when he changes his point of view.
    private bool IsBehindCamera(AdPlane plane) => (Camera.OrNull() ?? Camera.Main)?.WorldToViewportPoint(plane.Transform.Position).Z < 0;

    private void ShowNext(AdPlane plane)
    {
        if (posters.Next() is { } poster)
            plane.Show(poster.Picture, poster.Title);
        else
            plane.ReportChannelEmpty();
    }
}
