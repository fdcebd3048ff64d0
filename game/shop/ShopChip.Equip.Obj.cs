namespace game;

public partial class ShopChip
{
    public partial class Equip
    {
        /// <summary>A pot on a stove, a basket in a boiler, or a place for a bowl on a worktop.</summary>
        public class Obj
        {
            public Equip parent_;
            public int frame_, seb_ = -1;

            /// <summary>In a boiler 0 while the noodles boil and 1 when they are done; a worktop's clerks set it.</summary>
            public int step_;

            /// <summary>A pot's soup and what it holds; the time in a basket and what the noodles need.</summary>
            public int count_, countMax_;

            /// <summary>The order whose noodles or bowl are here.</summary>
            public RamenTicket? ticket_
            {
                get;
                set
                {
                    field = value;
                    parent_.isCleared_ &= value == null;
                }
            }

            /// <summary>The soup in a bowl without an order; -1 for none.</summary>
            public int soupColor_ = -1;

            /// <summary>The guest whose order it is, until all guests are loaded; -1 for none.</summary>
            private int loadFinalTicket_ = -1;

            public Obj(Equip parent)
            {
                parent_ = parent;
                countMax_ = GetCountMax();
            }

            /// <summary>How much soup a pot holds.</summary>
            public int GetCountMax() => parent_.GetModel() is { type_: StoreEquip.TYPE_STOVE } stove ? stove.stoveSoupStock_ : 0;

            /// <summary>One step of the simulation on equipment of a type.</summary>
            /// <returns>What there may be to do here now.</returns>
            public Chores Process(int type)
            {
                switch (type)
                {
                    case StoreEquip.TYPE_STOVE:
                        frame_ = (frame_ + 1) % apdat_.resStoreEquip_.seb[seb_].GetMaxFrame();
                        return count_ > 0 ? Chores.None : Chores.Soup;
                    case StoreEquip.TYPE_BOIL when ticket_ != null:
                        Boil(ticket_);
                        return step_ == 0 ? Chores.None : Chores.Noodles;
                    case StoreEquip.TYPE_BOIL:
                        frame_ = step_ = 0;
                        return Chores.None;
                    case StoreEquip.TYPE_WORKTOP when ticket_ != null:
                        return ticket_.state_ == RamenTicket.STATE_COMPLETE ? Chores.Bowls : Chores.Toppings;
                    case StoreEquip.TYPE_WORKTOP when parent_.Available():
                        // In earlier saves soup may stand here for which nobody brings noodles any more, and would bar the place for ever.
                        step_ = 0;
                        return Chores.None;
                    default:
                        return Chores.None;
                }
            }

            public void Draw(Graphics g, int x, int y)
            {
                switch (parent_.GetModelType())
                {
                    case StoreEquip.TYPE_STOVE:
                        DrawPot(g, x, y);
                        break;
                    case StoreEquip.TYPE_BOIL when ticket_ != null:
                        int done = step_ == 0 ? 0 : count_ / 8 % 2 + 1;
                        apdat_.resStoreEquip_.DrawSeb(g, x, y, seb_, frame_ / 8 % 2 + done);
                        break;
                    case StoreEquip.TYPE_WORKTOP when step_ == 1 || step_ != 2 && ticket_ != null:
                        DrawBowl(g, x, y);
                        break;
                }
            }

            public void Transfer(SaveStream save)
            {
                save.Value(ref frame_);
                save.Value(ref seb_);
                save.Value(ref step_);
                save.Value(ref count_);
                save.Value(ref countMax_);
                loadFinalTicket_ = save.Loading || ticket_ == null ? -1 : SavedTicket.IndexOf(ticket_.human_);
                save.Value(ref loadFinalTicket_);
                save.Value(ref soupColor_);
            }

            public void LoadFinal() => ticket_ = SavedTicket.CustomerAt(loadFinalTicket_)?.ticket_;

            private void Boil(RamenTicket ticket)
            {
                frame_++;
                count_++;
                if (step_ == 0 && count_ >= countMax_)
                {
                    (step_, count_) = (1, 0);
                    ticket.state_ = RamenTicket.STATE_BOIL_END;
                }
            }

            /// <summary>The soup's picture has a row for each fifth that is left; with less there is none to see.</summary>
            private void DrawPot(Graphics g, int x, int y)
            {
                const int SOUP = 1, STEAM = 2;
                int level = 4 - Lib.GetRatio(count_, countMax_) / 20;
                bool soup = count_ > 0 && level < 4;
                Seb pot = apdat_.resStoreEquip_.seb[seb_];
                for (int i = 0; i < pot.GetLayersNum(); i++)
                {
                    Sprite layer = pot.GetSprite(frame_, i);
                    if (!layer.IsEmpty && layer.TexId >= 0 && (soup || i is not (SOUP or STEAM)))
                    {
                        int v = i == SOUP ? Math.Max(level, 0) * layer.H : layer.V;
                        Lib.DrawPart(g, apdat_.resStoreEquip_.GetImage(layer.TexId), x, y, layer, layer.U, v, layer.W, layer.H);
                    }
                }
            }

            private void DrawBowl(Graphics g, int x, int y)
            {
                Sprite place = apdat_.resStoreEquip_.seb[seb_].GetSprite(0, 0);
                Image picture = apdat_.resBowl_.GetImage(parent_.parentChip_.Interior.info_.GetRamenBowl().miniImgID_);
                Seb bowl = apdat_.resBowl_.seb[RESBOWL_SEB_MINI_BOWL];
                int frame = place.U / (picture.GetWidth() / place.W);
                for (int i = 0; i < Math.Min(bowl.GetLayersNum(), 3); i++)
                {
                    Sprite layer = bowl.GetSprite(frame, i);
                    if (layer.IsEmpty || layer.TexId < 0 || i == 1 && ticket_ != null || i == 2 && ticket_ == null)
                    {
                        continue;
                    }
                    int u = i switch
                    {
                        1 when soupColor_ != -1 => soupColor_ * layer.W,
                        2 when ticket_ != null => ticket_.GetSoupFeatureIndex() * layer.W,
                        _ => layer.U,
                    };
                    Lib.DrawPart(g, i == 0 ? picture : apdat_.resBowl_.GetImage(layer.TexId), x + place.X, y + place.Y, layer, u, layer.V, layer.W, layer.H);
                }
            }
        }
    }
}
