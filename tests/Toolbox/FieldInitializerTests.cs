using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests.Toolbox;

public class FieldInitializerTests
{
    [Fact]
    public void FieldsAreAsTheyWereAsOftenAsOneLikes()
    {
        var state = new State();
        FieldInitializer.Execute(state);
        for (int i = 0; i < 2; i++)
        {
            (state.number, state.name, state.late, state.list) = (7, "b", [], [1]);
            state.numbers[0] = 9;
            FieldInitializer.Execute(state);
            Assert.Equal((3, "a", null), (state.number, state.name, state.late));
            Assert.Equal([1, 2], state.numbers);
            Assert.Equal([1], state.list);
        }
        FieldInitializer.Execute((object)null);
    }

    private sealed class State
    {
        public int number = 3;
        public string name = "a";
        public int[] numbers = [1, 2];
        public List<int> late, list = [];
    }
}
