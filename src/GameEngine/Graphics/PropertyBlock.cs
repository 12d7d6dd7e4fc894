/*
 * Keeps its entries in three parallel arrays, where one index stands for the id, the vector and
 * the texture, and only the first Count places are valid. Floats and colours are stored as
 * vectors, and names are turned into ids first. Lookups go through IndexOf, which scans the ids in
 * turn. Each real change raises Version, so a reader can compare numbers to learn whether its copy
 * is stale.
 */
using System.Numerics;
using GameEngine.Maths;

namespace GameEngine.Graphics;

/// <summary>
/// A few shader values by name or number. A renderer's own block changes how this one object looks while it shares its
/// material with others. Values that the shader doesn't know are ignored.
/// </summary>
public sealed class PropertyBlock
{
    private int[] _ids = new int[4];
    private Vector4[] _values = new Vector4[4];
    private Texture?[] _textures = new Texture?[4];

    public int Count { get; private set; }

    public bool IsEmpty => Count == 0;

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; }

    /// <summary>
    /// The number sits in X, where GetFloat reads it back.
    /// </summary>
    public void SetFloat(int id, float value) => SetVector(id, new Vector4(value, 0, 0, 0));

    public void SetFloat(string name, float value) => SetFloat(ShaderProperty.ToId(name), value);

    public void SetInt(string name, int value) => SetFloat(name, value);

    public void SetColor(int id, Color value) => SetVector(id, value.ToVector4());

    public void SetColor(string name, Color value) => SetColor(ShaderProperty.ToId(name), value);

    public void SetVector(string name, Vector4 value) => SetVector(ShaderProperty.ToId(name), value);

    public void SetVector(int id, Vector4 value)
    {
        var index = IndexOf(id);
        if (index < 0)
            index = Add(id);
        else if (_values[index] == value && _textures[index] == null)
            return;
        _values[index] = value;
        // An entry set to a vector stops being a texture, and GetTexture then gives null for it.
        _textures[index] = null;
        Version++;
    }

    public void SetTexture(string name, Texture? texture) => SetTexture(ShaderProperty.ToId(name), texture);

    /// <summary>None takes the entry away, so that the material's own texture shows again.</summary>
    public void SetTexture(int id, Texture? texture)
    {
        if (texture == null)
        {
            Remove(id);
            return;
        }

        var index = IndexOf(id);
        if (index < 0)
            index = Add(id);
        else if (_textures[index] == texture)
            return;
        _textures[index] = texture;
        Version++;
    }

    public float GetFloat(int id) => TryGet(id, out var value) ? value.X : 0;

    public Color GetColor(int id, Color missing = default) => TryGet(id, out var value) ? Color.FromVector4(value) : missing;

    public Vector4 GetVector(int id, Vector4 missing = default) => TryGet(id, out var value) ? value : missing;

    public Texture? GetTexture(int id)
    {
        var index = IndexOf(id);
        return index < 0 ? null : _textures[index];
    }

    public void Remove(int id)
    {
        var index = IndexOf(id);
        if (index < 0)
            return;
        // The last entry fills the gap, so the order isn't kept: with 3 entries, removing index 0
        // moves entry 2 there and leaves a Count of 2. Removing the last one copies it onto
        // itself.
        Count--;
        _ids[index] = _ids[Count];
        _values[index] = _values[Count];
        _textures[index] = _textures[Count];
        // Lets go of the texture, which the unused place would otherwise keep in memory.
        _textures[Count] = null;
        Version++;
    }

    public void Clear()
    {
        if (Count == 0)
            return;
        Array.Clear(_textures, 0, Count);
        Count = 0;
        Version++;
    }

    public void CopyFrom(PropertyBlock other)
    {
        // After this no id is present, so the entries can be added without looking for duplicates.
        Clear();
        for (var i = 0; i < other.Count; i++)
        {
            var index = Add(other._ids[i]);
            _values[index] = other._values[i];
            _textures[index] = other._textures[i];
        }

        // Add leaves Version alone, so it is raised here, even when both blocks were empty.
        Version++;
    }

    /// <summary>Makes the device read everything again.</summary>
    internal void Touch() => Version++;

    internal bool TryGet(int id, out Vector4 value)
    {
        var index = IndexOf(id);
        value = index < 0 ? default : _values[index];
        return index >= 0;
    }

    /// <summary>
    /// Places from Count on may still hold old ids, so the search stops before them.
    /// </summary>
    private int IndexOf(int id) => _ids.AsSpan(0, Count).IndexOf(id);

    /// <summary>
    /// Appends without checking for the id, so callers look it up first. The arrays grow together,
    /// from 4 places to 8 at the fifth entry, to keep the indices in step.
    /// </summary>
    private int Add(int id)
    {
        if (Count == _ids.Length)
        {
            Array.Resize(ref _ids, Count * 2);
            Array.Resize(ref _values, Count * 2);
            Array.Resize(ref _textures, Count * 2);
        }

        _ids[Count] = id;
        _textures[Count] = null;
        return Count++;
    }
}
