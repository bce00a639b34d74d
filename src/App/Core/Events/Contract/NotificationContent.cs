namespace zorbly.Common;

/// <summary>The sender of an event, if any, and its data.</summary>
public class NotificationContent(SceneObject? sender, object? param)
{
    public SceneObject? sender = sender;
    public object? param = param;

    public NotificationContent(object? param) : this(null, param) { }

    public override string ToString() => $"sender={sender},param={param}";
}
