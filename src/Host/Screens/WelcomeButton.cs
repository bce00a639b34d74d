namespace Host.Screens;

/// <summary>The way to the parents' page, small in a corner of the home scene.</summary>
sealed class WelcomeButton(Stage stage, ParentCentre parents)
{
    const int homeScene = 1;

    Button? button;

    public void Show() => Stage.OnMain(() =>
    {
        if (Scenes.Active.BuildIndex != homeScene) return; // the child has gone on meanwhile
        if (button == null)
        {
            // The app doesn't tell of every way there and back.
            Scenes.ActiveChanged += (_, scene) =>
            {
                if (scene.BuildIndex == homeScene) Show();
                else Hide();
            };
            button = ScreenParts.Button(stage.Floor, "Parents", "", default, new(110), parents.Show);
            button.Name = "Parents";
            button.Transform.MoveToFront(); // below whatever is shown over it
            ((RectTransform)button.Transform).Place(new(1), new(-85, -85), new(110));
        }
        else if (button.Object.Active) return;
        button.Object.Active = true;
        button.Transform.ScaleFrom(0, 0.3f).Ease(Ease.OutBack);
    });

    public void Hide() => Stage.OnMain(() => { if (button != null) button.Object.Active = false; });
}
