using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Streaks that fly by at the edges of the picture while the car is fast.</summary>
public sealed class RushLines : Component
{
    const float from = 560;               // screen units from the middle to where a streak is born
    const float to = 1250;                // and to where it ends
    const float roundsPerSecond = 1.7f;   // of each streak
    const float brightest = 0.9f;         // alpha in the middle of its way

    public Image[] Lines = [];
    float strength, time;

    protected override void OnFrame()
    {
        bool isFast = DriveCar.Instance.isSpeedUp;
        strength = Math.Clamp(strength + (isFast ? 4 : -2.5f) * Time.Delta, 0, 1);
        time += Time.Delta;
        for (int i = 0; i < Lines.Length; i++)
        {
            var line = Lines[i];
            line.Enabled = strength > 0;
            if (!line.Enabled) continue;
            // Each runs its own way out, and starts at its own moment.
            float share = (time * roundsPerSecond + i * 0.618f) % 1;
            var (sin, cos) = MathF.SinCos(line.Transform.LocalEuler.Z * (MathF.PI / 180));
            line.Box.AnchoredPosition = new Vector2(cos, sin) * float.Lerp(from, to, share * share);
            line.Color = line.Color.WithAlpha(brightest * strength * MathF.Sin(share * MathF.PI));
        }
    }
}
