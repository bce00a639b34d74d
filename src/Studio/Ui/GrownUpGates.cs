/*
 * Builds the template of the gate and packs it with the shade switched off. The
 * InternationalAuthentication component on the panel gets the labels for the sum and the answers,
 * and the buttons report back to it. Plus and equals signs are fixed, so the component isn't given
 * them.
 */
using Lumetto.Zorbly;

namespace Studio;

/// <summary>The sum for grown-ups: two numbers, three answers and a way back. The code that shows it fills in the numbers.</summary>
static class GrownUpGates
{
    public static void AddGrownUpGate(this Pack pack)
    {
        var canvas = UiKit.Screen("GrownUpGate", order: 850);
        var shade = new SceneObject("Shade", canvas).Add(new Image { Color = Color.Hex(0x6b4226).WithAlpha(0.45f) });
        shade.Box.Fill();
        var panel = pack.Panel("Panel", shade.Transform, new(0.5f), default, new(900, 700));
        // The parts of the sum stand 115 apart, from -230 for the first number to 230 for the
        // result.
        var gate = panel.Object.Add(new InternationalAuthentication
        {
            TipText = Text("Tip", 0, 210, 700, 48), NumA = Text("A", -230, 90, 170, 90),
        });
        Text("Plus", -115, 90, 60, 90).Text = "+";
        gate.NumB = Text("B", 0, 90, 170, 90);
        Text("Is", 115, 90, 60, 90).Text = "=";
        gate.ResultNum = Text("Result", 230, 90, 170, 90);

        var choices = new SceneObject("Choices", panel.Transform);
        ((RectTransform)choices.Transform).Place(new(0.5f), new(0, -150), new(700, 220));
        for (int i = 0; i < 3; i++)
        {
            // The places are -240, 0 and 240; at a width of 200 that leaves 40 between neighbours.
            var face = pack.Panel($"Answer{i}", choices.Transform, new(0.5f), new((i - 1) * 240, 0), new(200), "ButtonRound");
            // All three answers call the same method, so each passes its own face along to tell
            // which one was tapped.
            face.Object.Add<Button>().Clicked.Calls.Add(new()
            {
                Target = gate, Method = nameof(gate.OnButtonClick), Argument = AuthoredArgument.Reference, Reference = face.Object,
            });
            // Added in the order of the faces, so index i in ChooseNum is the label on "Answer" i.
            gate.ChooseNum.Add(UiKit.Label("Number", face.Transform, 84, 0xffffff, margin: 30));
        }
        var back = pack.Panel("Back", panel.Transform, new(0, 1), new(20, -20), new(150), "Back");
        back.Object.Add<Button>().Clicked.Calls.Add(new() { Target = gate, Method = nameof(gate.CloseAuthentication) });
        gate.BackBtn = back.Object;
        // Only the shade is off, not the canvas. The gate lies below it, so the shade must be
        // activated for the sum to show.
        shade.Object.Active = false;
        pack.Add("下载提示/趣灵屋国际化家长验证Canvas", canvas.Object);

        RichTextLabel Text(string name, float x, float y, float width, float size)
        {
            var label = UiKit.Label(name, panel.Transform, size);
            // The box is 1.6 times as high as the letters, such as 144 for size 90.
            label.Box.Place(new(0.5f), new(x, y), new(width, size * 1.6f));
            return label;
        }
    }
}
