namespace game;

public partial class ShopChip
{
    /// <summary>Kitchen equipment on a cell.</summary>
    public partial class Equip
    {
        public ShopChip parentChip_ = null!;
        public int modelID_;
        public int seb_ = -1, frame_;

        /// <summary>The direction it faces.</summary>
        public int dir_;

        /// <summary>0: running.</summary>
        public sbyte switch_ = 1;

        /// <summary>Its pots, baskets or places for bowls.</summary>
        public Vector<Obj> objects_ = new();

        /// <summary>The clerk who works at it; -1 for none.</summary>
        public int useClerk_ = -1;

        /// <summary>Bowls that wait to be washed here.</summary>
        public int emptyBowl_;

        /// <summary>The side orders that are made here.</summary>
        public Vector<HumanCustomer.SideTicket> sideOrder_ = new();

        /// <summary>A boiler or worktop on which there is nothing.</summary>
        private bool isCleared_;

        public Equip()
        {
        }

        public Equip(int modelID, int dir, ShopChip parent)
        {
            (modelID_, dir_, parentChip_) = (modelID, dir, parent);
            Init();
        }

        /// <summary>Makes its pots, baskets or places anew.</summary>
        public void Init()
        {
            Dispose();
            objects_ = new Vector<Obj>();
            (seb_, frame_, switch_, emptyBowl_, isCleared_) = (-1, 0, 1, 0, false);
            if (GetModel() is not { } model)
            {
                return;
            }
            seb_ = dir_ == 2 ? model.seb_ : model.turnSeb_;
            if (model.type_ == StoreEquip.TYPE_OTHER)
            {
                return;
            }
            int[][] layers = apdat_.resStoreEquip_.seb[seb_].GetSprites(0);
            for (int i = 1; i < layers.Length; i++)
            {
                if (layers[i] != null && IsPlace(layers[i][Seb.SP_TEX_ID]))
                {
                    objects_.AddElement(new Obj(this) { seb_ = GetObjectSeb(model.type_, layers[i][Seb.SP_TEX_ID]) });
                }
            }
        }

        public void Rebuild(int modelID)
        {
            modelID_ = modelID;
            Init();
        }

        public StoreEquip? GetModel() => Lib.CheckLength(apdat_.storeEquipList_, modelID_) ? apdat_.storeEquipList_[modelID_] : null;

        public int GetModelID() => GetModel()?.id_ ?? -1;

        public int GetModelType() => GetModel()?.type_ ?? -1;

        /// <summary>One step of the simulation.</summary>
        /// <returns>What there may be to do here now.</returns>
        public Chores Process()
        {
            if (isCleared_ || GetModel() is not { } model)
            {
                return Chores.None;
            }
            if (model.exSwitch_ == 0 && switch_ == 0)
            {
                frame_ = (frame_ + 1) % apdat_.resStoreEquip_.seb[seb_].GetMaxFrame();
            }
            Chores chores = sideOrder_.IsEmpty() ? Chores.None : Chores.Sides;
            bool isEmpty = model.type_ is StoreEquip.TYPE_BOIL or StoreEquip.TYPE_WORKTOP;
            foreach (Obj place in objects_)
            {
                chores |= place.Process(model.type_);
                isEmpty &= place.ticket_ == null;
            }
            isCleared_ = isEmpty;
            return chores;
        }

        /// <summary>The clerk who works at it, or null.</summary>
        public HumanClerk? GetUseClerk()
        {
            if (useClerk_ != -1)
            {
                foreach (HumanClerk clerk in parentChip_.Interior.info_.clerk_)
                {
                    if (clerk.id_ == useClerk_)
                    {
                        return clerk;
                    }
                }
                useClerk_ = -1;
            }
            return null;
        }

        public bool Available() => GetModel() != null && GetUseClerk() == null;

        /// <summary>Reserves it for a clerk if it is free; null frees it.</summary>
        public void SetUseClerk(HumanClerk? c)
        {
            if (c == null)
            {
                useClerk_ = -1;
            }
            else if (GetUseClerk() == null)
            {
                useClerk_ = c.id_;
            }
        }

        /// <summary>Whether it is a stove on which there is soup.</summary>
        public bool HoldsSoup => GetModelType() == StoreEquip.TYPE_STOVE && objects_.Any(pot => pot.count_ > 0);

        /// <summary>What is lost if another one takes its place, as the player is told; null for nothing.</summary>
        public string? Loss => HoldsSoup ? "鍋のスープはなくなります。<br>夜、お客さんが帰ったあとがおすすめです。" : HoldsOrders ? "待っているお客さんは帰ります" : null;

