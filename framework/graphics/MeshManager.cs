using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Noren.Host;

namespace zanvo.vexa.graphics;

/// <summary>
/// Collects the quads drawn into one target and paints them back to front: by depth layer, then by depth (more is nearer),
/// then in the order of drawing. Neighbours that share their state become one batch.
/// </summary>
public sealed class MeshManager
{
    /// <summary>What moves a depth behind all ordinary ones, which lie between this and its opposite.</summary>
    private const int DEPTH_BACK = -750_000;

    /// <summary>Where a picture starts: behind every depth that can be set.</summary>
    private const int DEPTH_START = 2 * DEPTH_BACK;

    /// <summary>The place of a run in 64 bits: its layer, depth and queue, and in the lowest ones the order of drawing.</summary>
    private const int RUN_BITS = 20, QUEUE_BITS = 12, DEPTH_BITS = 24;

    /// <summary>Quads drawn one after the other in one state and at one depth.</summary>
    private struct Run
    {
        public DrawState State;
        public int First, Count;

        /// <summary>The record that it belongs to, or 0.</summary>
        public int Record;

        public readonly int End => First + Count;
    }

    private readonly Graphics graphics_;
    private readonly ConditionalWeakTable<Material, MeshBuilder> builders_ = [];

    private Vertex[] corners_ = new Vertex[1024], spare_ = [];
    private Run[] runs_ = new Run[32];
    private ulong[] keys_ = new ulong[32];
    private Batch[] batches_ = new Batch[32];
    private int quads_, runCount_, settled_, batchCount_;

    /// <summary>The picture that <see cref="Keep"/> has put aside.</summary>
    private Vertex[] keptCorners_;
    private Batch[] keptBatches_ = [];
    private int keptQuads_, keptBatchCount_;

    /// <summary>The first run of those that the depths put in order last.</summary>
    private int section_;
    private int record_;
    private bool running_, shuffled_;

    private ITexture texture_;
    private bool closed_ = true;
    private int step_ = 1;

    private int depth_ = DEPTH_START, frontDepth_ = DEPTH_START, layer_, renderQueue_;
    private bool inOrder_;

    internal MeshManager(Graphics g) => graphics_ = g;

    public Graphics GetGraphics() => graphics_;

    /// <summary>Draws shapes of one's own making. There is one builder for each material.</summary>
    public MeshBuilder GetMeshBuilder(Material material)
    {
        if (!builders_.TryGetValue(material, out var builder))
        {
            builders_.Add(material, builder = new MeshBuilder(this, material));
        }
        return builder;
    }

    /// <summary>Depths don't count while this is set: what is drawn later covers what was drawn before.</summary>
    internal bool InOrder
    {
        set
        {
            inOrder_ = value;
            Close();
        }
    }

    /// <summary>Starts a new picture.</summary>
    internal void BeginMesh()
    {
        quads_ = runCount_ = settled_ = section_ = batchCount_ = record_ = 0;
        running_ = shuffled_ = false;
        StartDepths();
    }

    /// <summary>Goes on with a finished picture: what is drawn now finds its place in it by its depth.</summary>
    internal void ContinueMesh()
    {
        settled_ = section_;
        shuffled_ = false;
        StartDepths();
    }

    /// <summary>Puts the picture in order.</summary>
    internal void EndMesh()
    {
        section_ = settled_;
        Settle();
        if (shuffled_)
        {
            Reorder();
        }
        Merge();
    }

    /// <summary>Adds the picture of another one, in front of everything here, and begins it anew.</summary>
    internal void Take(MeshManager other)
    {
        other.Settle();
        foreach (ref readonly var run in other.runs_.AsSpan(0, other.runCount_))
        {
            Open(run.State, false);
            for (int quad = run.First; quad < run.End; quad++)
            {
                other.corners_.AsSpan(quad * 4, 4).CopyTo(Next());
            }
        }
        other.BeginMesh();
        Close();
    }

    /// <summary>The number of a new record: what is drawn until 0 is set can be removed by it.</summary>
    internal int Record
    {
        set
        {
            record_ = value;
            Close();
        }
    }

    /// <summary>Removes what a record holds from the finished picture; false if it isn't there.</summary>
    internal bool Remove(int record)
    {
        bool found = false;
        foreach (ref var run in runs_.AsSpan(0, runCount_))
        {
            if (run.Record == record)
            {
                (run.Count, run.Record, found) = (0, 0, true);
                ImagePage.Changes++;
            }
        }
        Merge();
        return found;
    }

