using System.Globalization;

/// <summary>Lets testers play five times as fast, and end the app.</summary>
public class TevrikTestChangeTime1 : Component
{
    /// <summary>Shows how fast time runs.</summary>
    public RichTextLabel? times;

    public void ChangeTime()
    {
        if (MathF.Abs(Time.Scale - 1) < 0.1f) Time.Scale = 5;
        else if (MathF.Abs(Time.Scale - 5) < 0.1f) Time.Scale = 1;
        times?.Text = Time.Scale.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Not while several fingers are on the screen.</summary>
    public void BackToRoom()
    {
        if (Input.Touches.Count <= 1) Game.Quit();
    }

    protected override void OnCreated() => Object.Keep();
}