        /// <summary>Guests wait for what is made here, or for what can be made nowhere else.</summary>
        private bool HoldsOrders => sideOrder_.Size() > 0 || objects_.Any(static place => place.ticket_ != null) || parentChip_.Interior.info_.NeedsForOrders(parentChip_);

        /// <summary>Takes over all that is on another piece of the same model: soup, noodles, bowls and orders.</summary>
        public void TakeOver(Equip other)
        {
            foreach (var (place, before) in objects_.Zip(other.objects_))
            {
                (place.step_, place.count_, place.countMax_, place.soupColor_, place.ticket_) = (before.step_, before.count_, before.countMax_, before.soupColor_, before.ticket_);
                before.ticket_ = null;
            }
            (sideOrder_, other.sideOrder_, emptyBowl_) = (other.sideOrder_, new(), other.emptyBowl_);
        }

        /// <summary>Whether it is a boiler with room for more noodles.</summary>
        public bool AddNoodlesCheck() => GetModelType() == StoreEquip.TYPE_BOIL && GetEmptyNoodlesNum() > 0;

        public int GetEmptyNoodlesNum()
        {
            int empty = 0;
            foreach (Obj place in objects_)
            {
                empty += place.ticket_ == null ? 1 : 0;
            }
            return empty;
        }

        /// <summary>Puts an order's noodles into the first free basket.</summary>
        public void AddNoodles(RamenTicket t, HumanClerk h)
        {
            if (!AddNoodlesCheck())
            {
                return;
            }
            foreach (Obj basket in objects_)
            {
                if (basket.ticket_ == null)
                {
                    basket.ticket_ = t;
                    (basket.step_, basket.count_, basket.countMax_) = (0, 0, GetBoilTime(t, h));
                    return;
                }
            }
        }

        /// <summary>Frees its clerk and sends home everyone whose order is on it.</summary>
        public void Dispose()
        {
            GetUseClerk()?.BeginAgain();
            var customers = new Vector<HumanCustomer>();
            foreach (Obj place in objects_)
            {
                if (place.ticket_ != null)
                {
                    customers.AddElement(place.ticket_.human_);
                    place.ticket_ = null;
                }
            }
            foreach (HumanCustomer.SideTicket ticket in sideOrder_)
            {
                customers.AddElement(ticket.human_);
            }
            if (!customers.IsEmpty())
            {
                parentChip_.Interior.info_.ClearTicketInfo(customers, true);
            }
        }

        /// <param name="loaded">When reading: takes the side orders, to be found once the guests are loaded.</param>
        public void Transfer(SaveStream save, ShopMap.LoadedLinks loaded)
        {
            save.Value(ref modelID_);
            save.Value(ref seb_);
            save.Value(ref frame_);
            save.Value(ref dir_);
            save.Value(ref switch_);
            save.List(ref objects_, place =>
            {
                place ??= new(this);
                place.Transfer(save);
                return place;
            });
            save.Value(ref useClerk_);
            save.Value(ref emptyBowl_);
            var orders = SavedTicket.Of(sideOrder_);
            save.List(ref orders, ticket => SavedTicket.Transfer(save, ticket));
            if (save.Loading)
            {
                loaded.SideOrders.AddRange(orders.Select(ticket => (this, ticket)));
            }
        }

        /// <summary>Whether a layer is a place for something, which menus show as a picture.</summary>
        internal static bool IsPlace(int texId) => texId is >= 0 and < 400 or 404 or 405;

        private static int GetObjectSeb(int type, int texId) => type switch
        {
            StoreEquip.TYPE_STOVE => RESSTORE_EQUIP_SEB_POT + texId switch { RESSTORE_EQUIP_IMG_POT_LOW => 1, RESSTORE_EQUIP_IMG_POT_TALL => 2, _ => 0 },
            StoreEquip.TYPE_BOIL => RESSTORE_EQUIP_SEB_BASKET,
            StoreEquip.TYPE_WORKTOP => RESSTORE_EQUIP_SEB_BOWL,
            _ => -1,
        };

        /// <summary>How many steps the noodles take with this clerk.</summary>
        private int GetBoilTime(RamenTicket t, HumanClerk h)
        {
            int time = GetModel() is { } model ? t.GetBoilTime(model) : 0;
            time -= h.GetParam(ClerkModel.PARAM_COOK) / 5;
            time -= time * (h.clerk_?.GetSkillValue(ClerkSkill.TYPE_QUICK_BOIL) ?? 0) / 100;
            return time < 2 || h.storeInfo_?.IsFever() == true ? 1 : time;
        }
    }
}
