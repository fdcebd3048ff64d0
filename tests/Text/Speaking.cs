using Noren.Host;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>A headless machine whose player speaks a language, and a game with texts of its own.</summary>
public sealed class Speaking : IDisposable
{
    private readonly HeadlessHost host_ = HeadlessHost.Install();

    public Speaking(string language, params string[][] texts)
    {
        (host_.System.Language, host_.System.Country) = (language, language == "ja" ? "JP" : "GB");
        Language.SetTextTable(texts);
    }

    public HeadlessHost Host => host_;

    public void Dispose()
    {
        Language.InitStaticFields();
        host_.Dispose();
    }
}
