using Lumetto.Zorbly;

namespace Lumetto.Tessel;

/// <summary>Collects what the shell tells the statistics, for developers who look into the running app. It draws nothing.</summary>
public class WindowDebug : Singleton<WindowDebug>
{
    static readonly Color _startColor = Color.Red;

    readonly LastLines lines = new(10);

    public string m_debug => lines.Text;
    public Color _nowColor { get; private set; } = _startColor;

    public void WinDebug(string s) => lines.Add(s);
    public void SetShowText(bool isShow) => _nowColor = isShow ? _startColor : Color.Clear;
}
