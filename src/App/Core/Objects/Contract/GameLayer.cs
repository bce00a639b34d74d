/*
 * Gives each of the 32 layers a mask with a single bit, and lists the layers' names by number. The
 * masks and the two name arrays are tied together only by their order: the bit that a constant
 * sets must equal the index of its name in Names.
 */
namespace Games;

/// <summary>The mask of each layer, for content that was made with these names.</summary>
public static class GameLayer
{
    /// <summary>
    /// The number of the first layer in customLayers, so customLayers[i] names layer 8 + i.
    /// </summary>
    public const int customBeginIndex = 8;

    /// <summary>
    /// These are masks to be joined with |, not layer numbers. UI is 32 and its number is 5;
    /// shifting 1 by UI instead of 5 would wrap round to 1, the mask of Default.
    /// </summary>
    public const int Default = 1 << 0;
    public const int TransparentFX = 1 << 1;
    public const int Ignore_Raycast = 1 << 2;
    public const int Layer3 = 1 << 3;
    public const int Water = 1 << 4;
    public const int UI = 1 << 5;
    public const int Layer6 = 1 << 6;
    public const int Layer7 = 1 << 7;
    public const int NGUI = 1 << 8;
    public const int model = 1 << 9;
    public const int Player = 1 << 10;
    public const int Ignore_Collision = 1 << 11;
    public const int painter = 1 << 12;
    public const int panel = 1 << 13;
    public const int juese = 1 << 14;
    public const int yingzi = 1 << 15;
    public const int 地板 = 1 << 16;
    public const int 歌词 = 1 << 17;
    public const int 动态灯光 = 1 << 18;
    public const int 特效 = 1 << 19;
    public const int Layer20 = 1 << 20;
    public const int 宠物 = 1 << 21;
    public const int daoju = 1 << 22;
    public const int Layer23 = 1 << 23;
    public const int Reef = 1 << 24;
    public const int Road = 1 << 25;
    public const int Pond = 1 << 26;
    public const int Street = 1 << 27;
    public const int UI_3D = 1 << 28;
    public const int 圣诞彩带 = 1 << 29;
    public const int 道具 = 1 << 30;
    /// <summary>
    /// Bit 31 is the sign bit, so this mask is negative: test a layer with != 0, not with &gt; 0.
    /// </summary>
    public const int 圣诞树 = int.MinValue;

    /// <summary>The names of the layers that aren't the engine's, in their order.</summary>
    public static readonly string[] customLayers =
    [
        nameof(NGUI), nameof(model), nameof(Player), nameof(Ignore_Collision), nameof(painter), nameof(panel), nameof(juese), nameof(yingzi),
        nameof(地板), nameof(歌词), nameof(动态灯光), nameof(特效), nameof(Layer20), nameof(宠物), nameof(daoju), nameof(Layer23),
        nameof(Reef), nameof(Road), nameof(Pond), nameof(Street), nameof(UI_3D), nameof(圣诞彩带), nameof(道具), nameof(圣诞树),
    ];

    /// <summary>The names of all layers by their numbers.</summary>
    public static readonly string[] Names =
        [nameof(Default), nameof(TransparentFX), "Ignore Raycast", nameof(Layer3), nameof(Water), nameof(UI), nameof(Layer6), nameof(Layer7), .. customLayers];
}
