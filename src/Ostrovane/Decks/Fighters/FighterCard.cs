namespace Ostrovane.Decks;

/// <summary>Base of every fighter's deck.</summary>
internal abstract partial class FighterCard : CardModel
{
    public const int PERK_ID = 25;
    public const int PENALTY_ID = 26;

    protected FighterCard(GameManager gameManager, int id, CardDeckModel? deck, int[] countsByRef, CardType[] typesByRef, bool revealed)
        : base(gameManager, id, deck, countsByRef, typesByRef, revealed)
    {
    }

    protected FighterCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    public FighterModel GetFighter() => (FighterModel)GetSourceCharacter()!;

    public virtual bool IsUniqueTactic() => false;

    public virtual Attack.Type GetAttackType() => Attack.Type.General;

    public virtual Attack GetDefaultAttackEffects() => new(SoundManager.Effect.Hit, VFXManager.Effect.HitSmall);

    public virtual Task<CardModel?> DrawLoot(bool fromCrate) => throw new NotImplementedException();

    public override CharacterModel? GetCharacter() => throw new NotImplementedException();

    public override string GetTitle(bool front) => throw new NotImplementedException();

    public override string GetSubtitle(bool front) => throw new NotImplementedException();

    public override string GetPrefabResourcePath() => throw new NotImplementedException();

    public override string? GetAttachedResourcePath() => throw new NotImplementedException();

    public override Sprite? GetComponentSprite(CardComponent component) => throw new NotImplementedException();

    public override void CardDrawn() => throw new NotImplementedException();

    public override bool CanPlayCard() => throw new NotImplementedException();

    public override bool CanPlayCardOutOfTurn() => throw new NotImplementedException();

    public override bool CanAction() => throw new NotImplementedException();

    public override bool CanExhaust() => throw new NotImplementedException();

    public override bool CanFeint() => throw new NotImplementedException();

    public override bool CanInteract(FighterModel fighter) => throw new NotImplementedException();

    public override Task ResolveReveal(Action? minimizeCard) => throw new NotImplementedException();

    public override Task ResolvePlayCard(Action? minimizeCard) => throw new NotImplementedException();
}
