JsonBench.Run();
SoundBench.Run();
HeartBench.Run();
UiBench.Run();
