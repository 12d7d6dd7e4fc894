using System.Numerics;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;

namespace Showcase.Pages;

/// <summary>The interface's letters, and a text in each offered language.</summary>
internal static class TextPages
{
    private const string Pangram = "The quick brown fox jumps over the lazy dog. 0123456789 (50%) & more!";

    [ShowcasePage("text-sizes")]
    public static void Sizes(Stage stage)
    {
        var root = Interface.Create(stage);
        var y = 232f;
        foreach (var size in new[] { 8, 10, 12, 14, 16, 20, 24, 32, 44 })
        {
            var label = Add(root, Pangram, size, ref y);
            if (size >= 32)
                label.Text = "Voxmoor Forge 1234";
        }

        Add(root, "ABCDEFGHIJKLMNOPQRSTUVWXYZ ÆŒØÐÞẞ ÄÖÜÅÉÈÊÇŞĞİ", 16, ref y);
        Add(root, "abcdefghijklmnopqrstuvwxyz æœøðþß äöüåéèêçşğı", 16, ref y);
        Add(root, "АБВГДЕЖЗИЙКЛМНОПРСТУФХЦЧШЩЪЫЬЭЮЯ ЄІЇҐЁ", 16, ref y);
        Add(root, "абвгдежзийклмнопрстуфхцчшщъыьэюя єіїґё", 16, ref y);
        Add(root, "!\"#$%&'()*+,-./:;<=>?@[\\]^_`{|}~ ¡¿§©®°±·×÷№€£¥¢ “”„‘’‚«»‹›…–—•™", 16, ref y);
        Add(root, "←→↑↓▲▼◀▶★☆♥✓✔✕✖■□●○☠🗡➥ ≠≤≥∞≈", 16, ref y);
        Add(root, "Bold titles: Crafting Table, Owned Rooms 12/30", 20, ref y).Bold = true;
        Add(root, "Bold titles: Crafting Table, Owned Rooms 12/30", 14, ref y).Bold = true;
    }

    [ShowcasePage("languages")]
    public static void Languages(Stage stage)
    {
        var root = Interface.Create(stage);
        var y = 228f;
        foreach (var text in new[]
        {
            "Build a house, plant a garden and invite your friends.",
            "Збудуй дім, посади сад і запроси друзів. Ґанок, їжак, є!",
            "Baue ein großes Haus, pflanze Bäume und lade Freunde ein.",
            "Construye una casa, planta un jardín. ¿Vienes mañana?",
            "Construis une maison, plante un jardin, invite tes amis : ça plaît à Noël !",
            "建造房屋，种植花园，邀请你的朋友。",
            "Bygg ett hus, plantera en trädgård och bjud in vänner på ön.",
            "家を建てて、庭に花を植えて、友だちを招待しよう。",
            "집을 짓고 정원을 가꾸고 친구를 초대하세요.",
            "Costruisci una casa, pianta un giardino: così è più bello!",
            "Constrói uma casa, planta um jardim. A construção não pára!",
            "Построй дом, посади сад и позови друзей. Подъём, ёлка, щит, объявление.",
            "Bir ev inşa et, ağaç dik, çiçeklere su ver. İyi oyunlar, ışık!",
            "בנה בית, שתול 12 עצים והזמן חברים.",
            "ابنِ بيتًا وازرع 12 شجرة وادعُ أصدقاءك.",
            "สร้างบ้าน ปลูกสวน และชวนเพื่อนของคุณ",
        })
        {
            Add(root, text, 18, ref y);
        }
    }

    private static Label Add(UiRoot root, string text, int size, ref float y)
    {
        var label = new SceneObject("Text", root.SceneObject).AddComponent<Label>();
        label.Pivot = WidgetPivot.TopLeft;
        label.Overflow = LabelOverflow.ResizeFreely;
        label.FontSize = size;
        label.Text = text;
        label.Transform.LocalPosition = new Vector3(-410, y, 0);
        y -= MathF.Ceiling(size * 1.45f);
        return label;
    }
}
