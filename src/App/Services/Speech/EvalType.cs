namespace Lumetto.Product.SpeechEvaluation;

/// <summary>What a child is to say.</summary>
public enum EvalType { EnglishWord, ChineseWord, EnglishSentence, ChineseSentence }
