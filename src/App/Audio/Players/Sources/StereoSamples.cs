/// <summary>Reads a clip as stereo at another rate.</summary>
static class StereoSamples
{
    public static float[] Read(AudioClip clip, int rate)
    {
        float[] source = new float[clip.Frames * clip.Channels];
        clip.GetSamples(source);
        float[] target = new float[Math.Max(1, (int)((long)clip.Frames * rate / clip.Rate)) * 2];
        double step = (double)clip.Rate / rate;
        // Fewer samples can't hold the highest tones, which would come back as wrong ones: each takes in all its neighbours.
        double reach = Math.Max(1, step);
        int right = clip.Channels > 1 ? 1 : 0;
        for (int i = 0; i < target.Length / 2; i++)
        {
            double at = i * step, left = 0, other = 0, sum = 0;
            int last = Math.Min(clip.Frames - 1, (int)(at + reach));
            for (int frame = Math.Max(0, (int)Math.Ceiling(at - reach)); frame <= last; frame++)
            {
                double weight = 1 - Math.Abs(frame - at) / reach;
                left += weight * source[frame * clip.Channels];
                other += weight * source[frame * clip.Channels + right];
                sum += weight;
            }
            target[i * 2] = (float)(left / sum);
            target[i * 2 + 1] = (float)(other / sum);
        }
        return target;
    }
}
