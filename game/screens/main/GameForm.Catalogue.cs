using System.Diagnostics.CodeAnalysis;

namespace form;

/// <summary>The catalogue stays beside or below the town while something is built. Only mouse and finger reach it there; keys belong to the map.</summary>
public partial class GameForm
{
    private readonly Keypad noKeys_ = new();

    private SubForm? catalogue_;
    private bool isCatalogueTouched_;

    /// <summary>The tab that was open last, and how far it was scrolled: another catalogue takes its place when something is taken or put down.</summary>
    internal (int Tab, int Position) CataloguePlace { get; set; }

    /// <summary>What hangs over the town, as the catalogue lists it.</summary>
    internal MarkedData? HeldRecord => (mode_ as BuildMode)?.Record;

    /// <summary>What is marked in it now, for the way back.</summary>
    internal MarkedData? Marked => Catalogue?.Chosen;

    /// <summary>The one beside the town, or null.</summary>
    internal BuildScreen? Catalogue => catalogue_?.Screen as BuildScreen;

    public override int GetTouchValue(int type, int index) =>
        IsForCatalogue(type) ? catalogue_.GetTouchValue(type, index) : base.GetTouchValue(type, index);

    /// <summary>Called once a frame while something is built.</summary>
    /// <returns>False when another thing was taken by that, or the wheel turned there.</returns>
    internal bool UpdateCatalogue()
    {
        if (catalogue_ == null)
        {
            return true;
        }
        var mode = mode_;
        bool isTurned = Catalogue!.Cards.IsTurned;
        canvas_.CurrentKeypad = isCatalogueTouched_ || isTurned ? null : noKeys_;
        catalogue_.Update(false);
        canvas_.CurrentKeypad = null;
        isCatalogueTouched_ = false;
        return mode == mode_ && !isTurned;
    }

    /// <summary>Hangs the catalogue up or takes it away, as the mode wants it.</summary>
    private void HangCatalogue()
    {
        bool hangs = mode_.Builds;
        if (hangs == (catalogue_ != null))
        {
            return;
        }
        catalogue_?.Finish();
        catalogue_ = hangs ? new BuildScreen(last: HeldRecord).Open().InPlace() : null;
        if (catalogue_ != null)
        {
            catalogue_.parent_ = this;
            catalogue_.Init();
        }
    }

    [MemberNotNullWhen(true, nameof(catalogue_))]
    private bool IsForCatalogue(int type) => catalogue_ != null && type >> 16 >= Screen.CHOICES;

    private void TouchCatalogue(int type, int value)
    {
        catalogue_?.SetTouchValue(type, value);
        isCatalogueTouched_ = true;
    }
}
