namespace game;

/// <summary>The board's record in the game save. Its order is for good.</summary>
public partial class Sugoroku
{
    public void Save(OutputStream os)
    {
        SaveBase(os);
        Transfer(new(os));
    }

    /// <summary>Reads a drive, which goes on where it was, once its truck is in the picture again.</summary>
    public void Load(InputStream ism)
    {
        LoadBase(ism);
        Transfer(new(ism));
        if (IsKnown())
        {
            map_.regionID_ = SugorokuMap.Create(GetModel().mapID_).regionID_;
            InsertCommandDefCamera();
            Rank();
        }
    }

    /// <summary>Whether everything that the drive refers to is still there.</summary>
    public bool IsKnown() =>
        apdat_.sugorokuMapList_.Has(modelID_) && Lib.CheckLength(cars_, activeCar_) && cars_.Any(car => car.isPlayer())
        && cars_.All(car => car.mapID_ == modelID_ && car.GetUnderChip(map_) != null && car.dicePow_.Length > 0)
        && getCardIDs_.Length > 0 && getCardIDs_.Concat(cardRoulette_).All(apdat_.cardList_.Has)
        && script_.Count > 0 && Commands.All(IsKnown);

    private IEnumerable<int[]> Commands => Enumerable.Range(0, script_.Count).Select(i => script_[i]);

    private static bool IsKnown(int[] command) =>
        command is [var kind, ..] && Lib.CheckLength(lengths_, kind) && command.Length == lengths_[kind]
        && (kind != SCR_USE_CARD || apdat_.cardList_.Has(new CardPlay(command).Card));

    private void Transfer(SaveStream save)
    {
        save.Record(ref map_);
        camera_ = save.Loading ? new(map_) : camera_;
        save.Value(ref modelID_);
        save.Value(ref camera_.scale_);
        save.Value(ref activeCar_);
        save.List(ref cars_);
        save.Value(ref turn_);
        save.Ints(ref dice_);
        save.Value(ref camera_.camX_);
        save.Value(ref camera_.camY_);
        save.Ints(ref getCardIDs_);
        save.Ints(ref cardRoulette_);
        save.List(ref wetherEffect_);
        save.List(ref pointEffect_, sale =>
        {
            sale ??= new(this);
            sale.Transfer(save);
            return sale;
        });
    }
}
