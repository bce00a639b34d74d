namespace Lumetto.Yiro.Quapi.DataConvert;

/// <summary>Where something can be shared.</summary>
public enum QuapiSocialPlatform { SINA = 1, QZONE = 6, WEIXIN = 22, WEIXIN_CIRCLE = 23, QQ = 24 }
