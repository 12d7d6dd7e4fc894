/*
 * Supplies the texts from which developers pick chat commands. Ready holds whole commands and
 * headings, and a name in braces there is a key of ById, whose entries are the values that can
 * stand in its place. Templates holds beginnings that still need a value typed. The lists are
 * built once, when the class is first used, and Clean takes the server tag out of those that
 * contain it.
 */
namespace Module.Chat.ChatCommandHelper;

/// <summary>
/// What developers can pick instead of typing. After "[" or "#" stands a comment; a name in braces stands for a value out of
/// another list.
/// </summary>
public static class ChatCommandLists
{
    /// <summary>
    /// Starts with "[", so all that follows it in an entry is a comment and not part of the
    /// command.
    /// </summary>
    private const string Pink = "[FF9EDF]#";
    /// <summary>
    /// Marks entries that lead on to another list. It stands after the braced name and also begins
    /// with "[", so it does not become part of the command.
    /// </summary>
    private const string More = "[FF0000]➥[-]";
    /// <summary>
    /// An entry that begins with this is comment from its first character: a heading between
    /// commands, with nothing to run.
    /// </summary>
    private const string Head = "[0066FF]#";
    /// <summary>
    /// Clean removes every occurrence, so a doubled tag disappears as well. It has to go before the
    /// texts are used, or a heading would not start with "[" and a command not with "/".
    /// </summary>
    private const string MultiplayerOnly = "!MP!";

    /// <summary>Without a value they make no sense, so only completion offers them.</summary>
    public static readonly string[] Templates = ["/giveme ", "/teleport "];

    /// <summary>
    /// Doubled braces in these interpolated strings come out as single ones, while single braces
    /// insert a constant. The weather line thus becomes "/weather {weather}" followed by the arrow.
    /// Each name left in braces needs a key of the same spelling in ById, so rename both together.
    /// The order matters to the reader, since a heading belongs to the commands after it.
    /// </summary>
    public static readonly string[] Ready = Clean(
        $"/g {Pink}god, bless and status clear", $"/logger off {Pink}no more log lines", $"/logger on {Pink}log lines again",
        $"/give me 64 383 {{spawn_egg}} {More} {Pink}spawn egg", $"/give me {{give_me}} {More}", $"/spawn {{spawn}} {More} {Pink}calls mobs",
        $"/add {{add}} {More} {Pink}chat/system messages & top notifications", $"!MP!/coins {Pink}10000 coins",
        $"{Head}teleport and time", $"!MP!/teleport 69 -79 {Pink}mansion", "/set time day", "/set time night",
        $"{Head}lives/hunger/status", $"/god {Pink}nothing hurts", $"/nogod {Pink}things hurt again", $"/heal 4 {Pink}two hearts", $"/eat {Pink}no more hunger",
        $"/bless {Pink}good effects", $"/status all {Pink}every effect", $"/status clear {Pink}no effects",
        $"{Head}inventory", $"/clear inventory {Pink}throws all away", $"/fill inventory {Pink}one of many blocks",
        $"{Head}packs",
        $"/fighter pack {Pink}armour, sword and bow",
        $"/builder pack {Pink}stone, torches and tools",
        $"/tile pack {Pink}furnaces, chests and such",
        $"/tools pack {Pink}all tools", $"/electric {Pink}wires and switches", $"/brewing potions {Pink}all potions", $"/splash potions {Pink}all to throw",
        $"/weather {{weather}} {More}", $"/thunderbolt {Pink}where you look", $"/show barriers {Pink}makes them visible", $"/hide barriers {Pink}and invisible",
        $"!MP!{Head}achievements", $"!MP!!MP!/achievement activate {{achievement}} {More}", $"!MP!!MP!/achievement set progress {{achievement}} {More}",
        $"!MP!/achievement complete {{achievement}} {More}", $"!MP!/achievement complete {Pink}all of them",
        $"!MP!/achievement set state bq_fight_boss pending {Pink}the queen waits",
        $"!MP!{Head}misc", $"!MP!/quests finish newbie {Pink}the first quests", $"!MP!/seeker {Pink}hide and seek");

