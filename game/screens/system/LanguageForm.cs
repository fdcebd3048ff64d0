namespace form;

/// <summary>The form that shows the languages, from the title and from the settings.</summary>
public sealed class LanguageForm() : SubForm(new LanguageScreen());
