using Lumetto.Framework.Extension;

namespace Lumetto.Zorbly.Mellowby;

/// <summary>Knows across scene changes which story the street shows, how long a game has been played, and how reading aloud goes.</summary>
public class StoryController : Component
{
    const string Met = "话筒语音跟读使用频次遇到话筒录音", Correct = "话筒语音跟读使用频次准确读出话筒录音";

    static StoryController? instance;

    /// <summary>For the scenes' own scripts.</summary>
    public static bool IsFirstBack = true;

    [NotAuthored] public StoryType CurrentStoryType;
    public SceneObject? _Announcement;
    [NotAuthored] public float playGameTime; // seconds
    [NotAuthored] public bool isplayGame;

    public static StoryController Instance
    {
        get
        {
            if (instance != null) return instance;
            instance = SceneObject.Find(nameof(StoryController))?.Get<StoryController>();
            instance ??= new SceneObject(nameof(StoryController)).Add<StoryController>();
            instance.Object.Keep();
            return instance;
        }
    }

    public void Init() { }
    public void RemoveStoryControl() { }

    /// <summary>Starts the clock of a game anew, or stops it.</summary>
    public void EventInterGameTime(string name, bool startOrEnd)
    {
        isplayGame = startOrEnd;
        if (startOrEnd) playGameTime = 0;
    }

    /// <summary>Remembers a step that the child has learnt.</summary>
    public void EventWithAge(EventType eventType, string value)
    {
        if (eventType == EventType.玩法掌握明细 && !Prefs.Has(CurrentStoryType + value)) Prefs.Set(CurrentStoryType + value, 1);
    }

    /// <summary>Counts a line to read aloud, and whether it was read correctly.</summary>
    public void EventAboutSpeech(bool istrue)
    {
        Count(Met);
        if (istrue) Count(Correct);

        static void Count(string key) => StreamPrefs.SetInt32(key, StreamPrefs.GetInt32(key) + 1);
    }

    protected override void OnStarted()
    {
        const string path = "故事配置/Announcement"; // not every edition has one
        if (_Announcement == null && Resources.Store.Peek(typeof(SceneObject), path) is not null) _Announcement = Resources.Load<SceneObject>(path)?.Copy(Transform);
    }

    protected override void OnFrame()
    {
        if (isplayGame) playGameTime += Time.Delta;
    }
}
