namespace Lumetto.Yiro;

/// <summary>The stack of windows, as opened and closed by their owners.</summary>
public sealed class WindowSystem : LazyEasyAccess<WindowSystem>
{
    readonly List<YiroWindow> windowStack = [];

    /// <summary>The top one last.</summary>
    public IReadOnlyList<YiroWindow> WindowStack => windowStack;
    public YiroWindow? TopWindow => windowStack.LastOrDefault();

    public bool HasWindow(YiroWindow window) => windowStack.Contains(window);

    /// <summary>Puts a window on top, also one that is in the stack already.</summary>
    public void AddToStack(YiroWindow window)
    {
        windowStack.Remove(window);
        windowStack.Add(window);
    }

    public void RemoveFromStack(YiroWindow window) => windowStack.Remove(window);

    /// <summary>Closes them from the top down. The code that put them into the stack takes them out.</summary>
    public void CloseAll()
    {
        foreach (var window in Enumerable.Reverse(windowStack).ToArray()) window.Close();
    }

    /// <summary>Names the windows that were hidden without being closed.</summary>
    public void CheckWindowsValidity()
    {
        foreach (var window in windowStack)
            if (!window.IsOpen || !window.Object.ActiveInScene) Log.Error($"window:{window.GetType().FullName}is wrongly closed, please check!.");
    }
}
