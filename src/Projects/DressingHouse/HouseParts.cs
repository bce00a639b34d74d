using Zorbly.Stories;

namespace DressingHouse;

/// <summary>What the script of the house leads.</summary>
public sealed class HouseParts : Component
{
    public Camera Camera = null!;
    public Transform View = null!, Carpet = null!;
    public GuidingHand Hand = null!;
    public Closet Closet = null!;
    public List<Friend> Friends = [];
    public Shelf Shelf = null!;
    public PaintTable Table = null!;
    public Button Finished = null!;
    public WashTub Tub = null!;
    public Catwalk Stage = null!;
    public Album Album = null!;
    public Drapes Drapes = null!;
    public SceneObject Curtain = null!, Mirror = null!;
    public AudioSource Music = null!;
    public AudioClip? Whoosh, Pop, Splash;

    /// <summary>What lies in the tub, one after the other.</summary>
    public List<string> Muddy = [];
}