    /// <summary>The depth of what is drawn next; with <paramref name="back"/> it lies behind every depth set without.</summary>
    public void SetDepth(int depth, bool back)
    {
        frontDepth_ = Math.Max(frontDepth_, depth_);
        depth_ = back ? depth + DEPTH_BACK : depth;
        Close();
    }

    /// <summary>Moves to the nearest depth used so far, in front of everything drawn.</summary>
    public void SetDepthFront()
    {
        depth_ = Math.Max(frontDepth_, depth_);
        Close();
    }

    /// <summary>All of a higher layer covers all of a lower one.</summary>
    public void SetDepthLayer(int layer)
    {
        layer_ = layer;
        Close();
    }

    public int GetDepthLayer() => layer_;

    /// <summary>What moves a depth behind all ordinary ones.</summary>
    public int GetDepthBack() => DEPTH_BACK;

    /// <summary>The ordinary depths.</summary>
    public int GetDepthMin() => DEPTH_BACK + 1;

    public int GetDepthMax() => -DEPTH_BACK;

    /// <summary>Of what lies at one depth, lower ones are painted first.</summary>
    public int RenderQueue
    {
        get => renderQueue_;
        set
        {
            if (value != renderQueue_)
            {
                renderQueue_ = value;
                Close();
            }
        }
    }

    /// <summary>The state changed: the next quad has to bring its own.</summary>
    internal void Close() => closed_ = true;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal bool IsOpen(ITexture texture) => !closed_ && ReferenceEquals(texture, texture_);

    /// <summary>Sets the state of the following quads; hidden ones are taken and forgotten.</summary>
    internal void Open(in DrawState state, bool hidden)
    {
        closed_ = false;
        texture_ = state.Texture;
        step_ = hidden ? 0 : 1;
        if (hidden)
        {
            return;
        }
        EndRun();
        ulong place = inOrder_ ? 0
            : (((ulong)(byte)layer_ << DEPTH_BITS | Above(depth_, DEPTH_BITS)) << QUEUE_BITS | Above(renderQueue_, QUEUE_BITS)) << RUN_BITS;
        running_ = true;
        if (runCount_ > settled_ && keys_[runCount_ - 1] >> RUN_BITS == place >> RUN_BITS
            && runs_[runCount_ - 1] is var last && last.Record == record_ && last.End == quads_ && last.State.Equals(state))
        {
            return;
        }
        if (runCount_ == runs_.Length)
        {
            Array.Resize(ref runs_, runCount_ * 2);
            Array.Resize(ref keys_, runCount_ * 2);
        }
        keys_[runCount_] = place | (uint)runCount_;
        runs_[runCount_++] = new Run { State = state, First = quads_, Record = record_ };
    }

    /// <summary>The four corners of a new quad, for the caller to write: in order around it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal Span<Vertex> Next()
    {
        int first = quads_ * 4;
        if (first + 4 > corners_.Length)
        {
            Array.Resize(ref corners_, corners_.Length * 2);
        }
        quads_ += step_;
        return corners_.AsSpan(first, 4);
    }

    /// <summary>The state of the last quad.</summary>
    internal DrawState State => runs_[runCount_ - 1].State;

    /// <summary>Removes the last quad.</summary>
    internal void TakeBack(Span<Vertex> quad) => corners_.AsSpan(--quads_ * 4, 4).CopyTo(quad);

    /// <summary>Whatever is drawn from here on covers everything before.</summary>
    internal void Settle()
    {
        EndRun();
        int count = runCount_ - settled_;
        var keys = keys_.AsSpan(settled_, count);
        for (int i = 1; i < count; i++)
        {
            if (keys[i] < keys[i - 1])
            {
                keys.Sort(runs_.AsSpan(settled_, count));
                shuffled_ = true;
                break;
            }
        }
        settled_ = runCount_;
        StartDepths();
    }

    /// <summary>Puts the finished picture aside, to tell whether the next one is the same.</summary>
    internal void Keep()
    {
        keptCorners_ ??= new Vertex[corners_.Length];
        (keptQuads_, keptBatchCount_) = (quads_, batchCount_);
        (corners_, keptCorners_) = (keptCorners_, corners_);
        (batches_, keptBatches_) = (keptBatches_, batches_);
        BeginMesh();
    }

