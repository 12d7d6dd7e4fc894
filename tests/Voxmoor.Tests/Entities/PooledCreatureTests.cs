/*
 * Checks that a creature's view, once returned to the pool, shows no trace of its former use. For
 * each mob view the look of a plain creature is written down as lines of text, the view is used
 * for a striking one and pooled, and the plain look is taken again. The same is done after damage
 * and death. Differences are gathered over all kinds and reported together at the end.
 */
using GameEngine.Graphics;
using Voxmoor.Data;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;
using Xunit;

namespace Voxmoor.Tests.Entities;

public class PooledCreatureTests
{
    /// <summary>The second creature's record says nothing of what the first one's did.</summary>
    [Fact]
    public void AViewFromThePoolLooksLikeANewOne()
    {
        using var log = new LogCapture();
        using var menagerie = new Menagerie();
        var leftOver = new List<string>();
        foreach (var kind in Menagerie.Kinds.Where(kind => kind.IsAssignableTo(typeof(MobEntityView))))
        {
            var view = menagerie.Make(kind);
            var fresh = LookOfAPlainOne(menagerie, view);
            view.OnPutToPool();
            menagerie.Begin(view, Eventful());
            menagerie.Frames(20, 100);
            Compare("left");
            // Compare has left the view in use with the plain record, so it is a plain creature
            // that is hurt and dies here.
            view.VisualizeDamage(GameEngine.Maths.Color.White);
            ((IMobEntityView)view).Die(view.MapEntity.Position);
            menagerie.Frames(20, 100);
            Compare("died");
            view.Destroy();

            void Compare(string end)
            {
                view.OnPutToPool();
                // Only lines that the fresh look did not have are kept, so a failure names the
                // part and how it looks now.
                leftOver.AddRange(LookOfAPlainOne(menagerie, view).Except(fresh).Select(line => $"{kind.Name} after one that {end}: {line}"));
            }
        }

        Assert.True(leftOver.Count == 0, string.Join('\n', leftOver));
    }

    private static pMapEntity Eventful()
    {
        // Sets the traits that can change a look, so that each has a chance to leave something
        // behind.
        var record = Menagerie.Record();
        (record.IsBurning, record.IsCharged, record.IsSheared, record.MobAnimation) = (true, true, true, pMobAnimation.Swelling);
        (record.OwnerId, record.Name, record.Level) = (7, "Rex", 3);
        (record.Color, record.Maturity, record.Metadata, record.IsInLove, record.IsHungry) = (5, 1, 1, true, true);
        record.StatusEffects = new() { StatusEffects = { new pStatusEffect { Type = pStatusEffectType.Invisibility } } };
        record.Inventory = new() { ItemStacks = { new pItemStack { Item = new pItem { Type = Ids.SaddleId }, Size = 1 } } };
        return record;
    }

    /// <summary>
    /// Takes in the added colour as well, with white standing for none set.
    /// </summary>
    private static string ColorOf(Renderer part) =>
        $"{part.GetColor()} {part.Properties.GetColor(ShaderProperty.AddColor, GameEngine.Maths.Color.White)}";

    private static List<string> LookOfAPlainOne(Menagerie menagerie, MapEntityView view)
    {
        var record = Menagerie.Record();
        // The colour is removed from the record altogether, so the view must fall back by itself
        // and cannot keep the previous one.
        record.ClearColor();
        menagerie.Begin(view, record);
        menagerie.Frames(2);
        var root = view.Obj.Transform.Transform;
        // Inactive parts are included, but described only as hidden: an old texture on a part that
        // nobody sees does not count as a difference.
        var parts = root.SceneObject.GetComponentsInChildren<Renderer>(true).Select(part => part.Enabled && part.SceneObject.ActiveInHierarchy
            ? $"{part.SceneObject.Name} shown as {part.SharedMaterial?.Name} with {part.GetTexture()?.Name} in {ColorOf(part)}, shadow {part.CastsShadows}"
            : $"{part.SceneObject.Name} hidden");
        var mob = (MobEntityView)view;
        return [$"size {root.LocalScale}, {root.Find("Model")!.LocalScale}", $"named {mob.NickCanBeShown}", $"{mob.Mob.ActiveParticles}", .. parts];
    }
}
