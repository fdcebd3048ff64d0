Console.WriteLine("Noren");
