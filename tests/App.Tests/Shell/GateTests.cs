/*
 * Checks two gates that only grown-ups should pass. One is a panel with three numbers, loaded from
 * a template that Panel builds; the other asks the host and has to refuse if there is none. Both
 * tell their listener once for each time they are shown.
 */
using Lumetto.Product;
using Lumetto.Zorbly;

namespace App.Tests.Shell;

public class GateTests
{
    [GameFact]
    public void OnlyTheRightAnswerOpensTheGateForGrownUps()
    {
        // The template has to be in the package before Get looks for the panel.
        Package.Add("下载提示/趣灵屋国际化家长验证Canvas.template", SceneWriter.Write(Panel()));
        var gate = InternationalAuthentication.Get()!;
        gate.RightIndex = 1;
        gate.CurrentType = InternationalAuthentication.TipType.下载验证;
        string told = "";
        gate.OnAuthentication = passed => told += passed;
        gate.ShowHidePanel(true);
        // A click is reported with the object around the number, not with the label itself.
        gate.OnButtonClick(gate.ChooseNum[0].Transform.Parent!.Object);
        // A wrong answer tells nothing and leaves the panel open for another try.
        Assert.Equal("", told);
        gate.OnButtonClick(gate.ChooseNum[1].Transform.Parent!.Object);
        // The gate has closed by now, so this click must not tell True a second time.
        gate.OnButtonClick(gate.ChooseNum[1].Transform.Parent!.Object);
        Assert.Equal(("True", true, false), (told, InternationalAuthentication.hasCheck, gate.IsActiveAndEnabled));

        gate.ShowHidePanel(true);
        gate.CloseAuthentication();
        // Closing without an answer counts as a refusal, and the listener set above hears that
        // too.
        Assert.Equal("TrueFalse", told);
    }

    /// <summary>The listener may ask again at once.</summary>
    [GameFact]
    public void WithoutAHostTheParentGateStaysClosed()
    {
        int refused = 0;
        ParentVerification.Ins.Show(static () => Assert.Fail("Nobody has checked"), () =>
        {
            // The first refusal makes it 1 and asks again from within the listener. The second
            // only counts, which makes 2. The new listener must not be lost when the first call
            // returns.
            if (++refused < 3) ParentVerification.Ins.Show(null, () => refused++);
        });
        Assert.Equal((2, false), (refused, ParentVerification.Ins.IsVerifyShow));
    }

    static SceneObject Panel()
    {
        var canvas = SceneObject.NewTemplate("Canvas", isRect: true);
        var gate = new SceneObject("Panel", new SceneObject("Shade", canvas.Transform).Transform).Add<InternationalAuthentication>();
        for (int i = 0; i < 3; i++) gate.ChooseNum.Add(new SceneObject("Number", new SceneObject($"Answer{i}", gate.Transform).Transform).Add<RichTextLabel>());
        return canvas;
    }
}
