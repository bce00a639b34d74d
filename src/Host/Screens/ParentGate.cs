namespace Host.Screens;

/// <summary>A small task that takes reading: numbers written as words are to be pressed in their order.</summary>
sealed class ParentGate(Stage stage)
{
    const int Length = 3;

    readonly int[] wanted = new int[Length];
    Dialog? dialog;
    RichTextLabel? task, progress;
    int done;
    bool hasPassed;
    Action<bool>? answered;

    /// <param name="whenAnswered">Told whether it was passed. While the gate is open for another, that is no.</param>
    public void Show(Action<bool> whenAnswered) => Stage.OnMain(() =>
    {
        if (dialog is not null)
        {
            whenAnswered(false);
            return;
        }
        (answered, hasPassed) = (whenAnswered, false);
        dialog = stage.Open(new(980, 940), End);
        dialog.CloseWhenAbandoned(stage.Close);
        dialog.Say(stage.Words.GateTitle, 345, 70);
        dialog.Say(stage.Words.GateTask, 250, 42);
        task = dialog.Say("", 172, 62);
        task.Bold = true;
        progress = dialog.Say("", 100, 50);
        for (int digit = 1; digit <= 9; digit++)
        {
            int pressed = digit;
            var place = new Vector2((digit - 1) % 3 * 170 - 170, -(digit - 1) / 3 * 160);
            ScreenParts.Button(dialog.Panel, ScreenParts.Digit, digit.ToString(System.Globalization.CultureInfo.InvariantCulture), place, new(150), () => Press(pressed));
        }
        ScreenParts.Button(dialog.Panel, ScreenParts.Back, "", new(-450, 430), new(150), stage.Close);
        SetTask();
    });

    void SetTask()
    {
        done = 0;
        for (int i = 0; i < Length; i++) wanted[i] = Chance.Range(1, 10);
        task!.Text = string.Join(stage.Words.Comma, wanted.Select(number => stage.Words.Numbers[number - 1]));
        ShowProgress();
    }

    void ShowProgress() => progress!.Text = new string('●', done) + new string('○', Length - done);

    void Press(int digit)
    {
        if (dialog is null) return; // another finger has closed it in this frame
        if (digit != wanted[done])
        {
            // A new task, or trying all would lead through.
            dialog!.Shake();
            SetTask();
            return;
        }
        done++;
        ShowProgress();
        if (done < Length) return;
        hasPassed = true;
        stage.Close();
    }

    void End()
    {
        dialog = null;
        answered!(hasPassed);
    }
}
