/*
 * Collects damage by kind in one array, and beside it the defense tokens spent against it in
 * another. Both arrays are indexed by enum value, so the order of the enums is part of the logic.
 * To count spent tokens, a caller takes GetDefenseSnapshot before blocking and hands it to
 * UpdateSpentDefense afterwards. Where an attack is copied for a target, AddDefenseSpent and
 * AddWounded bring the copy's results back, and GetVolume then uses the wound flag.
 */
namespace Ostrovane.Model;

/// <summary>Damage on its way to a figure, with its attacker, its sound and its effects.</summary>
internal sealed partial class Attack
{
    /// <summary>
    /// The values are indexes into _values, and CanBlock casts the first three to Defense.Type. A
    /// new kind needs a longer array, and one put before General would break that cast.
    /// </summary>
    public enum Type
    {
        Punch,
        Kick,
        Grapple,
        General,
        Direct,
    }

    /// <summary>The automatic critical of a fighter's dice roll.</summary>
    public enum AutoCrit
    {
        None,
        One,
        OneMinimum,
    }

    private CharacterModel? _attacker;
    private SoundManager.Effect _sfx = SoundManager.Effect.Hit;
    private VFXManager.Effect _sourceVFX = VFXManager.Effect.None;
    private VFXManager.Effect _targetVFX = VFXManager.Effect.HitSmall;
    /// <summary>
    /// One slot for each Type, Punch at 0 to Direct at 4.
    /// </summary>
    private readonly int[] _values = new int[5];
    /// <summary>
    /// One slot for each kind of token: Punch, Kick, Grapple. General damage has no slot, since the
    /// tokens that stop it are counted under their own kind.
    /// </summary>
    private readonly int[] _defenseSpent = new int[3];
    private AutoCrit _autoCrit = AutoCrit.None;
    private bool _hasWounded;

    public Attack()
    {
    }

    public Attack(SoundManager.Effect sfx) => _sfx = sfx;

    public Attack(SoundManager.Effect sfx, VFXManager.Effect vfx)
        : this(sfx) => _targetVFX = vfx;

    public Attack(SoundManager.Effect sfx, VFXManager.Effect targetVFX, VFXManager.Effect sourceVFX)
        : this(sfx, targetVFX) => _sourceVFX = sourceVFX;

    /// <summary>
    /// Takes over the attacker and the damage. The automatic critical, the source effect, the spent
    /// tokens and the wound flag start afresh, and the target effect is HitSmall again unless the
    /// caller sets another.
    /// </summary>
    public Attack(Attack attack, SoundManager.Effect sfx)
        : this(sfx)
    {
        _attacker = attack._attacker;
        AddDamage(attack);
    }

    public Attack(Attack attack, SoundManager.Effect sfx, VFXManager.Effect vfx)
        : this(attack, sfx) => _targetVFX = vfx;

    public Attack(Type type, int amount)
        : this(type, amount, SoundManager.Effect.Hit)
    {
    }

    public Attack(Type type, int amount, SoundManager.Effect sfx)
        : this(sfx) => AddDamage(type, amount);

    public Attack(Type type, int amount, SoundManager.Effect sfx, VFXManager.Effect vfx)
        : this(type, amount, sfx) => _targetVFX = vfx;

    /// <summary>An attack without a sound and an effect of its own, for a shot that brings both.</summary>
    public static Attack Silent(Type type = Type.General, int amount = 0) =>
        new(type, amount, SoundManager.Effect.None, VFXManager.Effect.None);

    public CharacterModel? GetAttacker() => _attacker;

    public void SetAttacker(CharacterModel? attacker) => _attacker = attacker;

    public SoundManager.Effect GetSoundEffect() => _sfx;

    public void SetSoundEffect(SoundManager.Effect sfx) => _sfx = sfx;

    /// <summary>How loud it lands: a blow is 4 dB softer when it wounds nobody. Shots and explosions are not.</summary>
    public float GetVolume() => _hasWounded || _sfx > SoundManager.Effect.HitShadow ? 1 : 0.63f;

    public VFXManager.Effect GetSourceVFXEffect() => _sourceVFX;

