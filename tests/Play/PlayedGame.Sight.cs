using form;
using Noren.Host;
using surface;
using zanvo.vexa.form;
using zanvo.vexa.surface;

namespace Noren.Tests;

/// <summary>Finding things as a player does, by what is written on them, and waiting until they stand still.</summary>
internal sealed partial class PlayedGame
{
    /// <summary>In so many frames a text comes or never will, and what moves for so long always does.</summary>
    private const int COMES_IN = 100, MOVES = 60;

    /// <summary>What stands for so many frames has come to rest.</summary>
    private const int REST = 10;

    /// <summary>It takes longer to read a question than to click twice.</summary>
    private const int READS = 20;

    private static readonly SurfaceBase[] surfaces_ = [GameView.GetInstance(), GamePad.GetInstance()];

    /// <summary>All that can be read now, what was painted last at the end.</summary>
    public List<SeenText> Texts => eyes_.Read();

    private static bool IsBusy =>
        ext.util.ThreadPool.GetWorkCount() > 0 || FormManager.GetInstance() is var forms && (forms.IsFormChanging() || forms.IsWait() || IsPosting(forms.GetTopForm()));

    /// <summary>The server hasn't answered yet.</summary>
    private static bool IsPosting(FormBase top) => top is SubForm { Screen: { } screen } && screen.GetType() is { Name: "HttpForm" } or { BaseType.Name: "ServerScreen" };

    /// <summary>Whether a text can be read now, alone, within a line or over several.</summary>
    public bool Sees(string text) => string.Concat(Texts.Select(line => Wording.Of(line.Text))).Contains(Wording.Of(text));

    /// <summary>Whether a click on the text would do something.</summary>
    public bool CanTapOn(string text) => Find(text)?.IsTouchable == true;

    /// <summary>
    /// Clicks on a text. Of several equal ones that counts which can be touched, then the one that stands alone, then the one painted last.
    /// </summary>
    public void TapOn(string text)
    {
        ReadQuestion();
        PointAt(text);
        Click(MouseButton.Left);
    }

    /// <summary>Nobody answers before that: the answers may lie where the button was that has asked.</summary>
    private void ReadQuestion() => Step(Top is SubForm { Screen: DialogScreen, selectButtons_.Length: > 1 } ? READS : 0);

    public void RightClickOn(string text)
    {
        PointAt(text);
        Click(MouseButton.Right);
    }

    /// <summary>The right button, wherever the mouse is.</summary>
    public void RightClick() => Click(MouseButton.Right);

    /// <summary>Presses keys, each when what was done before has come to rest.</summary>
    public void Press(params ReadOnlySpan<Key> keys)
    {
        foreach (var key in keys)
        {
            Settle();
            Tap(key);
        }
    }

    /// <summary>Moves the mouse onto a text as soon as that is there and stands still.</summary>
    public void PointAt(string text)
    {
        Search(true);
        var found = Find(text);
        int frame = 0;
        while (!Stands())
        {
            Assert(frame++ < COMES_IN, $"\"{text}\" can't be read on {Top}, but: {string.Join(" | ", Texts)}");
        }
        Input.MouseMove(found.Value.X, found.Value.Y);
        Step();
        Search(false);

        bool Stands()
        {
            var before = found;
            StepOnce();
            found = Find(text);
            return found is { } place && found == before && (place.IsTouchable || frame > REST);
        }
    }

    private void Search(bool begins)
    {
        if (glanced_ != null)
        {
            glanced_.IsSearching = begins;
        }
    }

    /// <summary>Plays on until nothing slides, flies or loads. What never rests isn't waited for.</summary>
    public void Settle()
    {
        int rest = 0;
        for (int frame = 0, before = Layout(); frame < MOVES && rest < REST; frame++)
        {
            StepOnce();
            int now = Layout();
            rest = now == before ? rest + 1 : 0;
            before = now;
        }
    }

    /// <summary>A frame, and those in which the game is busy: with loading, or with a pause in which it takes no touches.</summary>
    private void StepOnce()
    {
        Step();
        for (long end = Environment.TickCount64 + PATIENCE; IsBusy; Thread.Sleep(1))
        {
            Assert(Environment.TickCount64 < end, $"{Top} stays busy.");
            Step();
        }
    }

    /// <summary>Where everything stands; in a town, which always moves, only what can be touched.</summary>
    private int Layout()
    {
        var layout = new HashCode();
        layout.Add(Top);
        foreach (var surface in surfaces_)
        {
            for (int i = 0; i < surface.GetComponentLength(); i++)
            {
                if (surface.GetComponent(i) is { id: not GameView.ID_NOTES } area)
                {
                    layout.Add((area.GetKey(), area.x, area.y, area.width, area.height));
                }
            }
        }
        if (Top is not GameForm)
        {
            // The town behind a page is painted only when it changes.
            foreach (var batch in host_.Renderer.Batches.Where(batch => batch.Target == null))
            {
                foreach (var corner in host_.Renderer.Corners.Slice(batch.FirstCorner, batch.CornerCount))
                {
                    layout.Add((corner.X, corner.Y));
                }
            }
        }
        return layout.ToHashCode();
    }

    private void Click(MouseButton button)
    {
        Input.MouseDown(button);
        Step();
        Input.MouseUp(button);
        Step();
    }

    /// <summary>The middle of a text in pixels.</summary>
    private (float X, float Y, bool IsTouchable)? Find(string text)
    {
        text = Wording.Of(text);
        var places = from line in Texts
            let letters = Wording.Of(line.Text)
            let at = letters.LastIndexOf(text, StringComparison.Ordinal)
            where at >= 0
            let x = line.X + line.Width * (at + text.Length / 2f) / letters.Length
            let y = line.Y + line.Height / 2
            let touchable = surfaces_.Any(surface => IsTouchable(surface, x, y))
            orderby touchable, letters.Length == text.Length
            select ((float, float, bool)?)(x, y, touchable);
        return places.LastOrDefault();
    }

    private static bool IsTouchable(SurfaceBase surface, float x, float y)
    {
        var place = surface.ScreenTouchToLocal(x, y);
        for (int i = surface.GetComponentLength() - 1; i >= 0; i--)
        {
            if (surface.GetComponent(i) is var area && area.Contains(place.X, place.Y))
            {
                // What only covers others can't be touched itself.
                return area.id != GameView.ID_NOTES;
            }
        }
        return false;
    }
}
