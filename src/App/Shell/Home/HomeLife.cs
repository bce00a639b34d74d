namespace Zorbly.Home;

/// <summary>Small things that happen at home while the child only looks: one at a time, with calm between them.</summary>
public sealed class HomeLife : Component
{
    public HomeStage? Stage;
    public HomeTalk? Talk;
    public LeapShow? Pond;
    public Neighbour[] Neighbours = [];

    /// <summary>Calls for the stories every other time.</summary>
    public WayToStreet? Sign;

    float rest = 2.8f; // the first comes soon: the finch greets the child that has just arrived
    int turn;
    bool calls;

    protected override void OnFrame()
    {
        if (Stage!.IsPlaying || (rest -= Time.Delta) > 0) return;
        rest = Chance.Range(5f, 9f);
        if (calls && Sign is { Object.Active: true })
        {
            calls = false;
            Sign.Beckon();
            Stage.Finch!.Greet();
            return;
        }
        calls = true;
        int next = turn++ % (Neighbours.Length + 2);
        if (turn == 1) Talk?.Welcome();
        if (next == 0) Stage.Finch!.Greet();
        else if (next == 1) Pond!.LeapOnce();
        else Neighbours[next - 2].Peep();
    }
}
