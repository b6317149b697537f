namespace Ostrovane.Model;

/// <summary>Decides how dice fall and which random defense tokens come. A host has one; a test brings its own.</summary>
internal class DiceCup
{
    public static DiceCup GetInstance() => Host.Current.Singleton(() => new DiceCup());

    /// <summary>One of a die's faces.</summary>
    public virtual TFace Roll<TFace>(TFace[] faces) where TFace : struct, Enum => Host.Current.Random.Pick(faces);

    public virtual Defense.Type DrawToken(Defense.Type[] kinds) => Host.Current.Random.Pick(kinds);
}
