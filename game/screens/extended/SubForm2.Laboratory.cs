namespace form;

/// <summary>The office that analyses bowls.</summary>
public partial class SubForm2
{
    /// <summary>With the bowls of a shop; without one, those in stock.</summary>
    public static SubForm2 CreateRamenanAnalysis(StoreInfo store) => new(TYPE_RAMEN_ANALYSIS_2) { storeInfo_ = store };
}
