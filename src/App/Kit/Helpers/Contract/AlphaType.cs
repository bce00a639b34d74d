namespace Lumetto.Zorbly.X;

/// <summary>What <see cref="XDo.ToAlpha"/> can fade.</summary>
public enum AlphaType { ParticleSystem }
