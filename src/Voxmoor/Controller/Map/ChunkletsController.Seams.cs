/*
 * Holds back the new meshes of chunklets that share a changed border until all of them can be
 * shown together. A caller uses BeginBorderChange before it marks the chunklets dirty and hands
 * the returned list to EndBorderChange afterwards. Meanwhile OnBuilt gives finished meshes to
 * TryKeepForSeam, and ShowReadySeams shows them when nothing is pending or the time is up. Seams
 * that meet in a chunklet are merged by Join. _buildGate guards all of this state.
 */
using System.Diagnostics;
using Voxmoor.Model.Map;

namespace Voxmoor.Controller.Map;

// Where a block at a border comes or goes, one chunklet gains the face that the other loses. Their new meshes are shown in the
// same frame: one after the other, they would let the player look through the ground for a moment.
public partial class ChunkletsController
{
    // Where blocks change all the time, meshes are shown after this time even if a neighbour isn't ready.
    private const int MaxSeamMilliseconds = 2000;

    /// <summary>
    /// Each member points to its seam, so one seam appears under several keys and loops over the
    /// values need Distinct. A chunklet belongs to one seam at most.
    /// </summary>
    private readonly Dictionary<IChunklet, Seam> _seams = [];

    private sealed class Seam
    {
        public HashSet<IChunklet> Chunklets { get; } = [];
        public Dictionary<IChunklet, IMeshData> Meshes { get; } = [];
        public long Since { get; } = Stopwatch.GetTimestamp();

        /// <summary>Changes whose chunklets haven't been marked yet.</summary>
        public int PendingChanges { get; set; }

        /// <summary>
        /// Reads build states that other threads change, so the caller has to hold _buildGate.
        /// Without PendingChanges, a seam would seem ready before its chunklets are even marked.
        /// </summary>
        public bool IsReady => Stopwatch.GetElapsedTime(Since).TotalMilliseconds > MaxSeamMilliseconds
            || (PendingChanges == 0 && Chunklets.All(chunklet => !chunklet.IsBuilding && chunklet.QueuedDirtyStatus == DirtyStatus.None));
    }

    /// <summary>
    /// Returns the chunklet of the block first, followed by the loaded neighbours it touches, or an
    /// empty list if the block lies inside its chunklet or no such neighbour is loaded.
    /// </summary>
    public IReadOnlyList<IChunklet> BeginBorderChange(Vector3i worldPosition)
    {
        var own = Chunklet.ToChunkletPosition(worldPosition);
        List<IChunklet>? chunklets = null;
        foreach (var direction in Vector3i.Directions)
        {
            if (Chunklet.ToChunkletPosition(worldPosition + direction) is var position && position != own
                && _map.GetChunkletData(position) is { IsStub: false, IsDisposed: false } neighbour)
            {
                (chunklets ??= [_map.GetChunkletData(own)]).Add(neighbour);
            }
        }

        if (chunklets == null)
            return [];
        lock (_buildGate)
        {
            // The block's own chunklet may already wait in a seam; this change then joins it and
            // extends it.
            var seam = _seams.GetValueOrDefault(chunklets[0]) ?? new Seam();
            seam.PendingChanges++;
            foreach (var chunklet in chunklets)
                Join(seam, chunklet);
        }

        return chunklets;
    }

    public void EndBorderChange(IReadOnlyList<IChunklet> chunklets)
    {
        lock (_buildGate)
        {
            // The first entry is enough to find the seam, as all entries were joined to the same
            // one. If it has been shown or forgotten meanwhile, there is nothing to count down.
            if (chunklets.Count > 0 && _seams.TryGetValue(chunklets[0], out var seam) && seam.PendingChanges > 0)
                seam.PendingChanges--;
        }
    }

    /// <summary>
    /// Needs _buildGate. If the chunklet is in another seam, that one is absorbed whole: with one
    /// pending change on each side, the merged seam waits for two calls of EndBorderChange.
    /// </summary>
    private void Join(Seam seam, IChunklet chunklet)
    {
        if (_seams.TryGetValue(chunklet, out var other) && other != seam)
        {
            seam.PendingChanges += other.PendingChanges;
            foreach (var (member, meshData) in other.Meshes)
                seam.Meshes[member] = meshData;
            foreach (var member in other.Chunklets)
            {
                seam.Chunklets.Add(member);
                _seams[member] = seam;
            }
        }

        seam.Chunklets.Add(chunklet);
        _seams[chunklet] = seam;
    }

    /// <summary>Only what takes faces away has to wait: new light, or a first mesh, leaves no hole.</summary>
    private bool TryKeepForSeam(IChunklet chunklet, IMeshData? meshData)
    {
        // A failed build, a first mesh, or one with colours but no vertices is left to Show at
        // once.
        if (meshData == null || chunklet.ChunkletGO is not { IsEmpty: false } || meshData is { Vertices.Count: 0, Colors.Count: > 0 })
            return false;
        lock (_buildGate)
        {
            if (!_seams.TryGetValue(chunklet, out var seam))
                return false;
            // The chunklet was built again while its seam waited, so the earlier mesh will never
            // be shown.
            if (seam.Meshes.Remove(chunklet, out var outdated))
                outdated.Dispose();
            // From here on the seam owns the mesh, until it is shown or disposed.
            seam.Meshes[chunklet] = meshData;
            return true;
        }
    }

    private void ShowReadySeams()
    {
        List<Seam>? ready = null;
        lock (_buildGate)
        {
            if (_seams.Count == 0)
                return;
            foreach (var seam in _seams.Values.Distinct())
            {
                if (seam.IsReady)
                    (ready ??= []).Add(seam);
            }

            foreach (var seam in ready ?? [])
            {
                // Taken out before anything is shown, so a border change from now on starts a new
                // seam.
                foreach (var chunklet in seam.Chunklets)
                    _seams.Remove(chunklet);
            }
        }

        // Runs outside the lock, so neither Show nor the listeners of ChunkletBuilt hold up
        // threads that mark chunklets.
        foreach (var seam in ready ?? [])
        {
            foreach (var (chunklet, meshData) in seam.Meshes)
            {
                if (chunklet.IsDisposed)
                    meshData.Dispose();
                else
                    Show(chunklet, meshData);
            }

            // Raised only after all meshes of the seam are in place, so a listener never finds
            // half of a border updated.
            foreach (var chunklet in seam.Meshes.Keys)
                ChunkletBuilt?.Invoke(chunklet.Position);
        }
    }

    /// <summary>
    /// Called by ClearBuildQueue, which holds the lock. The kept meshes have no other owner left
    /// and must be disposed before the table is emptied.
    /// </summary>
    private void ForgetSeams()
    {
        foreach (var seam in _seams.Values.Distinct())
        {
            foreach (var meshData in seam.Meshes.Values)
                meshData.Dispose();
        }

        _seams.Clear();
    }
}
