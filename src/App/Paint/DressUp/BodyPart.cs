namespace Lumetto.CodingTools.ChangeCloth;

/// <summary>The usual places for clothes. Their names are the keys by which characters know them.</summary>
public enum BodyPart
{
    NULL, 头部, 眉毛, 眼睛, 耳朵, 鼻子, 面纹, 嘴巴, 双手, 身体, 双脚,
    装饰0, 装饰1, 装饰2, 装饰3, 装饰4, 装饰5, 装饰6, 装饰7, 装饰8, 装饰9,
}