    /// <summary>
    /// Each value must fit where its braced name stands: "rain" from the weather list turns
    /// "/weather {weather}" into "/weather rain", and "20 5 2" from give_me completes "/give me".
    /// Comments follow the same rule as in Ready. Of these lists just spawn passes through Clean,
    /// so a server tag written into another would stay in its text. The achievement names are split
    /// at any white space, line breaks included, and empty pieces are dropped; a name there can
    /// therefore hold neither a space nor a comment.
    /// </summary>
    public static readonly Dictionary<string, string[]> ById = new()
    {
        ["spawn_egg"] =
        [
            $"23 {Pink}Iron Golem", $"21 {Pink}Wolf", $"4 {Pink}Cow", $"31 {Pink}Goat", $"3 {Pink}Sheep", $"30 {Pink}Camel", $"2 {Pink}Pig",
            $"22 {Pink}Silverfish",
            $"32 {Pink}Ostrich", $"33 {Pink}Scorpion", $"11 {Pink}Rabbit", $"9 {Pink}Chicken", $"5 {Pink}Zombie", $"6 {Pink}Spider",
            $"20 {Pink}Ocelot", $"12 {Pink}Slime",
        ],
        ["spawn"] = Clean(
            "all mobs",
            $"!MP!zombie 0 298 299 300 301 {Pink}in leather",
            $"!MP!!MP!zombie 272 0 0 316 0 {Pink}with a sword",
            $"!MP!chargedcreeper {Pink}after lightning",
            $"!MP!invisiblespider {Pink}only its eyes"),
        ["add"] =
        [
            "system 2", $"chat 50  {Pink}adds 50 random 'How you doin'?' messages",
            $"death  {Pink}adds all types of top notification with icon in queue", "top_dialog_icon",
            "top_dialog", "top_icon", "top_notification", $"top_all_icon {Pink}adds all types of top notification with icon in queue",
            $"top_all_simple {Pink}adds all types of top notification without icon in queue",
        ],
        ["give_me"] = [$"20 5 2 {Pink}planks", $"1 {Pink}a stone", $"64 322 1 {Pink}golden apples"],
        ["weather"] = [$"clear {Pink}sun", $"rain {Pink}and thunder"],
        ["achievement"] = """
            get_wood craft_workbench craft_bow_and_arrow craft_axe_wood craft_hoe_wood craft_pickaxe_wood craft_sword_wood craft_shovel_wood get_flint get_clay
            craft_shovel_diamond craft_red_sand_stone craft_sand_stone craft_sand_stone_stairs craft_sand_stone_slab smelt_hardened_clay eat_all_pies
            eat_all_raw_meat eat_all_cooked_meat eat_all_vegetables eat_all_soups get_diamond smelt_ingot_gold smelt_ingot_steel craft_pickaxe_stone
            craft_pickaxe_steel craft_pickaxe_gold craft_pickaxe_diamond craft_furnace craft_shovel_stone craft_shovel_steel craft_shovel_gold
            craft_block_diamond craft_block_lapiz craft_block_gold get_block_obsidian get_lapiz harvest_carrot harvest_beetroot harvest_pumpkin
            harvest_wheat breed_cow breed_sheep breed_pig breed_rabbit use_shears_on_sheep use_bucket_on_cow craft_golden_carrot craft_beetroot_soup
            smelt_pork_cooked craft_bread craft_pumpkin_pie craft_hoe_stone craft_hoe_steel craft_hoe_gold craft_hoe_diamond get_all_wood_types
            craft_chest craft_all_wood_doors craft_wood_gates_and_fences craft_all_wood_slabs craft_axe_stone craft_axe_steel craft_axe_gold
            craft_axe_diamond craft_all_wood_stairs craft_sword_gold craft_sword_stone craft_sword_steel craft_sword_diamond craft_brewing_stand
            get_leather craft_armor_leather craft_armor_gold craft_armor_steel craft_armor_diamond kill_hostile_mob kill_zombie kill_creeper
            kill_slime kill_skeleton kill_spider shoot_passive_mob_1 shoot_passive_mob_2 shoot_passive_mob_3 shoot_mob_from_dist shoot_hostile_mob_1
            shoot_hostile_mob_2 shoot_hostile_mob_3 eat_apple_gold
            drink_potion_of_invisibility drink_milk_bucket brew_all_positive_potions brew_all_negative_potions
            """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries),
    };

    /// <summary>The tag only says that a command needs a server.</summary>
    private static string[] Clean(params string[] commands) => [.. commands.Select(static command => command.Replace(MultiplayerOnly, ""))];
}
