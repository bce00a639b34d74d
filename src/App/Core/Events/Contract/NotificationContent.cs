namespace zorbly.Common;

/// <summary>Who sends an event, if anybody, and what comes with it.</summary>
public class NotificationContent(SceneObject? sender, object? param)
{
    public SceneObject? sender = sender;
    public object? param = param;

    public NotificationContent(object? param) : this(null, param) { }

    public override string ToString() => $"sender={sender},param={param}";
}
