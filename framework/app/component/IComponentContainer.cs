namespace zanvo.vexa.component;

/// <summary>What components can be put into: a form, or another component.</summary>
public abstract class IComponentContainer
{
    /// <summary>In the order in which they were added.</summary>
    public List<UIComponent> Components { get; } = [];

    /// <summary>The components that can be asked for here.</summary>
    protected virtual IEnumerable<UIComponent> Known => Components;

    public virtual T AddComponent<T>(T component, DisplayModes mode, int layer) where T : UIComponent
    {
        (component.DisplayMode, component.Layer) = (mode, layer);
        Components.Add(component);
        Own(component);
        component.Enter(this);
        return component;
    }

    public T AddComponent<T>(T component) where T : UIComponent =>
        AddComponent(component, component.DefaultDisplayMode, component.DefaultLayer);

    /// <summary>A component that is in no container any more is disposed.</summary>
    public void RemoveComponent(UIComponent component) => component.Leave(this);

    /// <summary>The first component of a kind, or null.</summary>
    public T GetComponent<T>() where T : UIComponent => Known.OfType<T>().FirstOrDefault();

    public T GetComponent<T>(string name) where T : UIComponent => Known.OfType<T>().FirstOrDefault(component => component.Name == name);

    public UIComponent GetComponent(string name) => GetComponent<UIComponent>(name);

    public T[] GetComponents<T>() where T : UIComponent => [.. Known.OfType<T>()];

    /// <summary>The first component of exactly this type, or null.</summary>
    public UIComponent GetComponent(Type type) => GetComponents(type).FirstOrDefault();

    public UIComponent GetComponent(Type type, string name) => GetComponents(type).FirstOrDefault(component => component.Name == name);

    public UIComponent[] GetComponents(Type type) => [.. Known.Where(component => component.GetType() == type)];

    /// <summary>Tells a new component where it belongs.</summary>
    protected abstract void Own(UIComponent component);
}
