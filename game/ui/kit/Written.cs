namespace form;

/// <summary>A text about a value that seldom changes: it is written anew only when it does, so that drawing it takes no memory.</summary>
internal sealed class Written<T>(Func<T, string> write) where T : IEquatable<T>
{
    private T value_ = default!;
    private string? text_;
    private bool translated_;

    public string Of(T value)
    {
        if (text_ == null || translated_ != Language.TranslateEnable || !value_.Equals(value))
        {
            (value_, text_, translated_) = (value, write(value), Language.TranslateEnable);
        }
        return text_;
    }
}
