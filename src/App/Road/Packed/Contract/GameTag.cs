/*
 * Holds tag names as compile-time constants and gathers them into two arrays, one of the engine's
 * usual tags and one of the app's own. The second has 50 entries: 25 named ones at indexes 0 to
 * 24, then the numbers "25" to "49", so that a free entry's text equals its index. Reordering the
 * names changes the index of each one moved.
 */
namespace Games;

/// <summary>The tags of this app, for content that was made with these names.</summary>
public static class GameTag
{
    public const int customBeginIndex = 0;

    public const string Untagged = "Untagged";
    public const string Respawn = "Respawn";
    public const string Finish = "Finish";
    public const string EditorOnly = "EditorOnly";
    public const string MainCamera = "MainCamera";
    public const string Player = "Player";
    public const string GameController = "GameController";

    /// <summary>
    /// The value has spaces where the identifier has underscores. Comparisons go by the value, so
    /// the identifier's spelling wouldn't match.
    /// </summary>
    public const string Drag_and_Drop_Root = "Drag and Drop Root";
    public const string FxTemporaire = "FxTemporaire";
    public const string 地面 = "地面";
    public const string 敲鼓UI = "敲鼓UI";
    public const string FinishMoveMoneyItem = "FinishMoveMoneyItem";
    public const string lqianbi = "lqianbi";
    public const string rqianbi = "rqianbi";
    public const string Impede = "Impede";
    public const string 能量气泡 = "能量气泡";
    public const string divingLine = "divingLine";
    /// <summary>
    /// Here and in the next one the value has a hyphen that the identifier can't have.
    /// </summary>
    public const string basketballgoal = "basketball-goal";
    public const string basketballground = "basketball-ground";
    public const string yun = "yun";
    public const string 普通气泡 = "普通气泡";
    public const string 圣诞道具 = "圣诞道具";
    public const string model = "model";
    public const string eyes = "eyes";
    public const string mouse = "mouse";
    public const string nose = "nose";
    public const string headwear = "headwear";
    public const string fenfenBeard = "fenfenBeard";
    public const string fenfenHair = "fenfenHair";
    public const string Back_fenfenHair = "Back_fenfenHair";
    public const string shower = "shower";
    /// <summary>
    /// Last named entry, index 24. A name added after it takes index 25, so the range must then
    /// become Range(26, 24) to keep 50 entries and each number at its own index.
    /// </summary>
    public const string 卡片 = "卡片";

    /// <summary>The tags that every app has.</summary>
    public static readonly string[] UsualTags = [Untagged, Respawn, Finish, EditorOnly, MainCamera, Player, GameController];

    /// <summary>Those that aren't the engine's, in their order. The rest of the 50 is free, and named by its numbers.</summary>
    public static readonly string[] customTags =
    [
        Drag_and_Drop_Root, FxTemporaire, 地面, 敲鼓UI, FinishMoveMoneyItem, lqianbi, rqianbi, Impede, 能量气泡, divingLine, basketballgoal,
        basketballground, yun, 普通气泡, 圣诞道具, model, eyes, mouse, nose, headwear, fenfenBeard, fenfenHair, Back_fenfenHair, shower, 卡片,
        .. Enumerable.Range(25, 25).Select(static number => number.ToString(System.Globalization.CultureInfo.InvariantCulture)),
    ];
}
