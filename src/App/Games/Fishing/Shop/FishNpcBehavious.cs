/*
 * Turns the entering, updating and leaving of animator states into sounds or into the next step of
 * the visit. Entering "shuohua" starts the order, the second half of "kaixin" or "shiwang" starts
 * the words that end in ShowMoney, and leaving "xiadun" sends the customer home. Who is meant
 * comes from the static FishNpcControl.customer, not from the animator passed in.
 */
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>Follows the states of a customer's animator: gives them their sounds, and lets the talk begin when the gesture is there.</summary>
public sealed class FishNpcBehavious : StateHook
{
    /// <summary>
    /// Each row is indexed by custometype, so it must keep the order of FishcustomerType: 刺猬, 兔子,
    /// 河马. 芬克 is 3, beyond the end, and gets no sound.
    /// </summary>
    static readonly string[]
        waiting = [Sounds.HedgehogWaits, Sounds.RabbitWaits, Sounds.HippoWaits],
        idle = [Sounds.HedgehogIdle, Sounds.RabbitIdle, Sounds.HippoIdle],
        happy = [Sounds.HedgehogHappy, Sounds.RabbitHappy, Sounds.HippoHappy];

    /// <summary>Thanks, or the opposite, are said once.</summary>
    bool istalk;

    static FishNpcexit? Customer => FishNpcControl.customer is { IsDestroyed: false } customer ? customer.Get<FishNpcexit>() : null;

    public override void OnEntered(Animator animator, StateInfo state, int layer)
    {
        switch (state.Name)
        {
            case "qidai": Play(waiting); break;
            case "daiji": Play(idle); break;
            case "kaixin": Play(happy, 0.6f); break;
            case "zoulu": Play(Customer?.Get<FishNPCinfo>()?.walk_audio); break;
            case "walk": Play(Customer?.walk_audio); break;
            case "shuohua": FishNpcControl.Instance.Order(); break;
        }
    }

    public override void OnUpdated(Animator animator, StateInfo state, int layer)
    {
        // Runs again and again while the state lasts, so istalk lets the voice, and the payment
        // behind it, start just once. It is set only when a customer was found; until then the
        // next update tries again.
        if (istalk || state.NormalizedTime <= 0.5f || state.Name is not ("kaixin" or "shiwang") || Customer is not { } customer) return;
        istalk = true;
        if (state.Name == "kaixin")
            AudioManager.PlayVoiceForDescription(customer.successthank_audio1, () =>
                AudioManager.PlayVoiceForDescription(customer.successthank_audio2, FishSellControl.Instance.ShowMoney));
        else
            AudioManager.PlayVoiceForDescription(FishGameControl.Arrestfish == 0 ? customer.zarofish_audio : customer.NoMeetAudio, FishSellControl.Instance.ShowMoney);
    }

    public override void OnLeft(Animator animator, StateInfo state, int layer)
    {
        switch (state.Name)
        {
            case "qidai": Stop(waiting); break;
            case "daiji": Stop(idle); break;
            case "xiadun": Customer?.PlayBackanimation(walk: true); break;
        }
    }

    static string? Of(string[] sounds) => Customer is { } customer ? sounds.ElementAtOrDefault((int)customer.custometype) : null;
    static void Play(string[] sounds, float volume = 1) => Play(Of(sounds), volume);
    static void Play(string? sound, float volume = 1) { if (!string.IsNullOrEmpty(sound)) AudioManager.PlaySound(sound, volume: volume); }
    static void Stop(string[] sounds) { if (Of(sounds) is { } sound) AudioManager.StopSound(sound); }
}
