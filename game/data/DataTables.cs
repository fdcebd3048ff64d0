namespace data;

/// <summary>
/// Loads the master-data tables into <see cref="AppData"/>: their files stand in the order of <see cref="All"/>
/// in the archive's "scr.inf", each with one record a line.
/// </summary>
public static class DataTables
{
    /// <summary>A table: its record's name, how to load it, and whether rows are filed by id instead of by line.</summary>
    public sealed record Table(string Name, bool ById, Action<AppData, string, string[]> Load);

    public static readonly Table[] All =
    [
        Of<Talk>((hub, rows) => hub.talkList_ = rows),
        Of<FixEvent>((hub, rows) => hub.eventList_ = rows, byId: true),
        Of<News>((hub, rows) => hub.newsList_ = rows),
        Of<EvMessage>((hub, rows) => hub.evMessageList_ = rows),
        Of<Help>((hub, rows) => hub.helpList_ = rows),
        Of<BalloonData>((hub, rows) => hub.fukidashiList_ = rows),
        Of<SoupBoilTime>((hub, rows) => hub.soupBoilTimeList_ = rows),
        Of<SoupMaterial>((hub, rows) => hub.soupMaterialList_ = rows),
        Of<SoupAffinity>((hub, rows) => hub.soupAffinityList_ = rows),
        Of<StoreParts>((hub, rows) => hub.storePartsList_ = rows),
        Of<NoodlesMaterial>((hub, rows) => hub.noodlesMaterialList_ = rows),
        Of<Bowl>((hub, rows) => hub.bowlList_ = rows),
        Of<Noodles>((hub, rows) => hub.noodlesImgList_ = rows),
        Of<RamenCalc>((hub, rows) => hub.ramenCalcList_ = rows),
        Of<RamenSkill>((hub, rows) => hub.ramenSkillList_ = rows),
        Of<ToppingMaterial>((hub, rows) => hub.toppingList_ = rows),
        Of<RamenName>((hub, rows) => hub.ramenNameList_ = rows),
        Of<HideArea>((hub, rows) => hub.hideArea_ = rows),
        Of<ChipModel>((hub, rows) => hub.chipModelList_ = rows),
        Of<StoreData>((hub, rows) => hub.storeDataList_ = rows),
        Of<Customer>((hub, rows) => hub.customerList_ = rows),
        Of<StorePattern>((hub, rows) => hub.storePatternList_ = rows),
        Of<StoreEquip>((hub, rows) => hub.storeEquipList_ = rows),
        Of<ClerkModel>((hub, rows) => hub.clerkList_ = rows),
        Of<ClerkSkill>((hub, rows) => hub.clerkSkillList_ = rows),
        Of<MasterModel>((hub, rows) => hub.masterList_ = rows),
        Of<ItemData>((hub, rows) => hub.itemList_ = rows),
        Of<EnemyStoreModel>((hub, rows) => hub.enemyStoreList_ = rows),
        Of<Custom>((hub, rows) => hub.customList_ = rows),
        Of<Casket>((hub, rows) => hub.casketList_ = rows),
        Of<RallyData>((hub, rows) => hub.rallyList_ = rows),
        Of<Review>((hub, rows) => hub.reviewList_ = rows),
        Of<Contest>((hub, rows) => hub.contestList_ = rows),
        Of<Trophy>((hub, rows) => hub.trophyList_ = rows),
        Of<Rank>((hub, rows) => hub.rankList_ = rows),
        Of<Compati>((hub, rows) => hub.compatiList_ = rows),
        Of<InstantNoodles>((hub, rows) => hub.instandNoodlesList_ = rows),
        Of<InstantSoup>((hub, rows) => hub.instantSoupList_ = rows),
        Of<Topics>((hub, rows) => hub.topicsList_ = rows),
        Of<FinishSkill>((hub, rows) => hub.finishSkillList_ = rows),
        Of<EatComment>((hub, rows) => hub.eatCommentList_ = rows),
        Of<GradeReview>((hub, rows) => hub.gradeReviewList_ = rows),
        Of<ToppingCombo>((hub, rows) => hub.toppingComboList_ = rows),
        Of<BuildCombo>((hub, rows) => hub.buildComboList_ = rows),
        Of<Economy>((hub, rows) => hub.economyList_ = rows),
        Of<JapanChipModel>((hub, rows) => hub.japanChipModelList_ = rows, byId: true),
        Of<Prefecture>((hub, rows) => hub.prefectureList_ = rows),
        Of<JapanRegion>((hub, rows) => hub.japanRegionList_ = rows),
        Of<InvestBuild>((hub, rows) => hub.investBuildList_ = rows, byId: true),
        Of<SideMenu>((hub, rows) => hub.sideMenuList_ = rows),
        Of<YuruChar>((hub, rows) => hub.yuruCharList_ = rows),
        Of<Avatar>((hub, rows) => hub.avatarList_ = rows),
        Of<FesData>((hub, rows) => hub.fesDataList_ = rows),
        Of<NameData>((hub, rows) => hub.nameList_ = rows),
        Of<ClerkCreate>((hub, rows) => hub.clerkCreateList_ = rows),
        Of<ClerkParts>((hub, rows) => hub.clerkPartsList_ = rows),
        Of<FesEvent>((hub, rows) => hub.fesEvent_ = rows),
        Of<SugorokuBack>((hub, rows) => hub.sugorokuBackList_ = rows),
        Of<SugorokuParts>((hub, rows) => hub.sugorokuPartsList_ = rows, byId: true),
        Of<SugorokuMapModel>((hub, rows) => hub.sugorokuMapList_ = rows),
        Of<CarParts>((hub, rows) => hub.carPartsList_ = rows),
        Of<Card>((hub, rows) => hub.cardList_ = rows),
        Of<RallyStore>((hub, rows) => hub.rallyStoreList_ = rows),
        Of<GachaPrize>((hub, rows) => hub.gachaPrizeList_ = rows),
        Of<GachaPanel>((hub, rows) => hub.gachaPanelList_ = rows),
        Of<EventSkill>((hub, rows) => hub.eventSkillList_ = rows),
        Of<WeeklyBonus>((hub, rows) => hub.weeklyBonusList_ = rows),
        Of<MedalItem>((hub, rows) => hub.medalList_ = rows),
        Of<Notice>((hub, rows) => hub.noticeList_ = rows),
        Of<TableCompati>((hub, rows) => hub.tableCompatiList_ = rows),
        Of<Wish>((hub, rows) => hub.wishList_ = rows),
        Of<Headline>((hub, rows) => hub.headlineList_ = rows),
        Of<Resident>((hub, rows) => hub.residentList_ = rows),
        Of<Praise>((hub, rows) => hub.praiseList_ = rows),
    ];

