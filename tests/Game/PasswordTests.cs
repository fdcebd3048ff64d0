#nullable enable
using main;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

public class PasswordTests
{
    [Theory]
    [InlineData("")]
    [InlineData("らーめん")]
    [InlineData("aaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaa")]
    public void AMistypedPasswordIsNone(string text)
    {
        byte[] data = System.Text.Encoding.UTF8.GetBytes(text);
        string password = AppData.PasswordEncode(data);
        Assert.Equal(data, AppData.PassworDecode(password));
        for (int i = 0; i < password.Length; i++)
        {
            char other = password[i] == 'A' ? 'B' : 'A';
            Assert.Null(AppData.PassworDecode(password[..i] + other + password[(i + 1)..]));
        }
        Assert.All(["", "AAAA", "?", password[4..]], broken => Assert.Null(AppData.PassworDecode(broken)));
    }

    /// <summary>Saves go on with their own key.</summary>
    [Fact]
    public void PasswordsLeaveTheKeyOfSavesAlone()
    {
        byte[] before = [1, 2, 3], after = [1, 2, 3];
        Encrypter.Encode(before);
        AppData.PassworDecode(AppData.PasswordEncode([7]));
        Encrypter.Encode(after);
        Assert.Equal(before, after);
    }
}
