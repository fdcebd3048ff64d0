namespace form;

/// <summary>Animations that every screen may show and that go on by themselves: hands, marks, speakers.</summary>
public partial class SubForm
{
    private static readonly int[]
        comAnimations_ = [1, 2, 3, 9, 13, 17, 57, 97, 98, 99, 103, 104, 105, 106, 121, 130],
        gameAnimations_ = [8, 46, 83],
        windowAnimations_ =
        [
            23, 94, 102, 132, 136, 138, 140, 152, 162, 174, 176, 178, 188, 191, 197, 208, 217, 218, 230, 231, 232, 244, 250, 268, 269, 270,
            271, 273, 276, 280, 281, 282, 291, 292, 298, 299,
        ];

    private static void MoveSharedAnimations()
    {
        Move(apdat_.resCom_, comAnimations_);
        Move(apdat_.resGame_, gameAnimations_);
        Move(apdat_.resWindow_, windowAnimations_);
        apdat_.resClerk_.seb[RESCLERK_SEB_WAIT_DOWN].Frame();
        apdat_.resBody_.seb[RESBODY_SEB_WAIT_DOWN].Frame();

        static void Move(ResourceManager set, int[] animations)
        {
            foreach (int animation in animations)
            {
                set.seb[animation].Frame();
            }
        }
    }
}
