/*
 * Keeps the enchanting tables by chunklet and gives them pooled books, shown and opened by their
 * distance from the player. Add only records a table; Update takes books from the pool for the
 * tables of a chunklet, and Remove and ClearChunklet give them back. When the player enters
 * another block or a chunklet is updated, UpdateBooks decides anew for all books in use. Release
 * lets go of the player's events and hands the pool to the caller.
 */
using System.Collections.Concurrent;
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Entity;
using Voxmoor.View.Map;

namespace Voxmoor.Service.Map;

public class EnchantedTableBookSceneObjectService : IEnchantedTableBookSceneObjectService
{
    /// <summary>
    /// Squared like the distances it is compared with, which saves the root: 20 is about 4.5
    /// blocks, and the 36 below is 6 blocks.
    /// </summary>
    private const float MaxBookOpenStateSqrDistance = 20;
    private const float MaxBookVisibleSqrDistance = 36;
    private const int MaxEnchantmentBooksCount = 150;

    private readonly IPlayerController _playerController;
    private readonly SceneObjectPool<IEnchantedTableBookSceneObject> _pool;

    // By chunklet. The lists are never changed, only replaced.
    private readonly ConcurrentDictionary<Vector3i, EnchantmentBookData[]> _enchantmentTableBooks = new();
    /// <summary>
    /// Filled anew by each UpdateBooks and kept only to reuse its memory; between calls its content
    /// means nothing.
    /// </summary>
    private readonly List<(float Distance, EnchantmentBookData Book)> _shown = [];
    /// <summary>
    /// Counts tables that have a book, not all tables: Update raises it and PutToPool lowers it.
    /// </summary>
    private int _booksCount;

    public EnchantedTableBookSceneObjectService(IPlayerController playerController, ISceneObjectPoolFactory poolFactory)
    {
        _playerController = playerController;
        _pool = poolFactory.CreateEnchantedTableBookPool();
        playerController.TransformChanged += PlayerControllerOnTransformChanged;
        playerController.CameraModeChanged += PlayerControllerOnCameraModeChanged;
    }

    public IReadOnlyDictionary<Vector3i, EnchantmentBookData[]> EnchantmentTableBooks => _enchantmentTableBooks;

    /// <summary>
    /// Threads that collide can make these functions run again, so they only build arrays and
    /// change nothing else. A position that is already there gets the same array back, so adding it
    /// twice leaves one entry.
    /// </summary>
    public void Add(Vector3i chunkletPosition, Vector3i position) => _enchantmentTableBooks.AddOrUpdate(
        chunkletPosition, _ => [new EnchantmentBookData(position)],
        (_, books) => books.Any(book => book.Position == position) ? books : [.. books, new EnchantmentBookData(position)]);

    public void Remove(Vector3i position)
    {
        // Worked out from the position here, while Add is told the chunklet. Both must agree, or
        // the table isn't found.
        var chunklet = Chunklet.ToChunkletPosition(position);
        if (!_enchantmentTableBooks.TryGetValue(chunklet, out var books))
        {
            Log.Error($"Remove: Not found any books in chunklet: {chunklet} Dump books: {DumpBooks()}");
            return;
        }

        if (books.FirstOrDefault(book => book.Position == position) is not { } removed)
        {
            Log.Error($"Remove: Not found book with created game object on position: {position} Dump books: {DumpBooks()}");
            return;
        }

        PutToPool(removed);
        // The last table takes its key along, so that no empty array stays behind.
        if (books.Length == 1)
            _enchantmentTableBooks.TryRemove(chunklet, out _);
        else
            _enchantmentTableBooks[chunklet] = [.. books.Where(book => book != removed)];
    }

    public void ClearChunklet(Vector3i chunkletPosition)
    {
        if (!_enchantmentTableBooks.TryRemove(chunkletPosition, out var books))
            return;
        foreach (var book in books)
            PutToPool(book);
    }

    public void Update(Vector3i chunkletPosition)
    {
        if (!_enchantmentTableBooks.TryGetValue(chunkletPosition, out var books))
            return;
        foreach (var book in books)
        {
            // A chunklet may be updated again. Tables with a book keep it, and the count isn't
            // raised twice.
            if (book.SceneObject != null)
                continue;
            book.SceneObject = _pool.Get();
            book.SceneObject.Initialize(book.Position, Camera.Main?.Transform);
            _booksCount++;
        }

        // New books get their state at once instead of waiting for the player's next step into
        // another block.
        UpdateBooks(_playerController.Position);
    }

    public IList<IReleasable> Release()
    {
        _playerController.TransformChanged -= PlayerControllerOnTransformChanged;
        _playerController.CameraModeChanged -= PlayerControllerOnCameraModeChanged;
        _enchantmentTableBooks.Clear();
        _booksCount = 0;
        return [_pool];
    }

    private string DumpBooks() => string.Join(";", _enchantmentTableBooks.Values.SelectMany(books => books).Select(book => book.Position));

    private void PutToPool(EnchantmentBookData book)
    {
        // A table whose chunklet was not updated since it was added has no book, and must not
        // lower the count.
        if (book.SceneObject == null)
            return;
        _pool.Put(book.SceneObject);
        book.SceneObject = null;
        _booksCount--;
    }

    private void PlayerControllerOnTransformChanged(PlayerMove move)
    {
        if (move.ChangedBlock && _booksCount > 0)
            UpdateBooks(move.MoveData.WorldPosition);
    }

    private void PlayerControllerOnCameraModeChanged(Transform camera)
    {
        foreach (var book in _pool)
            book.SetCameraTransform(camera);
    }

    /// <summary>Shows the nearest ones, and opens those that are very near.</summary>
    private void UpdateBooks(Vector3 playerPosition)
    {
        _shown.Clear();
        foreach (var (_, books) in _enchantmentTableBooks)
        {
            foreach (var book in books)
            {
                if (book.SceneObject != null)
                    _shown.Add((Vector3.DistanceSquared((Vector3)book.Position, playerPosition), book));
            }
        }

        // The order matters only above the limit. Of 151 books the farthest one then has index 150
        // and is hidden.
        if (_shown.Count > MaxEnchantmentBooksCount)
            _shown.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        for (var i = 0; i < _shown.Count; i++)
        {
            var (distance, book) = _shown[i];
            // At 4 blocks (16) a book is shown and opens, at 5 (25) it is shown but closes, and at
            // exactly 6 (36) it is hidden.
            book.SceneObject!.Enable(
                distance < MaxBookVisibleSqrDistance && i < MaxEnchantmentBooksCount,
                distance < MaxBookOpenStateSqrDistance ? EnchantedBookSceneObjectState.Opening : EnchantedBookSceneObjectState.Closing);
        }
    }
}
