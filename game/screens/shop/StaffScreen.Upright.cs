namespace form;

/// <summary>An upright view has room for one storey, with three people side by side; tabs lead to the others, and the page lies over it.</summary>
internal sealed partial class StaffScreen
{
    private const int COLUMNS = 3, PEOPLE = 124, UPRIGHT_SHELF = 27;

    private void DrawUpright(Graphics g)
    {
        var view = BelowCloth(g);
        DrawShelf(view.Bottom(UPRIGHT_SHELF, out view));
        var tabs = view.Top(Area.TAB + 2, out var house);
        tabs.Fill(Palette.Cedar[2]);
        DrawRooms(house);
        foreach (var cell in house.Rows(floors_[floor_], PEOPLE))
        {
            DrawUprightPlace(cell.Inset(2, 0, 1, 4));
        }
        var names = tabs.Inset(2, 2, 2, 0);
        names.Tabs(tabs_, 0, tabNames_);
        names.Column(WORKING, FLOORS, 0).Mark(false, lacksStaff_);
    }

    /// <summary>A floor below every three.</summary>
    private void DrawRooms(Area house)
    {
        house.Clip();
        int first = floors_[floor_].Position / PEOPLE * COLUMNS;
        for (int y = -floors_[floor_].Position % PEOPLE; y < house.Height; y += PEOPLE, first += COLUMNS)
        {
            var room = house.At(0, y, house.Width, PEOPLE);
            DrawRoom(room.Inset(0, 0, 0, 3), floor_, first);
            room.Bottom(3).Fill(Palette.Cedar[2]);
        }
        if (floor_ == WORKING)
        {
            // What is urgent stands on the wall, as on the beam of a wide view.
            var wall = house.At(0, -floors_[WORKING].Position, house.Width, BEAM);
            var line = lacksStaff_ ? StaffPictures.DrawBeam(wall, Palette.Shu) : wall.Inset(8, 4, 8, -4);
            int ink = lacksStaff_ ? Palette.Cream[4] : Palette.Cedar[1];
            line.Text(which_, color: ink).Text(hints_[WORKING], Graphics.ANCHOR_RIGHT, ink);
        }
        else if (floor_ == APPLYING)
        {
            // On paper, as the street lies in the dark at night. Nobody can be carried in here: the other storeys are behind their tabs.
            string hint = people_[APPLYING].Length == 0 || wanted_ == null ? hints_[APPLYING] : "雇えるのは、ひとりです";
            var note = house.At(0, 3 - floors_[APPLYING].Position, house.Width, 17).Middle(Letters.Words.StringWidth(LT(hint)) + 12, 17);
            note.Plate(Palette.Cedar[0], Palette.Cream[4]);
            note.Centred(hint, Palette.Cedar[1]);
        }
        house.G.PopClip();
    }

    private void DrawUprightPlace(Area cell)
    {
        if (MemberAt(floor_, cell.Index) is { } member)
        {
            DrawMember(cell, floor_, member, cards_[floor_] + 2, cards_[floor_] - 3);
        }
        else
        {
            DrawPlace(cell, floor_, cell.Index);
        }
    }
}