    public void SetSourceVFXEffect(VFXManager.Effect vfx) => _sourceVFX = vfx;

    public VFXManager.Effect GetTargetVFXEffect() => _targetVFX;

    public void SetTargetVFXEffect(VFXManager.Effect vfx) => _targetVFX = vfx;

    public AutoCrit GetAutoCrit() => _autoCrit;

    public void SetAutoCrit(AutoCrit autoCrit) => _autoCrit = autoCrit;

    public void AddDamage(Type type, int amount) => _values[(int)type] += amount;

    public void AddDamage(Type type, int amount, CardModel cardToLog)
    {
        AddDamage(type, amount);
        cardToLog.Log($"Added {amount} {type} damage");
    }

    public void AddDamage(Attack attack)
    {
        for (var type = 0; type < _values.Length; type++)
            _values[type] += attack._values[type];
    }

    /// <summary>
    /// Stops at zero, so a reduction cannot turn into negative damage that would lower the total: 2
    /// Kick less 5 leaves 0, not -3.
    /// </summary>
    public void RemoveDamage(Type type, int amount) => _values[(int)type] = Math.Max(0, GetDamage(type) - amount);

    public void RemoveDamage(Type type, int amount, CardModel cardToLog)
    {
        RemoveDamage(type, amount);
        cardToLog.Log($"Removed {amount} {type} damage");
    }

    /// <summary>Turns damage of every other kind into this one.</summary>
    public void ConvertAllDamage(Type type)
    {
        // The sum has to be taken before the array is cleared. With 2 Punch and 1 Direct,
        // converting to General leaves 3 General and nothing else.
        var total = GetDamage();
        Array.Clear(_values);
        _values[(int)type] = total;
    }

    public int GetDamage() => _values.Sum();

    public int GetDamage(Type type) => _values[(int)type];

    /// <summary>
    /// Builds a new list in the order of the enum, leaving out kinds at zero. GetSummary relies on
    /// both, giving "2 Punch, 1 Direct", or an empty string without damage.
    /// </summary>
    public List<Type> GetDamageTypes() => [.. Enum.GetValues<Type>().Where(type => GetDamage(type) > 0)];

    public string GetSummary() => string.Join(", ", GetDamageTypes().Select(type => $"{GetDamage(type)} {type}"));

    /// <summary>Whether the figure holds a token that stops some of this damage.</summary>
    public bool CanBlock(CharacterModel character) =>
        Enum.GetValues<Type>().Any(type => GetDamage(type) > 0 && type switch
        {
            Type.Direct => false,
            Type.General => character.GetDefense() > 0,
            _ => character.GetDefense((Defense.Type)type) > 0,
        });

    /// <summary>
    /// Copies the counts into a new array, so that spending tokens later does not change the
    /// snapshot.
    /// </summary>
    public int[] GetDefenseSnapshot(CharacterModel character) => [.. character.GetAllDefense()];

    /// <summary>Counts the tokens that the figure has spent since the snapshot.</summary>
    public void UpdateSpentDefense(CharacterModel character, int[] before)
    {
        // A kind that has grown since the snapshot counts as zero, so gained tokens do not hide
        // spent ones: from 3 Punch and 0 Kick to 1 Punch and 2 Kick adds 2 Punch.
        for (var type = 0; type < _defenseSpent.Length; type++)
            _defenseSpent[type] += Math.Max(0, before[type] - character.GetDefense((Defense.Type)type));
    }

    /// <summary>
    /// Needs a real kind of token: Defense.Type.Random has the value 3, past the last index, and
    /// would throw.
    /// </summary>
    public void AddDefenseSpent(Defense.Type type, int amount) => _defenseSpent[(int)type] += amount;

    public void AddDefenseSpent(Attack attack)
    {
        for (var type = 0; type < _defenseSpent.Length; type++)
            _defenseSpent[type] += attack._defenseSpent[type];
    }

    /// <summary>
    /// Hands out the array itself, so a caller that changes it changes the count.
    /// </summary>
    public int[] GetDefenseSpent() => _defenseSpent;

    /// <summary>Remembers whether the copy for one of the targets has wounded.</summary>
    public void AddWounded(Attack copy) => _hasWounded |= copy._hasWounded;
}
