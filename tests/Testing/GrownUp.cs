using System.Globalization;

namespace Testing;

/// <summary>A parent, who reads what the host asks.</summary>
public static class GrownUp
{
    static readonly string[] numbers = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine"];

    /// <summary>The numbers that the open gate wants, in their order.</summary>
    public static int[] Task
    {
        get
        {
            string task = SceneObject.All<RichTextLabel>().Find(static label => Array.IndexOf(numbers, label.Text.Split(',')[0]) >= 0)!.Text;
            return [.. task.Split(", ").Select(static word => Array.IndexOf(numbers, word) + 1)];
        }
    }

    public static void PassGate()
    {
        foreach (int number in Task) Press(number.ToString(CultureInfo.InvariantCulture));
    }

    public static void Press(string button)
    {
        Fingers.Tap(SceneObject.All<Button>().Find(one => one.Name == button)!);
        Play.Seconds(0.5f); // a wrong number shakes the panel
    }
}
