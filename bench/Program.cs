JsonBench.Run();
