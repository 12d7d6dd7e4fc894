/*
 * Lists potion names with their colour and emblem in one table, so that the pictures built from it
 * agree with each other.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Items;

/// <summary>The colour and sign of every potion; bottles, thrown bottles and arrow tips share them.</summary>
internal static class Brews
{
    /// <summary>
    /// Sign is null for water, which has no emblem, so readers must check it before painting. The
    /// names are bare, without a prefix for the kind of item.
    /// </summary>
    public static readonly (string Name, int Color, Shape? Sign)[] All =
    [
        ("water", 0x5C90F8, null),
        ("luck", 0x319C18, Signs.Clover),
        ("regeneration", 0xEA2CAE, Signs.Heart),
        ("swiftness", 0xE85CF0, Signs.Sprint),
        ("fire_resistance", 0xF8C800, Signs.Flame),
        ("of_poison", 0x80DC10, Signs.Skull),
        ("healing", 0xFF5342, Signs.Plus),
        ("night_vision", 0x39D0F4, Signs.Eye),
        ("weakness", 0x2DB56A, Signs.Down),
        ("strength", 0x7364FF, Signs.Sword),
        ("slowness", 0xB09400, Signs.Snail),
        ("leaping", 0xFF9C57, Signs.Up),
        ("harming", 0x7A2828, Signs.Cross),
        ("water_breathing", 0x64A6FF, Signs.Bubbles),
        ("invisibility", 0x91F0A6, Signs.Ghost),
    ];
}
