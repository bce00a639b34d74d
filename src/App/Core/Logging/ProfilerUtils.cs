using System.Globalization;

/// <summary>Lets testers write down five seconds of how long frames take, with a countdown on the screen.</summary>
public static class ProfilerUtils
{
    static SceneObject? profilerSceneObject;

    /// <summary>Does nothing while a recording is under way.</summary>
    public static void BeginRecord() => (profilerSceneObject ??= MakeHome()).GetOrAdd<InternalBehaviour>();

    static SceneObject MakeHome()
    {
        var home = new SceneObject("#Profiler#");
        home.Keep();
        return home;
    }

    /// <summary>One recording, from the countdown to the name of its file.</summary>
    public class InternalBehaviour : Component
    {
        static readonly GuiStyle style = new() { FontSize = 50 };

        string m_DebugInfo = "";

        protected override void OnStarted() => StartRoutine(Record());
        protected override void OnGui() => Gui.Label(new(0, 0, Screen.Width, Screen.Height), m_DebugInfo, style);
        protected override void OnDestroyed() => Profiler.Stop();

        IEnumerator Record()
        {
            for (int i = 5; i > 0; i--)
            {
                m_DebugInfo = $"<color=blue>{i}s后开始保存Profiler日志</color>";
                yield return Wait.Seconds(1);
            }
            string file = $"{Folders.Persistent}/profiler_{Time.Date.ToString("yyyyMMddhhmmss", CultureInfo.InvariantCulture)}.log";
            Profiler.Record(file);
            for (int i = 5; i > 0; i--)
            {
                m_DebugInfo = $"<color=red>{i}s后结束保存Profiler日志</color>";
                yield return Wait.Seconds(1);
            }
            Profiler.Stop();
            m_DebugInfo = $"保存完毕:{file}";
            yield return Wait.Seconds(10);
            Destroy();
        }
    }
}
