namespace form;

/// <summary>The form that shows the settings, from the title and in the game.</summary>
public sealed class ConfigForm() : SubForm(new SettingsScreen());
