namespace zanvo.vexa.component;

/// <summary>Who draws a component.</summary>
public enum DisplayModes
{
    /// <summary>Its container, with everything else in it.</summary>
    Form,

    /// <summary>The form manager, over all forms. It belongs to the nearest form.</summary>
    Float,

    /// <summary>Whoever owns it; the container only updates it.</summary>
    Manual,
}

public enum KeyInputModes
{
    Disable,
    Modeless,

    /// <summary>While the component is shown, all keys are its own.</summary>
    Modal,
}
