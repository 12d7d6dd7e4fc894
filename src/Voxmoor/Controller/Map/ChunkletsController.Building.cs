/*
 * Turns marks on chunklets into new meshes. SetChunkletDirty queues a chunklet and starts a timer;
 * each tick takes a few from the queue and passes them to BuildChunklet, which has the builder
 * work in a task of the column. The result comes back through HandOver to OnBuilt, which shows it,
 * keeps it for a seam, drops it as outdated, or builds once more. The queue, the timer state and
 * the marks change only under _buildGate, while building and showing run outside it.
 */
using System.Diagnostics;
using Voxmoor.Model.Map;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Map;

// A chunklet is idle, waits in the queue, is being built, or is being built and already marked again. All changes between
// these states hold one lock.
public partial class ChunkletsController
{
    private const int DefaultBuildIntervalMilliseconds = 10;
    /// <summary>
    /// Limits how many builds one tick starts, not how many run at the same time.
    /// </summary>
    private const int MaxBuildsAtOnce = 5;
    private const int MaxBuildAttempts = 3;

    private readonly Lock _buildGate = new();
    private readonly Queue<IChunklet> _buildQueue = new();
    private readonly Timer _buildTimer;
    private bool _isTimerRunning;
    /// <summary>
    /// When builds were last counted, or when the timer was started, if that was later.
    /// </summary>
    private long _lastBuildTimestamp;

    /// <summary>
    /// Keeps only the strongest mark: a status that isn't above the waiting one changes nothing, so
    /// a chunklet marked many times before its build is built once.
    /// </summary>
    public void SetChunkletDirty(IChunklet chunklet, DirtyStatus dirtyStatus)
    {
        lock (_buildGate)
        {
            if (chunklet.IsDisposed)
            {
                Loggers.Map.Warn($"SetChunkletDirty ChunkletGO {chunklet.Position} was disposed");
                return;
            }

            if (dirtyStatus <= chunklet.QueuedDirtyStatus)
                return;
            // A chunklet that is being built checks its dirty flag when the build ends.
            if (chunklet.QueuedDirtyStatus == DirtyStatus.None && !chunklet.IsBuilding)
                _buildQueue.Enqueue(chunklet);
            chunklet.QueuedDirtyStatus = dirtyStatus;
            if (_isTimerRunning)
                return;
            _isTimerRunning = true;
            // Without this, the idle time before the start would count as missed intervals, and
            // the first tick would start the full number of builds.
            _lastBuildTimestamp = Stopwatch.GetTimestamp();
            _buildTimer.Change(DefaultBuildIntervalMilliseconds, DefaultBuildIntervalMilliseconds);
        }
    }

    public void ClearBuildQueue()
    {
        lock (_buildGate)
        {
            StopBuildTimer();
            _buildQueue.Clear();
            ForgetSeams();
            foreach (var chunklets in _chunkletsList.Values)
            {
                foreach (var chunklet in chunklets)
                {
                    // With the mark gone and IsBuilding false, the next SetChunkletDirty can queue
                    // the chunklet again.
                    chunklet.QueuedDirtyStatus = DirtyStatus.None;
                    chunklet.IsBuilding = false;
                }
            }
        }
    }

    private void BuildTimerOnElapsed()
    {
        try
        {
            for (var due = CountDueBuilds(); due > 0; due--)
            {
                if (TakeFromQueue() is not { } chunklet)
                    return;
                BuildChunklet(chunklet);
            }
        }
        catch (Exception e)
        {
            Log.Error("Failed to start a build", e);
        }
    }

    /// <summary>One for each interval: where timers tick more slowly, several start at once.</summary>
    private int CountDueBuilds()
    {
        lock (_buildGate)
        {
            var now = Stopwatch.GetTimestamp();
            // After 35 ms three builds are due, after 4 ms still one, and after 200 ms five
            // instead of twenty. The rest of a started interval is dropped, since the count begins
            // anew from now.
            var intervals = (int)(Stopwatch.GetElapsedTime(_lastBuildTimestamp, now).TotalMilliseconds
                / DefaultBuildIntervalMilliseconds);
            _lastBuildTimestamp = now;
            return MathU.Clamp(intervals, 1, MaxBuildsAtOnce);
        }
    }

    private IChunklet? TakeFromQueue()
    {
        lock (_buildGate)
        {
            // Entries can go stale while they wait, for example when their chunklet is disposed,
            // so they are checked here and skipped.
            while (_buildQueue.TryDequeue(out var chunklet))
            {
                if (!chunklet.IsDisposed && !chunklet.IsBuilding && chunklet.QueuedDirtyStatus != DirtyStatus.None)
                    return chunklet;
            }

            // Stopping under the same lock that guards queuing leaves no chunklet in the queue
            // without a running timer.
            StopBuildTimer();
            return null;
        }
    }

    private void StopBuildTimer()
    {
        _isTimerRunning = false;
        _buildTimer.Change(Timeout.Infinite, Timeout.Infinite);
    }

