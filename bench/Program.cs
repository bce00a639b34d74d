JsonBench.Run();
SoundBench.Run();
