/*
 * Lets the child carry the food bowl to the mixer, where it tips itself out once it is close
 * enough. A drag over the mixer starts Tilt, Tilt ends in Pour, and half a second later MoveOrigin
 * takes the empty bowl back. At the end of that way ClearAway removes it and moves the game on to
 * the flour.
 */
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The bowl with the food that was cut.</summary>
public sealed class DragFoodbasin : MixDragbase
{
    /// <summary>Pieces grow as they fall, so that they are seen, but no larger than this, in units: all have to fit in.</summary>
    const float largest = 0.13f;

    /// <summary>Keeps the food in, until it is poured.</summary>
    public SceneObject? boxcollide;
    /// <summary>
    /// Set in Pour, before MoveOrigin looks at it to decide on ClearAway. As MoveOrigin resets
    /// canPour, this is what prevents a second pour.
    /// </summary>
    [NotAuthored] public bool succcessPour;

    protected override void OnStarted() => origiPos = SceneObject.Find("食物盆放置点")!.Transform.Position;

    protected override void PointerDownHandle(PointerEvent pointer)
    {
        if (succcessPour || Section != MixStoshSection.倒食物) return;
        AudioManager.PlayVoiceForDescription(Voices.InItGoes);
        Fishtip.Instance.Exit();
        Transform.LocalScale = new(0.9f);
    }

    protected override void DragBaseHandle(PointerEvent pointer)
    {
        if (Section != MixStoshSection.倒食物 || canPour || succcessPour || !IsOverMixer(0.1f, 0.03f)) return;
        Tweens.Of(Transform).Kill();
        AudioManager.PlaySound(Sounds.FoodPours);
        boxcollide!.Active = false;
        Tilt(0.35f, Pour);
    }

    protected override void PointerUpHandle(PointerEvent pointer)
    {
        if (!canPour && FishGameControl.currentGamestate == FishGameState.搅拌) MoveOrigin();
    }

    protected override void OnResumed() => MoveOrigin();

    public void MoveOrigin()
    {
        // Once ClearAway has moved on to the flour, a resumed app must not fetch the bowl back.
        if (Section != MixStoshSection.倒食物) return;
        Transform.LocalScale = new(0.8f);
        Transform.LocalRotateTo(Quaternion.Identity, 0.3f);
        Transform.MoveTo(origiPos, 0.3f).OnEnd(() => { if (succcessPour) ClearAway(); });
        canPour = false;
    }

    void Pour()
    {
        var hand = FishBoardDrag.Instance.HandPieces!;
        hand.Position = SceneObject.Find("搅拌机中心")!.Transform.Position;
        hand.SetParent(targetTra);
        FishBoardDrag.Instance.SetDragValue(true);
        // The mesh's diagonal decides: 0.1 gives 0.13 / 0.1 = 1.3, while 0.05 would give 2.6 and
        // is held at 1.8. A diagonal of 0.2 stays at 1, so nothing shrinks.
        foreach (var piece in FishBoardDrag.Instance.foodPieces)
            piece.Transform.LocalScale = new(piece.Get<MeshRenderer>()?.Mesh is { } mesh ? Math.Clamp(largest / (mesh.High - mesh.Low).Length(), 1, 1.8f) : 1.8f);
        succcessPour = true;
        this.InvokeWaitForSeconds(MoveOrigin, 0.5f);
    }

    void ClearAway()
    {
        Transform.MoveTo(MixingStoshControl.Instance.PackupPos!.Position, 0.7f).OnEnd(() => Object.Active = false);
        MixingStoshControl.Instance.ChangeMixsetion(MixStoshSection.倒面粉);
        MixingStoshControl.Instance.InvokeWaitForSeconds(static () => FishBoardDrag.Instance.SetDragValue(false), 1.5f);
    }
}
