using System.ComponentModel;

namespace Lumetto.Zorbly.X;

/// <summary>Kinds of sounds, by whose descriptions playing ones are marked.</summary>
public enum SoundType
{
    [Description("背景")] 背景,
    [Description("音效")] 音效,
    [Description("人声")] 人声,
}
