/*
 * Tells a stream's debugger which way the bytes went.
 */
namespace Lumetto.Yiro.Downloading;

public enum SectionDebugFlag { Read, Write }