    /// <param name="loaded">Called after each table.</param>
    public static void Load(JarInflater archive, AppData hub, Action loaded)
    {
        var names = Lines(archive, "scr.inf");
        for (var i = 0; i < All.Length; i++)
        {
            All[i].Load(hub, names[i], Lines(archive, names[i]));
            loaded();
        }
        DataLinks.Make(hub);
    }

    private static string[] Lines(JarInflater archive, string name)
    {
        var data = archive.GetData(name) ?? throw new FileNotFoundException($"The data archive has no file {name}.");
        return JString.New(data).Split('\n', StringSplitOptions.RemoveEmptyEntries);
    }

    private static Table Of<T>(Action<AppData, T[]> store, bool byId = false) where T : BaseData, new() =>
        new(typeof(T).Name, byId, (hub, file, lines) => store(hub, byId ? FiledById(Read<T>(file, lines)) : Read<T>(file, lines)));

    private static T[] Read<T>(string file, string[] lines) where T : BaseData, new()
    {
        var rows = new T[lines.Length];
        for (var i = 0; i < lines.Length; i++)
        {
            var fields = new StringArrayStream(lines[i]);
            try
            {
                rows[i] = new T();
                rows[i].DataLoad(fields);
                rows[i].NewGame();
            }
            catch (Exception e) when (e is FormatException or OverflowException or IndexOutOfRangeException or ArgumentException)
            {
                throw new InvalidDataException($"{file}, line {i + 1}, column {fields.Position}: {e.Message}", e);
            }
        }
        return rows;
    }

    private static T[] FiledById<T>(T[] rows) where T : BaseData
    {
        var filed = new T[rows.Select(row => row.id_).DefaultIfEmpty().Max() + 1];
        foreach (var row in rows)
        {
            filed[row.id_] = row;
        }
        return filed;
    }
}
