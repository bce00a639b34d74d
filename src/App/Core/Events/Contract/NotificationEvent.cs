/*
 * Supplies text keys for events, each equal to its own identifier through nameof, so no two can
 * collide and renaming one changes the key itself.
 */
namespace Lumetto.zorblyV2;

/// <summary>Names of the events that show (true) and hide (false) the buttons around games and stories.</summary>
public static class NotificationEvent
{
    /// <summary>
    /// As a const, this text is copied into each assembly compiled against it; after a rename, one
    /// that isn't rebuilt keeps using the old key.
    /// </summary>
    public const string MAINSCENE_MASK = nameof(MAINSCENE_MASK);
    public const string GAME_SHOW_BACKBTN = nameof(GAME_SHOW_BACKBTN);
    public const string STORY_SHOW_BACKBTN = nameof(STORY_SHOW_BACKBTN);
    public const string STORY_NOT_FADE_SHOW_BACKBTN = nameof(STORY_NOT_FADE_SHOW_BACKBTN);
    public const string STORY_CLOCK_BACKBTN = nameof(STORY_CLOCK_BACKBTN);
    public const string STORY_SHOW_SUSPENDBTN = nameof(STORY_SHOW_SUSPENDBTN);
    public const string STORY_NOT_FADE_SHOW_SUSPENDBTN = nameof(STORY_NOT_FADE_SHOW_SUSPENDBTN);
    public const string STORY_HIDE_SUSPENDBTN_BACKBTN = nameof(STORY_HIDE_SUSPENDBTN_BACKBTN);
    public const string STORY_ONLY_SHOW_BACKBTN = nameof(STORY_ONLY_SHOW_BACKBTN);
    public const string STORY_ONLY_HIDE_SUSPENDBTN = nameof(STORY_ONLY_HIDE_SUSPENDBTN);
    public const string STORY_SHOW_ALL = nameof(STORY_SHOW_ALL);
    public const string STORY_DIRECTLY_SHOW_SUSPENDBTN = nameof(STORY_DIRECTLY_SHOW_SUSPENDBTN);
    public const string STORY_DIRECTLY_SHOW_BACKBTN = nameof(STORY_DIRECTLY_SHOW_BACKBTN);
    /// <summary>
    /// Dictionaries with default string comparison match keys exactly: a literal
    /// "ON_OPEN_ITEMPANEL" finds the same listeners, "on_open_itempanel" doesn't.
    /// </summary>
    public const string ON_OPEN_ITEMPANEL = nameof(ON_OPEN_ITEMPANEL);
    public const string ON_CLOSE_ITEMPANEL = nameof(ON_CLOSE_ITEMPANEL);
}
