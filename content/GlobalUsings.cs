global using Picture = Noren.Host.Picture;
global using Noren.Content.Drawing;
global using static Noren.Content.Drawing.Palette;
global using Noren.Content.Sets;
global using static main.ResourceNumbers;
