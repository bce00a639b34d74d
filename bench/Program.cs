JsonBench.Run();
SoundBench.Run();
HeartBench.Run();
