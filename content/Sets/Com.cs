namespace Noren.Content.Sets;

internal static class Com
{
    public static PictureSet Set => new()
    {
        { 8, () => Animation.Still(Lettering.Small.WriteEdged("MAX", Amber, Sumi[0])) },
    };
}
