using System.Runtime.InteropServices;

namespace GameEngine.Graphics;

/// <summary>Up to four bones that move a vertex, with weights that add up to 255.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public readonly record struct BoneWeight(
    byte Bone0, byte Bone1 = 0, byte Bone2 = 0, byte Bone3 = 0,
    byte Weight0 = 255, byte Weight1 = 0, byte Weight2 = 0, byte Weight3 = 0);
