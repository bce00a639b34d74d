/*
 * Registers static listeners with two event centres when the component starts, sends three events
 * at once and clears both centres when it is destroyed. The centre with a payload is a separate
 * singleton from the one without, so a key sent through one isn't heard in the other.
 */
namespace Lumetto.JypTools;

/// <summary>Shows how events are listened to and sent, in the log.</summary>
public class NotificationExample : Component
{
    public enum ExampleType { 分数 = 0, 年龄 = 1 }

    public class NotificationContent
    {
        public SceneObject? Sender { get; set; }
        public int Age { get; set; }
        public string Name { get; set; } = "";

        public override string ToString() => $"sender={Sender?.Name},age={Age},name={Name}";
    }

    protected override void OnStarted()
    {
        var keys = NotificationManager<ExampleType>.Instance;
        var contents = NotificationManager<ExampleType, NotificationContent>.Instance;
        keys.AddEventListener(ExampleType.分数, Heard);
        keys.AddEventListenerAll(HeardAny);
        contents.AddEventListener(ExampleType.分数, Received);
        // Reaches Heard and then HeardAny, in the order of adding; the next event, 年龄, reaches
        // HeardAny alone.
        keys.DispatchEvent(ExampleType.分数);
        keys.DispatchEvent(ExampleType.年龄);
        contents.DispatchEvent(ExampleType.分数, new() { Sender = Object, Age = 20, Name = Object.Name });
    }

    protected override void OnDestroyed()
    {
        var keys = NotificationManager<ExampleType>.Instance;
        keys.RemoveEventListener(ExampleType.分数, Heard);
        keys.RemoveEvent(ExampleType.分数);
        // HeardAny is still registered under 年龄 here. This drops it, along with the listeners that
        // anyone else added to the same centre.
        keys.RemoveAllEvent();
        NotificationManager<ExampleType, NotificationContent>.Instance.RemoveAllEvent();
    }

    static void Heard(ExampleType key) => Log.Info("ExampleType:" + key);
    static void HeardAny(ExampleType key) => Log.Info("All:" + key);
    static void Received(ExampleType key, NotificationContent content) => Log.Info("获取数据:" + content);
}
