namespace Ostrovane.Model;

internal static class Defense
{
    /// <summary>The first three have the values of the <see cref="Attack.Type"/> that they block.</summary>
    public enum Type
    {
        Punch,
        Kick,
        Grapple,

        /// <summary>Only for gaining tokens: each is of a kind drawn at random.</summary>
        Random,
    }

    /// <summary>The kinds that a token can have, in the order in which they are counted and spent.</summary>
    public static readonly Type[] Kinds = [Type.Punch, Type.Kick, Type.Grapple];
}
