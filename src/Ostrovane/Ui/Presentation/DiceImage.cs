/*
 * Shows a die as an image whose sprite follows the face. From Start a routine swaps random faces
 * until a roll sets _isRolled; the roll then fixes _result, from which the face and the attack
 * type are read. A roll by chance or by face ends in the roll by index.
 */
namespace Ostrovane.Ui;

/// <summary>A die: it tumbles until it is rolled, then shows its result.</summary>
internal class DiceImage : Component
{
    public enum DiceFace { Success, Guard, SuccessAndGuard, Crit, Punch, Kick, Grapple }

    public const float Width = 104;

    /// <summary>The pictures have room for the die's shadow.</summary>
    private const float PictureWidth = Width * 1.2f;

    private const float LongestDelay = 0.05f;
    private const float FaceTime = 0.1f;

    /// <summary>
    /// Three faces in six are a plain Success. The order counts too: the first face is the picture
    /// before tumbling, and rolls by number use the position.
    /// </summary>
    private static readonly DiceFace[] FighterFaces =
        [DiceFace.Success, DiceFace.Guard, DiceFace.Success, DiceFace.SuccessAndGuard, DiceFace.Success, DiceFace.Crit];

    private static readonly DiceFace[] EnemyFaces =
        [DiceFace.Punch, DiceFace.Kick, DiceFace.Grapple, DiceFace.Punch, DiceFace.Kick, DiceFace.Grapple];

    /// <summary>
    /// An index into _diceFaces, not a face. It is 0 before the first roll, so GetResult then gives
    /// the first face.
    /// </summary>
    private int _result;
    private bool _isRolled;

    internal required DiceFace[] _diceFaces;

    public static SceneObject CreateFighterDie() => Create(FighterFaces);

    public static SceneObject CreateEnemyDie() => Create(EnemyFaces);

    private static SceneObject Create(DiceFace[] faces) => new Image(PathOf(faces[0]))
    {
        Size = (PictureWidth, PictureWidth),
        HitTarget = false,
        Components = [new DiceImage { _diceFaces = faces }],
    };

    private static string PathOf(DiceFace face) => $"Sprites/Dice/{face}";

    public override void Start() => StartRolling();

    /// <summary>
    /// Does nothing once the die is rolled, so a late Start cannot set a decided die tumbling.
    /// </summary>
    public void StartRolling()
    {
        if (!_isRolled)
            Object.StartRoutine(Tumble());
    }

    private IEnumerable<float> Tumble()
    {
        var random = Host.Current.Decoration;
        // A short random wait keeps dice that start together from changing faces in step.
        yield return random.Range(0f, LongestDelay);
        while (!_isRolled)
        {
            Show(_diceFaces[random.Range(0, _diceFaces.Length)]);
            yield return FaceTime;
        }
    }

    /// <summary>Ends on a face drawn by chance.</summary>
    public DiceFace DoRoll() => SimulateRoll(DiceCup.GetInstance().Roll(_diceFaces));

    /// <summary>Ends on the first face of this kind.</summary>
    public DiceFace SimulateRoll(DiceFace face) => SimulateRoll(_diceFaces.Contains(face) ? Array.IndexOf(_diceFaces, face) : _result);

    /// <summary>Ends on the face with this number, counted on from the first after the last.</summary>
    public DiceFace SimulateRoll(int index)
    {
        // With six faces, 7 ends on index 1. The index must not be negative, as the remainder
        // would be negative too.
        _result = index % _diceFaces.Length;
        // Set before the result is shown, so the tumbling routine stops at its next turn instead
        // of covering the result.
        _isRolled = true;
        Show(GetResult());
        return GetResult();
    }

    public bool IsRolled() => _isRolled;

    public DiceFace GetResult() => _diceFaces[_result];

    /// <summary>
    /// Faces other than Punch and Kick count as Grapple, a fighter's Success included, so ask this
    /// of enemy dice.
    /// </summary>
    public Attack.Type GetAttackType() => GetResult() switch
    {
        DiceFace.Punch => Attack.Type.Punch,
        DiceFace.Kick => Attack.Type.Kick,
        _ => Attack.Type.Grapple,
    };

    private void Show(DiceFace face) => ((Image)Object).Sprite = Resources.Load<Sprite>(PathOf(face));
}
