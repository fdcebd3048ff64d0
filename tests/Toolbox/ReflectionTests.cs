using Xunit;
using zanvo.vexa.type;
using zanvo.vexa.util;

namespace Noren.Tests.Toolbox;

public class ReflectionTests
{
    private const string SAMPLE = "Noren.Tests.Toolbox.ReflectionTests.Sample";

    public enum Size
    {
        Small = 1,
        Large = 2,
    }

    [Theory]
    [InlineData("zanvo.vexa.type.Point", typeof(Point))]
    [InlineData("[framework] zanvo.vexa.type.Point", typeof(Point))]
    [InlineData("[System.Private.CoreLib]System.Environment.SpecialFolder", typeof(Environment.SpecialFolder))]
    [InlineData(SAMPLE + ".Inner", typeof(Sample.Inner))]
    public void ClassesAreFoundWithinModulesAndClasses(string name, Type type) => Assert.Equal(type, ReflectionUtil.GetType(name));

    [Fact]
    public void ValuesAreSetInFieldsAndProperties()
    {
        var sample = new Sample();
        ReflectionUtil.SetValue(sample, "number", 4);
        ReflectionUtil.SetValue(sample, "Text", "b");
        ReflectionUtil.SetValue(SAMPLE, "Shared", 5);
        Assert.Equal((4, "b", 5), (sample.number, sample.Text, ReflectionUtil.GetValue<int>(SAMPLE, "Shared")));
        Assert.Null(ReflectionUtil.GetValue<string>(sample, "nothing"));
        Assert.Throws<FormatException>(() => ReflectionUtil.SetValue(sample, "Text", ""));
        Assert.Equal(Size.Large, ReflectionUtil.GetEnum("Noren.Tests.Toolbox.ReflectionTests.Size", 2));
    }

    [Fact]
    public void ArgumentsChooseTheMethod()
    {
        var sample = new Sample();
        Assert.Equal("number 3", ReflectionUtil.Invoke<string>(sample, "Tell(int)", 3));
        Assert.Equal("text ", ReflectionUtil.Invoke<string>(sample, "Tell", [null]));
        Assert.Equal(7, ReflectionUtil.Invoke<int>(SAMPLE, "Sum", 3, 4));
        Assert.Throws<FormatException>(() => ReflectionUtil.Invoke(sample, "Fail"));
        Assert.Equal("Sum", ReflectionUtil.GetMethod(SAMPLE, "Sum").Name);
    }

    [Fact]
    public void WhatIsMissingIsNamed()
    {
        Assert.Equal(
            ["DLLが見つかりません:no.module", "クラスが見つかりません:no.Class", "フィールド名が見つかりません:System.String.x", "プロパティ名が見つかりません:System.String.x", "メソッド名が見つかりません:System.String.x"],
            new Action[]
            {
                () => ReflectionUtil.GetType("[no.module] a.B"), () => ReflectionUtil.GetType("no.Class"), () => ReflectionUtil.GetField(typeof(string), "x"),
                () => ReflectionUtil.GetProperty("System.String", "x"), () => ReflectionUtil.GetMethod(typeof(string), "x(int)", [1]),
            }.Select(find => Record.Exception(find)?.Message));
    }

    public sealed class Sample
    {
        public int number;
        public string nothing;
        private string text_ = "a";

        public static int Shared { get; set; }

        public string Text
        {
            get => text_;
            set => text_ = value == "" ? throw new FormatException() : value;
        }

        public static int Sum(int a, int b) => a + b;

        public string Tell(int number) => $"number {number}";

        public string Tell(string text) => $"text {text}";

        public void Fail() => throw new FormatException();

        public sealed class Inner;
    }
}