    /// <summary>Whether the finished picture is the one that was kept.</summary>
    internal bool IsAsKept()
    {
        if (quads_ != keptQuads_ || batchCount_ != keptBatchCount_)
        {
            return false;
        }
        for (int i = 0; i < batchCount_; i++)
        {
            ref readonly Batch batch = ref batches_[i], kept = ref keptBatches_[i];
            if (batch.FirstQuad != kept.FirstQuad || batch.QuadCount != kept.QuadCount || !batch.State.Equals(kept.State))
            {
                return false;
            }
        }
        return MemoryMarshal.AsBytes(corners_.AsSpan(0, quads_ * 4)).SequenceEqual(MemoryMarshal.AsBytes(keptCorners_.AsSpan(0, quads_ * 4)));
    }

    /// <summary>Paints the picture into a target, or into the view if there is none.</summary>
    internal void Paint(ITexture target) =>
        Machine.Renderer.Draw(target, corners_.AsSpan(0, quads_ * 4), batches_.AsSpan(0, batchCount_));

    /// <summary>Paints the picture moved and stretched.</summary>
    internal void Paint(ITexture target, Matrix3x2 place)
    {
        if (place.IsIdentity)
        {
            Paint(target);
            return;
        }
        if (spare_.Length < quads_ * 4)
        {
            spare_ = new Vertex[corners_.Length];
        }
        var moved = spare_.AsSpan(0, quads_ * 4);
        corners_.AsSpan(0, moved.Length).CopyTo(moved);
        foreach (ref var corner in moved)
        {
            corner.X = corner.X * place.M11 + place.M31;
            corner.Y = corner.Y * place.M22 + place.M32;
        }
        Machine.Renderer.Draw(target, moved, batches_.AsSpan(0, batchCount_));
    }

    /// <summary>How far a number is above the lowest one that fits so many bits.</summary>
    private static ulong Above(int value, int bits)
    {
        int half = 1 << bits - 1;
        return (ulong)(Math.Clamp(value, -half, half - 1) + half);
    }

    private void StartDepths()
    {
        depth_ = frontDepth_ = DEPTH_START;
        layer_ = renderQueue_ = 0;
        Close();
    }

    private void EndRun()
    {
        if (running_)
        {
            running_ = false;
            ref var run = ref runs_[runCount_ - 1];
            run.Count = quads_ - run.First;
            runCount_ -= run.Count == 0 ? 1 : 0;
        }
    }

    private void Reorder()
    {
        if (spare_.Length < corners_.Length)
        {
            spare_ = new Vertex[corners_.Length];
        }
        int first = 0;
        foreach (ref var run in runs_.AsSpan(0, runCount_))
        {
            corners_.AsSpan(run.First * 4, run.Count * 4).CopyTo(spare_.AsSpan(first * 4));
            run.First = first;
            first += run.Count;
        }
        (corners_, spare_) = (spare_, corners_);
    }

    private void Merge()
    {
        if (batches_.Length < runCount_)
        {
            batches_ = new Batch[runs_.Length];
        }
        batchCount_ = 0;
        foreach (ref var run in runs_.AsSpan(0, runCount_))
        {
            if (run.Count == 0)
            {
                continue;
            }
            ref var last = ref batches_[Math.Max(batchCount_ - 1, 0)];
            if (batchCount_ > 0 && last.FirstQuad + last.QuadCount == run.First && last.State.Equals(run.State))
            {
                last.QuadCount += run.Count;
            }
            else
            {
                if (Log.IsLoggingDrawCall)
                {
                    Log.AddLogDrawCall(batchCount_ == 0 ? "first" : Difference(last.State, run.State), 1);
                }
                batches_[batchCount_++] = new Batch { State = run.State, FirstQuad = run.First, QuadCount = run.Count };
            }
        }
    }

    /// <summary>What keeps two neighbours from being drawn together.</summary>
    private static string Difference(in DrawState one, in DrawState other) =>
        !ReferenceEquals(one.Texture, other.Texture) ? "texture"
        : (one.ClipX, one.ClipY, one.ClipWidth, one.ClipHeight) != (other.ClipX, other.ClipY, other.ClipWidth, other.ClipHeight) ? "clip"
        : one.Blend != other.Blend ? "blend" : one.Tint != other.Tint || one.Grey != other.Grey ? "colour" : one.Equals(other) ? "order" : "mask";
}
