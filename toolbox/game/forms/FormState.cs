#nullable enable
using System.Runtime.CompilerServices;

namespace form;

/// <summary>What forms keep for the drawings here.</summary>
public static class FormState
{
    private static readonly ConditionalWeakTable<MyFormBase, State> all_ = [];

    extension(MyFormBase form)
    {
        /// <summary>Moves all windows that the form draws.</summary>
        public int windowAddX_ { get => form.Kept.AddX; set => form.Kept.AddX = value; }
        public int windowAddY_ { get => form.Kept.AddY; set => form.Kept.AddY = value; }

        /// <summary>A drag is under way, so that what lies on the camera's area can't be tapped.</summary>
        public bool touchCommandCnacel_ { get => form.Kept.IsDragging; set => form.Kept.IsDragging = value; }

        /// <summary>A held arrow, as <see cref="FormArrows"/> found it.</summary>
        public bool pressArrowLeft_ { get => form.Kept.HoldsLeft; set => form.Kept.HoldsLeft = value; }
        public bool pressArrowRight_ { get => form.Kept.HoldsRight; set => form.Kept.HoldsRight = value; }

        internal State Kept => all_.GetOrCreateValue(form);
    }

    internal sealed class State
    {
        public int AddX, AddY;
        public bool IsDragging, HoldsLeft, HoldsRight;

        /// <summary>The edges of the window that was drawn last, and of the box in it.</summary>
        public readonly int[] Layout = new int[12];

        /// <summary>What the form draws again in every repaint.</summary>
        public readonly List<Action<Graphics>> Drawings = [];

        /// <summary>The text that runs, and how far it has come.</summary>
        public string? Running;
        public int RunningAt;
    }
}
