namespace Engine;

/// <summary>Colours along a line from 0 to 1, with opacities of their own. Scene files hold it.</summary>
[Serializable]
public sealed class Gradient
{
    public struct ColorKey(Color color, float time) { public Color Color = color; public float Time = time; }
    public struct AlphaKey(float alpha, float time) { public float Alpha = alpha, Time = time; }

    /// <summary>In order of their times. The opacity of their colours doesn't count.</summary>
    public ColorKey[] Colors = [new(Color.White, 0), new(Color.White, 1)];
    public AlphaKey[] Alphas = [new(1, 0), new(1, 1)];

    /// <summary>Each key's colour fills the whole stretch up to it, without a blend.</summary>
    public bool HasSteps;

    public Gradient() { }

    /// <summary>Evenly spread colours, with their opacities.</summary>
    public Gradient(params ReadOnlySpan<Color> colors)
    {
        Colors = new ColorKey[colors.Length];
        Alphas = new AlphaKey[colors.Length];
        for (int i = 0; i < colors.Length; i++)
        {
            float time = colors.Length > 1 ? i / (colors.Length - 1f) : 0;
            Colors[i] = new(colors[i], time);
            Alphas[i] = new(colors[i].a, time);
        }
    }

    public Color At(float time) => ColorAt(time).WithAlpha(AlphaAt(time));

    Color ColorAt(float time)
    {
        if (Colors.Length == 0) return Color.White;
        int next = 0;
        while (next < Colors.Length && Colors[next].Time < time) next++;
        if (next == Colors.Length) return Colors[^1].Color;
        if (next == 0 || HasSteps) return Colors[next].Color;
        return Color.Mix(Colors[next - 1].Color, Colors[next].Color, Share(Colors[next - 1].Time, Colors[next].Time, time));
    }

    float AlphaAt(float time)
    {
        if (Alphas.Length == 0) return 1;
        int next = 0;
        while (next < Alphas.Length && Alphas[next].Time < time) next++;
        if (next == Alphas.Length) return Alphas[^1].Alpha;
        if (next == 0 || HasSteps) return Alphas[next].Alpha;
        return float.Lerp(Alphas[next - 1].Alpha, Alphas[next].Alpha, Share(Alphas[next - 1].Time, Alphas[next].Time, time));
    }

    static float Share(float from, float to, float time) => (time - from) / (to - from);
}
