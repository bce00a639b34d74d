/*
 * Drives a slider from one of two sources, chosen by ProType: the score over its target, or the
 * share of time that XClock keeps in a static field. OnStarted finds the slider, and each frame
 * then copies the current share into it and rewrites the label if the value has changed.
 * ShowSlider and SliderDisappear scale the bar in and out, each ending the other's tween first.
 */
using System.Globalization;

namespace Lumetto.Zorbly.X;

/// <summary>Shows how much of the score or of the time is reached.</summary>
public class XSliderBar : Singleton<XSliderBar>
{
    public SceneObject ProgressBar = null!;
    public RichTextLabel? TextShow;
    public int TargetScore = 15, ScoreNow, ScoreChange = 8;
    public ProgressbarType ProType;

    /// <summary>Grows from nothing when it is shown.</summary>
    public bool IfShowScale;

    /// <summary>Begins as nothing.</summary>
    public bool IfZeroNow;

    /// <summary>Seconds until it is shown.</summary>
    public float ScaleTime;

    Slider? slider;
    /// <summary>
    /// NaN equals no number, so the first comparison fails and the text is written even for 0.
    /// </summary>
    float written = float.NaN;

    public virtual void Init()
    {
        if (IfZeroNow) ProgressBar.Transform.LocalScale = Vector3.Zero;
    }

    public void ShowSlider()
    {
        Tweens.Of(ProgressBar.Transform).Kill(); // it may be disappearing
        if (IfShowScale) ProgressBar.Transform.LocalScale = Vector3.Zero;
        ProgressBar.Active = true;
        ProgressBar.Transform.ScaleTo(1, ScaleTime);
    }

    public void SliderDisappear()
    {
        var bar = ProgressBar;
        Tweens.Of(bar.Transform).Kill();
        bar.Transform.ScaleTo(0, 0.5f).OnEnd(() => bar.Active = false);
    }

    protected override void OnStarted()
    {
        slider = ProgressBar.Get<Slider>();
        Init();
    }

    protected override void OnFrame()
    {
        if (slider == null) return;
        // The cast keeps the fraction: 3 of 15 gives 0.2. With a target of 0 the slider stays as
        // it is.
        if (ProType == ProgressbarType.Score && TargetScore != 0) slider.Value = (float)ScoreNow / TargetScore;
        else if (ProType == ProgressbarType.Time) slider.Value = XClock._TimePercent;
        if (TextShow == null || written == slider.Value) return;
        written = slider.Value;
        TextShow.Text = "百分比：" + written.ToString("G7", CultureInfo.InvariantCulture);
    }
}
