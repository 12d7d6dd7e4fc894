/*
 * Makes the meshes of one armour skin, one for each entry of Joints. For each piece, Of takes the
 * fitted box from BoxOf, adds the ornaments that the skin has for that piece, and shifts both so
 * that the joint becomes the origin of the mesh. The numbers in the tables and helpers are texels
 * of the whole body, as in PersonRig. The name of the piece ties Joints, Ornaments, BoxOf and the
 * mesh names together, so renaming one means changing it in all of them.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using Voxmoor.Data.Pictures;
using static Voxmoor.Enums.ArmorSkinType;

namespace Voxmoor.Templates.Models;

/// <summary>
/// The pieces of armour, each around the joint of its limb, named like the body's armour renderers. Better looks carry
/// horns, crests and pads.
/// </summary>
public static class ArmourModels
{
    /// <summary>
    /// Each ornament takes its picture from the same corner, column 32 and row 0, whatever its
    /// shape or piece.
    /// </summary>
    private const int OrnamentX = 32;
    /// <summary>
    /// Taken off the growth of the left pieces: leggings grow by 0.5 on the right and 0.46 on the
    /// left, so their front faces don't share a plane.
    /// </summary>
    private const float LeftIsThinner = 0.04f;

    /// <summary>The joints that the pieces hang on, in texels of the whole body.</summary>
    private static readonly Dictionary<string, Vector3> Joints = new()
    {
        ["Helmet"] = PersonRig.HeadJoint,
        ["ChestPlate"] = PersonRig.ChestJoint,
        ["RightArm"] = PersonRig.RightArmJoint,
        ["LeftArm"] = PersonRig.LeftArmJoint,
        ["RightLeggings"] = PersonRig.RightLegJoint,
        ["LeftLeggings"] = PersonRig.LeftLegJoint,
        ["RightTopBoot"] = PersonRig.RightLegJoint,
        ["RightBottomBoot"] = PersonRig.RightLegJoint,
        ["LeftTopBoot"] = PersonRig.LeftLegJoint,
        ["LeftBottomBoot"] = PersonRig.LeftLegJoint,
    };

    /// <summary>
    /// Each tuple names the piece that carries the box, then its lowest corner, then its size. The
    /// corner is a place on the body, not an offset from the joint; Of takes the joint off later.
    /// </summary>
    private static readonly Dictionary<ArmorSkinType, (string Piece, float X, float Y, float Z, float W, float H, float D)[]> Ornaments = new()
    {
        [Traveler] = Brim(6.5f),
        [Fisherman] = Brim(7),
        [Hunter] = [.. Brim(6), ("Helmet", 4.5f, 30, -3, 1, 6, 3)],
        [Lord] = [Crest(2), .. Pads(2)],
        [Mistweave] = Pads(2),
        [Archon] = [.. Horns(4), .. Pads(3)],
        [Cyborg] = [("Helmet", 4.5f, 29, -1, 1, 6, 1), .. Pads(2)],
        [Quant] = [.. Ears(2, 1), .. Pads(2)],
        [Nano] = [Crest(1.5f)],
        [Gothic] = [.. Horns(5), .. Pads(2)],
        [Invader] = [.. Ears(1, 5)],
        [Aegis] = [Crest(4), .. Pads(3)],
        [Celestial] = [.. Wings(), .. Pads(2)],
        [Maya] = [.. Feathers(3)],
        [Aztek] = [.. Feathers(5), .. Pads(2)],
        [Sentinel] = [Crest(3), .. Pads(2)],
        [Guardian] = [.. Horns(3), .. Pads(3)],
        [Feline] = [.. Ears(3, 3)],
        [Warden] = [.. Horns(7), .. Pads(3)],
        [Imperium] = [.. Feathers(2), .. Ears(2, 2), .. Pads(3)],
        [BeeQueen] = [.. Ears(1, 6), .. Pads(2)],
    };

    /// <summary>
    /// A glow above zero swells each box by that much and adds "FX" to the mesh names, as in
    /// "HelmetFX". Models.Make finds single glowing pieces by these names.
    /// </summary>
    public static Mesh[] Of(ArmorSkinType skin, float glow = 0)
    {
        // A skin without an entry is allowed and gets the plain pieces.
        var ornaments = Ornaments.GetValueOrDefault(skin) ?? [];
        return
        [
            .. Joints.Select(joint =>
            {
                var (piece, origin) = joint;
                var builder = new BoxMeshBuilder(PersonLayout.UsedSize, PersonLayout.UsedSize);
                // The right arm spans y 12 to 24 and its joint lies at 22, so in the mesh it
                // reaches from -10 to 2 and turns around the shoulder.
                builder.Add(BoxOf(piece, glow), -origin);
                foreach (var (owner, x, y, z, w, h, d) in ornaments)
                {
                    // Ornaments grow by the glow alone, while the fitted boxes also have a growth
                    // of their own that keeps them off the body.
                    if (owner == piece)
                        builder.Add(new RigBox(new Vector3(x, y, z), new Vector3(w, h, d), OrnamentX, 0) { Grow = glow }, -origin);
                }

                return builder.Build(glow > 0 ? piece + "FX" : piece, skinned: false);
            }),
        ];
    }

    private static RigBox BoxOf(string piece, float glow)
    {
        // The last arm stands for LeftBottomBoot, the one joint not named above it; a new joint
        // without a case would get that boot's box too. The boots grow by 0.8 and 1, more than the
        // 0.5 of the leggings, which run down the whole leg and would otherwise cover them.
        var box = piece switch
        {
            "Helmet" => Box(-4, 24, 8, 8, 8, 0, 0, 1),
            "ChestPlate" => Box(-4, 12, 8, 12, 4, 16, 16, 0.9f),
            "RightArm" => Box(4, 12, 4, 12, 4, 40, 16, 0.7f),
            "LeftArm" => Box(-8, 12, 4, 12, 4, 40, 16, 0.7f),
            "RightLeggings" => Box(0, 0, 4, 12, 4, 0, 16, 0.5f),
            "LeftLeggings" => Box(-4, 0, 4, 12, 4, 0, 16, 0.5f),
            // Boots show the lower rows of a whole leg.
            "RightTopBoot" => Box(0, 3, 4, 3, 4, 16, 54, 0.8f),
            "LeftTopBoot" => Box(-4, 3, 4, 3, 4, 16, 54, 0.8f),
            "RightBottomBoot" => Box(0, 0, 4, 3, 4, 16, 57, 1),
            _ => Box(-4, 0, 4, 3, 4, 16, 57, 1),
        };
        // The pieces of both legs overlap between them: equally thick ones would flicker there.
        return piece.StartsWith("Left", StringComparison.Ordinal)
            ? box with { Mirrored = true, Grow = box.Grow + glow - LeftIsThinner }
            : box with { Grow = box.Grow + glow };
    }

    /// <summary>
    /// The depth is centred on z 0, so a box 4 deep runs from -2 to 2.
    /// </summary>
    private static RigBox Box(float x, float y, float w, float h, float d, int u, int v, float grow) =>
        new(new Vector3(x, y, -d / 2), new Vector3(w, h, d), u, v) { Grow = grow };

    /// <summary>Four boards around the head.</summary>
    private static (string, float, float, float, float, float, float)[] Brim(float reach) =>
    [
        ("Helmet", -reach, 29, 4.8f, 2 * reach, 0.8f, reach - 4.8f), ("Helmet", -reach, 29, -reach, 2 * reach, 0.8f, reach - 4.8f),
        .. Both("Helmet", 4.8f, 29, -4.8f, reach - 4.8f, 0.8f, 9.6f),
    ];

    /// <summary>
    /// The helmet's box ends at y 32 and grows by 1, so the first texel of the crest is hidden in
    /// it and exactly the given height shows.
    /// </summary>
    private static (string, float, float, float, float, float, float) Crest(float height) => ("Helmet", -0.75f, 32, -4, 1.5f, 1 + height, 7);

    /// <summary>
    /// Adds the twin on the other side of x 0. Its lowest corner is -x - w, not -x: a box from 2 to
    /// 3 gets a twin from -3 to -2.
    /// </summary>
    private static (string, float, float, float, float, float, float)[] Both(string piece, float x, float y, float z, float w, float h, float d) =>
        [(piece, x, y, z, w, h, d), (piece, -x - w, y, z, w, h, d)];

    /// <summary>
    /// A short stub at each side of the head carries a thinner upright part, which overlaps it by
    /// half a texel so that no gap shows.
    /// </summary>
    private static (string, float, float, float, float, float, float)[] Horns(float height) =>
        [.. Both("Helmet", 4.8f, 29, -1, 2, 2, 2), .. Both("Helmet", 5.8f, 30.5f, -1, 1.6f, height, 1.6f)];

    /// <summary>
    /// They begin half a texel below the grown helmet's top at 33; the added 0.5 makes up for that.
    /// </summary>
    private static (string, float, float, float, float, float, float)[] Ears(float width, float height) =>
        Both("Helmet", 2, 32.5f, -0.5f, width, 0.5f + height, 1.2f);

    private static (string, float, float, float, float, float, float)[] Wings() =>
        [.. Both("Helmet", 5, 28, -3, 0.8f, 4, 3), .. Both("Helmet", 5.2f, 30, -6, 0.8f, 5, 3)];

    /// <summary>
    /// The row is centred and falls off to both sides: three feathers have their middles at x -1.8,
    /// 0 and 1.8 and are 4, 5 and 4 high.
    /// </summary>
    private static (string, float, float, float, float, float, float)[] Feathers(int count) =>
        [
            .. Enumerable.Range(0, count)
                .Select(i => ("Helmet", (i - (count - 1) / 2f) * 1.8f - 0.75f, 32f, 2.5f, 1.5f, 5f - MathF.Abs(i - (count - 1) / 2f), 0.8f))
        ];

    /// <summary>
    /// The upper edge stays at 25.4, and a greater height reaches further down the arm: Pads(2)
    /// begin at 22.8, Pads(3) at 21.8. Both would put the two boxes on one piece, so each arm is
    /// written out.
    /// </summary>
    private static (string, float, float, float, float, float, float)[] Pads(float height) =>
        [("RightArm", 3.8f, 24 - height + 0.8f, -3.2f, 5.6f, height + 0.6f, 6.4f), ("LeftArm", -9.4f, 24 - height + 0.8f, -3.2f, 5.6f, height + 0.6f, 6.4f)];
}
