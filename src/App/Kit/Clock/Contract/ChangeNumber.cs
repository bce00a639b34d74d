/// <summary>One digit of a display, which can roll.</summary>
public class ChangeNumber : Component
{
    Material? material;
    float time_now;
    int number;
    bool if_open;

    /// <summary>Seconds for each digit while it rolls.</summary>
    public float time_target = 0.05f;

    /// <summary>Stops at a digit. Rolling goes on from where it was.</summary>
    public void SetNumber(int need_number)
    {
        if_open = false;
        Show(need_number);
    }

    public void Open()
    {
        time_now = 0;
        if_open = true;
    }

    public void Pause() => if_open = false;

    protected override void OnCreated()
    {
        material = Get<MeshRenderer>()?.Material;
        number = Chance.Range(0, 10);
    }

    protected override void OnFrame()
    {
        if (!if_open) return;
        time_now += Time.Delta;
        if (time_now < time_target) return;
        time_now = 0;
        number = (number + 1) % 10;
        Show(number);
    }

    void Show(int digit)
    {
        if (material is not null) material.MainTexture = ChangeNumberManager.Instance.GetTexture(digit);
    }
}
