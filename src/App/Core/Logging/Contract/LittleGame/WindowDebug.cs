namespace Lumetto.Zorbly.LittleGame;

/// <summary>Keeps the last lines that a small game wrote for its developers. It shows nothing itself.</summary>
public class WindowDebug : HelperSingleton<WindowDebug>
{
    readonly LastLines lines = new(11);

    public string m_debug => lines.Text;
    public List<string> m_debugList => lines.Lines;

    public void WinDebug(string s) => lines.Add(s);
}
