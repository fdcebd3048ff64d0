namespace game;

public partial class Rally
{
    /// <summary>What there is to see and hear at a rally, in the moment when it happens.</summary>
    public interface IAudience
    {
        void Begins()
        {
        }

        /// <summary>Time is up; those who are there may finish.</summary>
        void Stops()
        {
        }

        /// <summary>A glowing judge gives points while he eats.</summary>
        void Tips(Guest judge, int points)
        {
        }

        /// <summary>A judge says what he thinks of his bowl.</summary>
        void Judges(Guest judge, int points)
        {
        }

        /// <summary>A team uses a command.</summary>
        /// <param name="command">One of the constants TYPE_* of <see cref="Command"/>.</param>
        void Commands(Team team, int command)
        {
        }

        void Lands(in Flight flight)
        {
        }

        /// <summary>Only two are left.</summary>
        void HoldsBreath()
        {
        }

        /// <summary>A team's place is named; the winner's comes last.</summary>
        void Names(Team team)
        {
        }
    }
}
