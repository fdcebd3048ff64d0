/*
 * Connects a form with the components it holds. Own makes the form their direct owner, which is
 * where the search for a form through a component's parents ends. Updating leaves out floating
 * components, and the public drawing methods pass on only those of mode Form, narrowed by layer
 * with both bounds included.
 */
namespace zanvo.vexa.form;

/// <summary>The components of a form. It updates and draws them itself, where they belong in its own picture.</summary>
public abstract partial class FormBase
{
    /// <summary>Its own, and those of other forms that float over all.</summary>
    protected override IEnumerable<UIComponent> Known
    {
        get
        {
            foreach (var component in Components)
            {
                yield return component;
            }
            var forms = FormManagerBase.GetInstance();
            for (int i = 0; i < (forms?.GetFormsNum() ?? 0); i++)
            {
                foreach (var component in forms.GetForm(i).Components)
                {
                    if (forms.GetForm(i) != this && component.DisplayMode == DisplayModes.Float)
                    {
                        yield return component;
                    }
                }
            }
        }
    }

    public void UpdateComponents()
    {
        // Runs backwards and checks the index again, because an update may remove components: if
        // the one at 4 removes three of five, index 3 is skipped and 1 comes next.
        for (int i = Components.Count - 1; i >= 0; i--)
        {
            if (i < Components.Count && Components[i].DisplayMode != DisplayModes.Float)
            {
                Components[i].Update();
            }
        }
    }

    public void DrawComponents(Graphics g) => DrawComponents(g, int.MinValue, int.MaxValue);

    public void DrawComponents(Graphics g, int layer) => DrawComponents(g, layer, layer);

    public void DrawComponents(Graphics g, int beginLayer, int lastLayer) => DrawComponents(g, DisplayModes.Form, beginLayer, lastLayer);

    /// <summary>
    /// Components are drawn in list order; the layer only filters and doesn't sort.
    /// </summary>
    internal void DrawComponents(Graphics g, DisplayModes mode, int beginLayer, int lastLayer)
    {
        foreach (var component in Components)
        {
            if (component.DisplayMode == mode && component.Layer >= beginLayer && component.Layer <= lastLayer)
            {
                component.Draw(g);
            }
        }
    }

    protected override void Own(UIComponent component) => component.BelongTo(this);
}
