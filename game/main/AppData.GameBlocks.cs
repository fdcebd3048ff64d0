namespace main;

/// <summary>The blocks of the game save that hold tables, walkers and recipes.</summary>
public partial class AppData
{
    /// <summary>A table's records, each with its row and the length of what it remembers.</summary>
    /// <param name="save">How a record is written.</param>
    private static void SaveTable(BaseData[] table, ByteArrayOutputStream os, Action<BaseData, OutputStream> save)
    {
        StreamUtil.WriteShort(os, table.Count(record => record != null));
        for (int i = 0; i < table.Length; i++)
        {
            if (table[i] != null)
            {
                StreamUtil.WriteShort(os, i);
                os.WritePart(table[i], save);
            }
        }
    }

    /// <summary>Each record reads from its own bytes, so one that has grown or shrunk since doesn't disturb the next.</summary>
    private static void LoadTable(BaseData[] table, byte[] data, Func<BaseData, Action<InputStream>> load)
    {
        var stream = new ByteArrayInputStream(data);
        for (int count = data.Length == 0 ? 0 : StreamUtil.ReadShort(stream); count > 0; count--)
        {
            int row = StreamUtil.ReadShort(stream);
            byte[] state = StreamUtil.Read(stream, true);
            if (Lib.CheckLength(table, row) && table[row] != null)
            {
                LoadRecord(table[row], state, load(table[row]));
            }
        }
    }

    private static void LoadRecord(BaseData record, byte[] state, Action<InputStream> load)
    {
        try
        {
            load(new ByteArrayInputStream(state));
        }
        catch (Exception e) when (Lib.IsDamage(e))
        {
            Log.Error($"{record.GetType().Name} {record.id_} remembers nothing that makes sense and begins anew", e);
            record.NewGame();
        }
    }

    private void SaveHumans(OutputStream os)
    {
        StreamUtil.WriteInt(os, humans_.Length);
        foreach (var humans in humans_)
        {
            StreamUtil.WriteInt(os, humans.Size());
            foreach (var human in humans)
            {
                human.Save(os);
            }
        }
    }

    private void LoadHumans(InputStream stream)
    {
        int groups = StreamUtil.ReadInt(stream);
        for (int group = 0; group < groups; group++)
        {
            for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
            {
                HumanBase human = group == HUMAN_CLERK ? new HumanClerk() : new HumanCustomer();
                human.Load(stream);
                humans_[group].Add(human);
            }
        }
    }

    private void TransferTakeMenu(SaveStream save) =>
        save.List(ref player_.takeMenu_);

    private void TransferTakeClerk(SaveStream save) =>
        save.List(ref player_.takeClerk_);

    /// <summary>For how many seasons each bowl has been on the menu.</summary>
    private void TransferSeasons(SaveStream save)
    {
        var recipes = player_.GetAllRecipe();
        int count = recipes.Size();
        save.Value(ref count);
        for (int i = 0; i < Math.Min(count, recipes.Size()); i++)
        {
            save.Value(ref recipes.Get(i).seasonCount_);
        }
    }
}
