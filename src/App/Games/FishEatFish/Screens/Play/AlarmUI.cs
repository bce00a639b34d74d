/*
 * Follows one fish and puts a jumping sign at the left or right edge while that fish is beyond it.
 * Init ties sign and fish together and prepares the jump, OnFrame then decides whether the sign is
 * needed and where, and Turn switches pictures and tweens together. Hide unties both and gives the
 * sign back to the pool, so Init has to run again for the next fish.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Warns at the edge of the screen of a bigger fish that is out there.</summary>
public sealed class AlarmUI : Component, IGoInPool
{
    public Image image = null!, childImage = null!;

    /// <summary>How high its sign jumps.</summary>
    public float jumpHeight = 12;

    /// <summary>How much it grows with it.</summary>
    public float jumpSize = 1.25f;

    /// <summary>Seconds for the jump.</summary>
    public float jumpDuraton = 0.25f;

    /// <summary>Seconds until the next one.</summary>
    public float jumpSpacing = 0.35f;

    Tween? moveSequence, bigSequence;
    bool isShown;

    [NotAuthored] public AIFish? holder;

    string IGoInPool.Name => "AlarmUI";

    static RectTransform Canvas => UIController.Instance!.canvas;
    RectTransform Rect => (RectTransform)Transform;

    public void Init(AIFish fish)
    {
        holder = fish;
        fish.SetAlarmUI(this);
        ShowEffect();
    }

    /// <summary>Makes its sign jump.</summary>
    public void ShowEffect()
    {
        // A sign from the pool may still have its sequences. Making new ones in the middle of a
        // jump would take the raised height as the new start, and the sign would creep upwards.
        if (moveSequence is { IsOver: false }) return;
        var sign = Transform[0];
        moveSequence = new Sequence().Then(sign.LocalMoveYTo(sign.LocalPosition.Y + jumpHeight, jumpDuraton)).Wait(jumpSpacing).Yoyo();
        bigSequence = new Sequence().Then(sign.ScaleTo(jumpSize, jumpDuraton)).Wait(jumpSpacing).Yoyo();
        Turn(false);
    }

    public void Show() => Object.Active = true;

    /// <summary>There are no hunters left to warn of.</summary>
    public void Hide()
    {
        // The fish is released only if it still points to this sign, so a newer sign of the same
        // fish keeps its tie.
        if (holder?.alarmUI == this) holder.CleatAlarmUI();
        holder = null;
        MyPoolManager.Despawn(Object);
    }

    public void OnSpawn() { }
    public void OnDespawn() { }

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance is not { } game || game == null || holder == null) return;
        if (AIFishCreator.Instance!.isInGoldenTime)
        {
            Hide();
            return;
        }
        var size = Canvas.Size;
        var place = FishTools.WorldToUIPoint(Canvas, holder.Transform.Position, 0);
        // Canvas coordinates have their zero in the middle, so half the width is the edge. Only
        // the sideways place counts here.
        bool isNeeded = !game.isInGuide && MathF.Abs(place.X) >= size.X / 2;
        if (isNeeded != isShown) Turn(isNeeded);
        if (!isNeeded) return;
        float reach = (size.Y - Rect.Size.Y) / 2, side = (size.X - Rect.Size.X) / 2;
        // On a canvas of 800 by 600, a sign of 100 by 100 for a fish at (500, 290) lands at (350,
        // 250), wholly inside the picture.
        Rect.AnchoredPosition = new(place.X >= 0 ? side : -side, Math.Clamp(place.Y, -reach, reach));
        Transform.LocalEuler = new(0, place.X >= 0 ? 0 : 180, 0);
    }

    void Turn(bool on)
    {
        isShown = image.Enabled = childImage.Enabled = on;
        if (on)
        {
            moveSequence!.Resume();
            bigSequence!.Resume();
        }
        else
        {
            // Rewinding puts the sign back to its resting height and size, so that the next
            // warning starts from there.
            moveSequence!.Rewind();
            bigSequence!.Rewind();
        }
    }
}
