// A game without a window: a scene made in code, stepped by hand. Run it with: dotnet run --project docs/example
Example.Garden.Play(Console.Out);
