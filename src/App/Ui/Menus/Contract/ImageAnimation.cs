/// <summary>Shows pictures one after the other.</summary>
public class ImageAnimation : Component
{
    /// <summary>Pictures a second; backwards below 0, and 0 holds the present one.</summary>
    [Authored] int framerate = 20;
    public bool ignoreTimeScale = true;

    /// <summary>How often it plays; 0 never ends.</summary>
    public int loop = 1;

    /// <summary>Shows the first picture again when it ends.</summary>
    public bool needResetToBeginning = true;
    public Sprite[] frames = [];
    public AuthoredEvent onFinished = new();

    Image? mImage;
    int mIndex, times;
    float mUpdate; // when the next picture is due

    public bool isPlaying => Enabled;
    public int framesPerSecond { get => framerate; set => framerate = value; }

    float Now => ignoreTimeScale ? Time.RealNow : Time.Now;
    int First => framerate < 0 ? frames.Length - 1 : 0;

    /// <summary>Any number as one from 0 to below the maximum.</summary>
    public static int RepeatIndex(int val, int max) => max < 1 ? 0 : (val % max + max) % max;

    public void Play()
    {
        if (frames.Length == 0) return;
        int next = mIndex + Math.Sign(framerate);
        if (!Enabled && loop != 0 && (next < 0 || next >= frames.Length)) mIndex = First;
        Enabled = true;
        mUpdate = Now;
        Show();
    }

    public void Pause() => Enabled = false;

    public void Stop()
    {
        times = 0;
        Enabled = false;
    }

    public void ResetToBeginning()
    {
        mIndex = First;
        Show();
    }

    protected override void OnStarted()
    {
        mUpdate = Now;
        Show();
    }

    protected override void OnFrame()
    {
        if (frames.Length == 0) Enabled = false;
        if (framerate == 0 || Now < mUpdate || !Enabled) return;
        int next = mIndex + Math.Sign(framerate);
        if ((next < 0 || next >= frames.Length) && loop != 0 && ++times >= loop)
        {
            Stop();
            if (needResetToBeginning) ResetToBeginning();
            onFinished.Raise();
            return;
        }
        mIndex = RepeatIndex(next, frames.Length);
        Show();
    }

    void Show()
    {
        mImage ??= Get<Image>();
        if (mImage == null || frames.Length == 0)
        {
            Enabled = false;
            return;
        }
        // From when this one was due, so that the pace doesn't depend on the screen's.
        if (framerate != 0) mUpdate = MathF.Max(mUpdate + 1f / Math.Abs(framerate), Now);
        mImage.Sprite = frames[RepeatIndex(mIndex, frames.Length)];
    }
}
