namespace Lumetto.LittleGame.FishEatFish;

// Golden time is a feast: shoals of golden fish cross the picture from both sides, and for each that is eaten another comes.
public partial class AIFishCreator
{
    /// <summary>So many golden fish are in the picture, or about to come into it.</summary>
    public int feastCount = 20;

    // Mostly small ones: many fit into the picture, and all of them are seen.
    static readonly int[] courses = [0, 1, 0, 2, 1, 0, 1, 3, 0, 1, 2, 0, 1, 0, 4];

    int served;

    void ServeFeast()
    {
        int guests = activeFish.Count;
        Vector3 low = FishTools.ScreenToSea(default), high = FishTools.ScreenToSea(new(Screen.Width, Screen.Height));
        float height = high.Y - low.Y;
        // All of the first shoals come at once, in rows one behind the other.
        for (int row = 0; guests < feastCount; guests++, served++)
        {
            bool isLeft = served % 2 == 0;
            float behind = 0.2f + row++ / 8 * 0.9f + Chance.Range(0, 0.4f);
            float y = low.Y + height * (0.12f + (served * 5 % 13 + Chance.Value) / 14 * 0.72f);
            CreatAIFish(courses[served % courses.Length], new(isLeft ? low.X - behind : high.X + behind, y, FishTools.PlayerPlane), null);
        }
    }
}
