#nullable enable
namespace DudeVuziveda.ui;

/// <summary>Items that open and close, so that a list shows a tree; and items as what they are.</summary>
public partial class ScrollList
{
    /// <summary>Makes the entry for an item below another.</summary>
    public delegate Child AddFunc(object listItem);

    public Child CreateChild(object obj, IEnumerable<object?>? list = null, bool showArrow = false, AddFunc? func = null) =>
        new(this, obj, list?.ToList(), showArrow, func);

    /// <summary>Adds an item, and those below it if it is open.</summary>
    public Child AddChild(object obj, IEnumerable<object?>? list = null, bool open = false, bool showArrow = false, AddFunc? func = null)
    {
        var child = CreateChild(obj, list, showArrow, func);
        list_.Add(child);
        if (open)
        {
            child.Open();
        }
        return child;
    }

    public T GetItem<T>(int index) => (T)list_[index]!;

    /// <summary>Null while nothing is selected.</summary>
    public T? GetSelectItem<T>() where T : class => select_ >= 0 && select_ < Max ? (T?)list_[select_] : null;

    /// <param name="nullCut">Leaves empty items out.</param>
    public List<T?> ToList<T>(bool nullCut) => [.. list_.Where(item => item != null || !nullCut).Cast<T?>()];

    /// <summary>An item with others below it, or one of those.</summary>
    public sealed class Child
    {
        private readonly ScrollList scrollList_;
        private readonly AddFunc? addFunc_;
        private readonly bool showArrow_;

        /// <summary>The entries that the open item has put into the list.</summary>
        private readonly List<Child> extends_ = [];

        internal Child(ScrollList scrollList, object obj, List<object?>? list, bool showArrow, AddFunc? func) =>
            (scrollList_, object_, list_, showArrow_, addFunc_) = (scrollList, obj, list, showArrow, func);

        public object object_ { get; }

        /// <summary>What is below it; null if nothing ever is.</summary>
        public List<object?>? list_ { get; }

        public Child? parent_ { get; private set; }

        /// <summary>How many items are above it.</summary>
        public int level_ { get; private set; }

        public bool open_ { get; private set; }

        public bool IsList => list_ != null;

        /// <summary>The player can open and close it.</summary>
        public bool IsShowArrow => IsList && showArrow_;

        public void OpenClose()
        {
            if (!IsShowArrow)
            {
                return;
            }
            if (open_)
            {
                Close();
            }
            else
            {
                Open();
            }
            scrollList_.SizeChange();
        }

        /// <summary>Puts what is below it right behind it.</summary>
        public void Open()
        {
            if (open_ || list_ == null)
            {
                return;
            }
            open_ = true;
            foreach (object? item in list_)
            {
                if (item != null)
                {
                    extends_.Add(Below(item));
                }
            }
            scrollList_.list_.InsertRange(scrollList_.list_.IndexOf(this) + 1, extends_);
        }

        public void Close()
        {
            foreach (var entry in extends_)
            {
                entry.Close();
                scrollList_.list_.Remove(entry);
            }
            extends_.Clear();
            open_ = false;
        }

        /// <summary>Adds something below it, at the end.</summary>
        public void Add(object obj)
        {
            list_?.Add(obj);
            Refresh();
        }

        public void Remove(object obj)
        {
            list_?.Remove((obj as Child)?.object_ ?? obj);
            Refresh();
        }

        /// <summary>Shows what is below it now; deeper items are closed then.</summary>
        private void Refresh()
        {
            if (open_)
            {
                Close();
                Open();
                scrollList_.SizeChange();
            }
        }

        private Child Below(object item)
        {
            var entry = addFunc_?.Invoke(item) ?? scrollList_.CreateChild(item);
            (entry.parent_, entry.level_) = (this, level_ + 1);
            return entry;
        }
    }
}
