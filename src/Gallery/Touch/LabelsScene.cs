/*
 * Fills a grid with one box per language, each showing a name from the shared language table.
 * Every box keeps its own row in that table through the variables its handler captures; a tap
 * moves the row on and shows the name again.
 */
using Lumetto.CodingTools;
using Lumetto.Zorbly;

namespace Gallery;

/// <summary>The same names in every language that labels know, each in a box that is small for some.</summary>
sealed class LabelsScene : GalleryScene
{
    /// <summary>
    /// The order matters: a position here is also the index into OtherLanguage.
    /// </summary>
    static readonly string[] languages = ["English", "繁體", "日本語", "한국어", "العربية", "Русский", "Français", "Português", "Español", "Tiếng Việt", "Indonesia", "ไทย"];

    public override string Title => "Tap a label for the next name: what is too long ends with dots, Arabic begins at the right";

    public override void Build()
    {
        var screen = Flat.Screen(0xe9e0ff);
        for (int i = 0; i < languages.Length; i++)
        {
            // Three columns, and a row down for every third: entry 7 stands in column 1 of row 2,
            // at (0.5, 0.38).
            var place = new Vector2((i % 3 + 0.5f) / 3, 0.88f - i / 3 * 0.25f);
            Flat.Label(Flat.Panel(screen, place, new(0, 62), new(400, 64), 0xb9a4ef).Transform, languages[i], 32, 0xffffff);
            var box = Flat.Panel(screen, place, new(0, -40), new(500, 130), 0xffffff);
            var label = Flat.Label(box.Transform, "", 40);
            // A copy, because the handlers share the loop's i, which is past the end of the array
            // once anybody taps.
            int language = i, row = 1;
            Show();
            box.Object.OnClick(() =>
            {
                row++;
                Show();
            });

            void Show()
            {
                string name = GlobalAssetLoading.languageInfos[row % GlobalAssetLoading.languageInfos.Count].OtherLanguage[language];
                if (languages[language] == "العربية") GlobalAssetLoading.ChangeAR(label, name);
                else label.SetTextWithEllipsis(name);
            }
        }
    }
}
