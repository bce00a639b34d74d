/*
 * Carries a dragged slice from the first touch of a trigger to its resting place. Touching "Cube"
 * threads it, hangs it with the others and, at the fourth, sends the whole skewer to the grill;
 * touching "panziCollider" lays the piece on the plate. Each path announces a busy state first and
 * CanMove or the next step last, so pieces take their turns. The manager's hgCount numbers the
 * slices on the current skewer, and PosNum the places on grill or plate.
 */
namespace Lumetto.Zorbly.Mellowby.Barbecue;

// Onto the skewer, to the grill, and onto the plate.
public partial class CucumberController
{
    const int full = 4;                 // slices on a skewer, and pieces on the plate
    const int skewersForCucumber = 2;   // before other food follows

    static readonly Vector3 skewer = new(-0.719f, -0.105f, 17.3f);

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Name == "Cube" && !isTrigger && theManager.currRotateDirection != rotateState.onEndDrag && isDraged) Skewer(other.Object);
        else if (other.Name == "panziCollider" && isDraged) LayOnPlate();
    }

    /// <param name="tip">Of the skewer.</param>
    void Skewer(SceneObject tip)
    {
        theManager.OnStateAction(onObjectState.onChuan);
        currZhuQian = tip.Transform.Parent!.Object;
        isTrigger = true;
        ChuanHuangGua(tip);
    }

    void ChuanHuangGua(SceneObject tip)
    {
        isDraged = canMove = false;
        Tweens.Of(Transform).Kill();
        RemingKuang?.Active = false;
        Transform.ScaleTo(ChuanScale, scaleTime);
        Transform.LocalEuler = default;
        Transform.LocalMoveTo(skewer + new Vector3(0, 0, 0.15f), 0.2f).OnEnd(() =>
        {
            SoundManager.Main.PlayFromTemplate(SoundType.音效, "02007");
            // Each slice stops 0.04 further along than the one before: hgCount 0 to 3 gives
            // offsets 0, 0.04, 0.08 and 0.12, all short of the 0.15 where it enters.
            Transform.LocalMoveTo(skewer + new Vector3(0, 0, 0.04f * theManager.hgCount), 0.5f).OnEnd(() => Hang(tip));
        });
    }

    /// <summary>The first slice carries the skewer, later ones hang on it: so all travels together.</summary>
    void Hang(SceneObject tip)
    {
        var box = Get<BoxCollider>();
        if (theManager.hgCount == 0)
        {
            // The wood has to become child 0 before slices follow, because Recolour starts at
            // child 1.
            currZhuQian!.Transform.SetParent(Transform);
            if (box != null)
            {
                box.Center = new(0, 0, 0.18f);
                box.Size = new(0.18f, 0.05f, 0.88f);
            }
        }
        else
        {
            Transform.SetParent(currZhuQian!.Transform.Parent);
            // From now on the first slice's stretched box stands for the whole skewer when it is
            // dragged.
            box?.Enabled = false;
        }
        theManager.hgCount++;
        if (theManager.hgCount < full) theManager.OnStateAction(onObjectState.CanMove);
        else SendToGrill(tip);
    }

    void SendToGrill(SceneObject tip)
    {
        theManager.hgCount = 0;
        SoundManager.Main.PlayFromTemplate(SoundType.音效, "02008");
        // A full skewer must not catch a fifth slice.
        tip.Active = false;
        ShowEffect?.Active = true;
        var first = currZhuQian!.Transform.Parent!;
        var place = theManager.r_YMPos[theManager.PosNum];
        if (theManager.PosNum == 0) first.MoveToFront();
        theManager.PosNum++;
        first.LocalMoveTo(place, 0.8f).After(0.6f).OnEnd(() =>
        {
            ShowEffect?.Active = false;
            first.ScaleTo(RoastScale, 0.3f);
        });
        if (ZhuQian is { Transform.ChildCount: > 0 } stand) stand.Transform[0].Object.Active = true;
        this.InvokeWaitForSeconds(() =>
        {
            SoundManager.Main.PlayFromTemplate(SoundType.音效, "02005");
            theManager.OnStateAction(onObjectState.CanMove);
        }, 0.6f);
        // PosNum stays at 2 here, so the corn cobs take the grill places after the two cucumber
        // skewers.
        if (theManager.PosNum == skewersForCucumber) theManager.OnStepAction(BBQStep.ChuanYM);
    }

    void LayOnPlate()
    {
        isDraged = canMove = false;
        Tweens.Of(Transform).Kill(); // it may be on its way back
        Transform.LocalEuler = default;
        Transform.ScaleTo(ShowScale, 0.3f);
        theManager.OnStateAction(onObjectState.onDragtoPlate);
        // Must be set before the next CanMove, where OnState compares it with Object to keep a
        // served piece from being dragged again.
        CurrDrag = Object;
        Transform.LocalMoveTo(theManager.completeHGPos[theManager.PosNum], 0.5f).OnEnd(() =>
        {
            theManager.PosNum++;
            if (theManager.PosNum < full) theManager.OnStateAction(onObjectState.CanMove);
            else
            {
                theManager.PosNum = 0;
                theManager.OnStepAction(BBQStep.Show);
            }
        });
    }
}
