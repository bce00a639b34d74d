/*
 * Plays matching motions on two animators, the finch's and the rod's, so that both change in the
 * same call. ChangeAniamtion takes the number of the wish as an index into pairs, then adds an
 * effect or a sound for two of the wishes. CompleteDrawline goes round the table and names its
 * motions itself. Both animators must be set before either method is called.
 */
using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The finch and its rod move together: each asks for a pair of motions.</summary>
public sealed class FishAnimationControl : Singleton<FishAnimationControl>
{
    const float fade = 0.1f;

    /// <summary>For each wish the finch's motion, the rod's, and whether they begin at once.</summary>
    static readonly Pair[] pairs =
    [
        new("4ZV_dyqiandaiji", "4ZV_dyqiandaiji_dj", false),
        new("fasheyugan", "fasheyugan", false),
        new("4ZV_laxian", "4ZV_laxian_dj", true),
        new("4ZV_shougan", "4ZV_shougan_dj", true),
        new("4ZV_diaoqidaiji", "4ZV_diaoqidaiji_dj", true),
        new("4ZV_dyshidaiji", "4ZV_dyshidaiji_dj", true),
        new("4ZV_jingxi", "4ZV_jingxi_dj", false),
        new("4ZV_jingya", "4ZV_jingya_dj", false),
        new("4ZV_duobi", "4ZV_duobi_dj", false),
        new("4ZV_gaoxing", "4ZV_gaoxing_dj", false),
        new("4ZV_shibai", "4ZV_shibai_dj", false),
        new("4ZV_kaixin", "4ZV_kaixin_dj", true),
    ];

    public Animator? fenfenAnimator, yuganAnimator;
    public ParticleSystem? successEffect;

    public void ChangeAniamtion(ChangeFishingAnimation wish)
    {
        // The rows of pairs must stand in the order of the enum's numbers: wish 2 plays
        // "4ZV_laxian" on the finch. A number outside the table changes nothing.
        if (wish < 0 || (int)wish >= pairs.Length) return;
        var (finch, rod, atOnce) = pairs[(int)wish];
        fenfenAnimator!.CrossFade(finch, atOnce ? 0 : fade, normalizedTime: 0);
        yuganAnimator!.CrossFade(rod, atOnce ? 0 : fade, normalizedTime: 0);
        if (wish == ChangeFishingAnimation.高兴)
        {
            successEffect!.Stop();
            successEffect.Play();
        }
        else if (wish == ChangeFishingAnimation.成功)
        {
            SceneObject.Find("游戏胜利特效")!.Get<ParticleSystem>()!.Play();
            AudioManager.PlaySound(Sounds.Confetti);
        }
    }

    public void CompleteDrawline()
    {
        // The same motions as the sixth row of pairs, but blended over 0.1 seconds where that row
        // cuts at once.
        fenfenAnimator!.CrossFade("4ZV_dyshidaiji", fade);
        yuganAnimator!.CrossFade("4ZV_dyshidaiji_dj", fade);
    }

    readonly record struct Pair(string Finch, string Rod, bool AtOnce);
}
