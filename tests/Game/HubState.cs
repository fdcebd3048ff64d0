using System.Reflection;
using main;

namespace Noren.Tests;

/// <summary>Remembers the game's tables, pictures and player, and puts them back when a test with its own is over.</summary>
internal sealed class HubState : IDisposable
{
    private readonly (FieldInfo Field, object Value)[] fields =
    [
        .. typeof(AppData).GetFields(BindingFlags.Public | BindingFlags.Instance).Where(field => !field.IsInitOnly)
            .Select(field => (field, field.GetValue(AppData.GetInstance()))),
    ];

    public void Dispose() => Array.ForEach(fields, entry => entry.Field.SetValue(AppData.GetInstance(), entry.Value));
}
