namespace Lumetto.zorblyV2;

/// <summary>Knows the scroll view beside it, for tests in scenes.</summary>
public class ScrollTest : Component
{
    ScrollView? _scrollRect;

    protected override void OnCreated() => _scrollRect = Get<ScrollView>();
}