    /// <summary>
    /// Starts one build, either from the timer or straight from OnBuilt when the chunklet was
    /// marked meanwhile.
    /// </summary>
    private void BuildChunklet(IChunklet chunklet)
    {
        var column = _map.GetChunk((Vector2i)chunklet.Position);
        DirtyStatus status;
        int number;
        lock (_buildGate)
        {
            // The mark can be cleared between TakeFromQueue and this lock; the chunklet then gets
            // a full build.
            status = chunklet.QueuedDirtyStatus == DirtyStatus.None ? DirtyStatus.Dirty : chunklet.QueuedDirtyStatus;
            chunklet.QueuedDirtyStatus = DirtyStatus.None;
            // A column that waits for new cells is built when they have come.
            chunklet.IsBuilding = !column.IsStub && !chunklet.IsDisposed;
            if (!chunklet.IsBuilding)
                return;
            // OnBuilt compares this number with the latest one, so a result that a newer build has
            // overtaken is thrown away.
            number = ++chunklet.BuildNumber;
            // New light wouldn't fit a mesh that isn't shown yet.
            if (_seams.ContainsKey(chunklet) && status == DirtyStatus.LightDirty)
                status = DirtyStatus.Dirty;
        }

        chunklet.HasStubNeighbor = HasStubNeighbor(chunklet.Position);
        column.ExecLater(() =>
        {
            try
            {
                _chunkletBuilder.Build(this, chunklet, HandOver, onlyLight: status == DirtyStatus.LightDirty);
            }
            catch (Exception e)
            {
                Log.Error($"Failed to build chunklet {chunklet.Position}", e);
                // Null stands for a failed build and lets OnBuilt count the attempt. Without it,
                // IsBuilding would stay set and later marks would never lead to a build.
                HandOver(null);
            }
        });

        // Not a task of the column: when that ends, the data still have to go back to their pool.
        void HandOver(IMeshData? meshData) => Tasks.Root.ExecInMain(
            () => OnBuilt(chunklet, meshData, number), immediate: status == DirtyStatus.PriorityDirty);
    }

    private bool HasStubNeighbor(Vector3i position)
    {
        foreach (var direction in Vector3i.HorizontalDirections)
        {
            if (_map.GetChunkletData(position + direction).IsStub)
                return true;
        }

        return false;
    }

    private void OnBuilt(IChunklet chunklet, IMeshData? meshData, int number)
    {
        if (chunklet.IsDisposed || chunklet.BuildNumber != number)
        {
            // Nobody else will take this mesh, so it is disposed here.
            meshData?.Dispose();
            return;
        }

        chunklet.FailedBuilds = meshData == null ? chunklet.FailedBuilds + 1 : 0;
        // The first and second failures in a row lead to another attempt. The third goes on to
        // Show with null, and further failures aren't repeated until a build succeeds and sets the
        // count to 0.
        var isTriedAgain = chunklet.FailedBuilds is > 0 and < MaxBuildAttempts;
        var isKept = !isTriedAgain && TryKeepForSeam(chunklet, meshData);
        var isSet = isKept || (!isTriedAgain && Show(chunklet, meshData));
        bool isMarkedAgain;
        lock (_buildGate)
        {
            // The build has failed, or new light didn't fit the old mesh.
            if (!isSet && chunklet.QueuedDirtyStatus < DirtyStatus.Dirty)
                chunklet.QueuedDirtyStatus = DirtyStatus.Dirty;
            isMarkedAgain = chunklet.QueuedDirtyStatus != DirtyStatus.None;
            // IsBuilding stays set when another build follows at once, so SetChunkletDirty doesn't
            // queue the chunklet a second time.
            chunklet.IsBuilding = isMarkedAgain;
        }

        if (isMarkedAgain)
            BuildChunklet(chunklet);
        // For a kept mesh ChunkletBuilt has to wait until its seam is shown; ShowReadySeams raises
        // it then.
        if (isKept)
            ShowReadySeams();
        else if (isSet)
            ChunkletBuilt?.Invoke(chunklet.Position);
    }

    /// <summary>
    /// Returns false if the chunklet refuses the mesh, which makes OnBuilt ask for a full build.
    /// </summary>
    private bool Show(IChunklet chunklet, IMeshData? meshData)
    {
        if (chunklet.ChunkletGO == null)
            chunklet.SetChunkletSceneObject(_chunkletSceneObjectFactory.CreateChunkletSceneObject(chunklet));
        // After the last failed attempt the old mesh stays, or the place stays empty: waiting for it would never end.
        if (meshData == null && chunklet.IsBuilt)
            return true;
        if (!chunklet.TrySetMesh(meshData ?? MeshData.Empty))
            return false;
        // Comes after the mesh is set, since UpdateMaterials reads the material types from the
        // scene object.
        if (_map.GetChunk((Vector2i)chunklet.Position) is { IsStub: false } column)
            UpdateMaterials(column, chunklet);
        _books?.Update(chunklet.Position);
        return true;
    }
}
