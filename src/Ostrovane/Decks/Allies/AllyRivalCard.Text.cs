/*
 * Gives the wording shown for a character's ability, as an ally or as a rival. GetRuleText chooses
 * the side from _isAlly, and AllyText or RivalText then chooses the string by Kind; no state is
 * changed on the way. The strings describe the rules and do not drive them: ResolveExhaust and
 * ResolveActivation pick the methods that act, using the same Kind. Distances, amounts and
 * conditions therefore stand twice, once in prose and once in code, and a change to one has to be
 * carried over to the other by hand.
 */
namespace Ostrovane.Decks;

/// <summary>The rules that are printed on the two sides of each character.</summary>
internal partial class AllyRivalCard
{
    /// <summary>
    /// The front argument is not read: both values give the same text, because _isAlly alone
    /// decides the side. CardRef.Jin, for example, yields his Exhaust text when _isAlly is true and
    /// his Activate text when it is false, whatever the caller passes. This agrees with CanExhaust,
    /// which demands _isAlly, and CanActivate, which demands its opposite, so the text shown
    /// belongs to the ability the card can use. Nothing is cached here; the string is selected anew
    /// on each call from the current _isAlly and Kind.
    /// </summary>
    public override string GetRuleText(bool front) => _isAlly ? AllyText : RivalText;

    private string AllyText => Kind switch
    {
        CardRef.Hanzo =>
            "<b>Exhaust:</b> Choose 1 fighter to gain 1 power, then Hanzo moves up to 3 spaces and attacks, gaining +1 attack value if the chosen fighter is within 3 spaces of him.",
        CardRef.Isabella =>
            "Exhaust: Isabella moves up to 4 spaces, attacking each enemy she moves adjacent to during this movement.",
        CardRef.Zane =>
            "<b>Exhaust:</b> Each fighter adjacent to Zane gains 1 defense token of their choice. Then, Zane moves up to 3 spaces and deals an enemy engaged with him 1\u00A0general damage.",
        CardRef.SeraOQuinn =>
            "<b>Exhaust:</b> Sera moves up to 3 spaces. Then, Sera attacks an enemy within 2 spaces of her.",
        CardRef.Drago =>
            "<b>Exhaust:</b> Drago moves up to 3 spaces, then attacks or gains 1 random defense token.",
        CardRef.Jin =>
            "<b>Exhaust:</b> Jin moves up to 3 spaces. Then, deal each enemy engaged with Jin 3 general damage.",
        CardRef.Dmitri =>
            "<b>Exhaust:</b> Dmitri moves up to 3 spaces. Then, Dmitri attacks an enemy within 4 spaces of him. Each enemy within 2 spaces of the target suffers 1 general damage.",
        CardRef.AhLong =>
            "<b>Exhaust:</b> Ah Long attacks. Then, Ah Long moves up to 3 spaces and he may attack a different enemy.",
        CardRef.Juan =>
            "<b>Exhaust:</b> Juan moves up to 3 spaces. Then, Juan attacks an enemy within 6 spaces of him.",
        CardRef.Jackal =>
            "<b>Exhaust:</b> Jackal moves up to 3 spaces. Then, choose an enemy within 3 spaces of Jackal. Move the chosen enemy up to 3 spaces and discard 1 defense token of your choice from the chosen enemy and each enemy engaged with it.",
        CardRef.Kemono =>
            "<b>Exhaust:</b> Kemono moves up to 3 spaces, then attacks each enemy engaged with him.",
        CardRef.Shadow =>
            "<b>Exhaust:</b> Shadow moves up to 3 spaces and attacks. Then, you may swap spaces with Shadow.",
        CardRef.Anastasia =>
            "<b>Exhaust:</b> Anastasia moves up to 3 spaces. Then, Anastasia attacks, targeting an enemy within 6 spaces of her.",
        CardRef.Darius =>
            "<b>Exhaust:</b> Darius moves up to 3 spaces. Then, Darius attacks, targeting each enemy within 2 spaces of him.",
        CardRef.ProjectX =>
            "<b>Exhaust:</b> Project X moves up to 3 spaces. Then, each enemy within 3 spaces of Project X discards 1 defense token of your choice and retreats 3 spaces.",
        CardRef.ShinYokai =>
            "<b>Exhaust:</b> Shin Yokai moves up to 3 spaces. Then, either attack each enemy engaged with Shin Yokai or heal 1 damage and gain 1 random defense token.",
        CardRef.TigerAzules =>
            "<b>Exhaust:</b> Tiger Azules moves up to 3 spaces and attacks. Then, choose an enemy engaged with Tiger. Move the chosen enemy up to 3 spaces. After this movement, each enemy engaged with the chosen enemy suffers 1 direct damage.",
        CardRef.WanBo =>
            "<b>Exhaust:</b> Wan Bo moves 1 space and gains 1 random defense token if unengaged. Then, Wan Bo attacks, targeting each enemy within 2 spaces of him.",
        CardRef.MaryAnn =>
            "<b>Exhaust:</b> Mary Ann attacks and moves up to 3 spaces. Then, each fighter within 3 spaces of Mary Ann gains 1 power.",
        CardRef.Leeta =>
            "<b>Exhaust:</b> Leeta moves up to 5 spaces and gains 1 random defense token. Then, Leeta attacks, dealing +1 direct damage, or you may perform 1 Interact action as if you were in Leeta's space.",
    };

    /// <summary>
    /// Some of these rules are carried out away from the Activate methods. The standing rules of
    /// Isabella and Drago, passed to Sections as a paragraph of their own, are applied in
    /// ModifyAttackAsDefender, and Hanzo's +2 damage in ModifyAttackAsAttacker. Ah Long shares
    /// Drago's activation but not his damage reduction, which is tied to CardRef.Drago, so his text
    /// has no such paragraph. The wording also marks a difference in code: "attack" stands for a
    /// dice roll through DoAttack, while Jin's "deal 3 general damage" is a fixed amount without
    /// dice. The power on Sera's card is _power.
    /// </summary>
    private string RivalText => Kind switch
    {
        CardRef.Hanzo =>
            "<b>Activate:</b> Move 5 spaces toward the figher with the most power and attack, dealing +2 general damage unless that target discards 1 power.",
        CardRef.Isabella => Sections(
            "Isabella treats all damage as general damage.",
            "<b>Activate:</b> If unengaged, advance 4 spaces toward the nearest fighter and then attack. Otherwise, Isabella gains 1 defense token from each fighter engaged with her, attacks, and then retreats 3 spaces."),
        CardRef.Zane =>
            "<b>Activate:</b> If unengaged, gain 2 random defense tokens, advance 3 spaces toward the nearest fighter, and deal 1 fighter engaged with this enemy 2 general damage. Otherwise, each fighter engaged with Zane discards 1 card from their hand and discards 1 power.",
        CardRef.SeraOQuinn =>
            "<b>Activate:</b> If unengaged, place 1 power on this card and advance 3 spaces toward the nearest fighter. Otherwise, attack, targeting each fighter within 2 spaces of Sera, dealing +1 direct damage for each power on this card; then, discard all power from this card.",
        CardRef.Drago => Sections(
            "Each time this enemy would suffer direct damage, reduce that damage by 1.",
            "<b>Activate:</b> Advance 3 spaces toward the nearest fighter and attack. Then, if unengaged, gain 1 random defense token."),
        CardRef.Jin =>
            "<b>Activate:</b> Attack each engaged fighter. Then, if unengaged, gain 1 random defense token, advance 3 spaces toward the nearest fighter and deal an engaged fighter 3 general damage.",
        CardRef.Dmitri =>
            "<b>Activate:</b> If unengaged, Dmitiri attacks the nearest fighter within 4 spaces of him. Each fighter within 2 spaces of the target suffers 1 general damage. Otherwise, Dmitri attacks each fighter engaged with him and then retreats 3 spaces.",
        CardRef.AhLong =>
            "<b>Activate:</b> Ah Long advances 3 spaces toward the nearest fighter and attacks. Then if unengaged, Ah Long gains 1 random defense token.",
        CardRef.Juan =>
            "<b>Activate:</b> If engaged, Juan attacks, retreats 2 spaces, and gains 1 random defense token. Otherwise, Juan gains 2 random defense tokens and advances 3 spaces toward the nearest fighter.",
        CardRef.Jackal =>
            "<b>Activate:</b> If unengaged, Jackal moves the farthest fighter up to 3 spaces toward the nearest enemy. Otherwise, Jackal attacks and then retreats 3 spaces.",
        CardRef.Kemono =>
            "<b>Activate:</b> Kemono gains 2 random defense tokens, advances 3 spaces toward the nearest fighter to engage the most fighters possible, and attacks each fighter engaged with him.",
        CardRef.Shadow =>
            "<b>Activate:</b> Shadow attacks each fighter within 6 spaces of him, and then moves into a space adjacent to the farthest fighter that was attacked. Then, Shadow gains 1 defense token for each fighter that was attacked during this activation.",
        CardRef.Anastasia =>
            "<b>Activate:</b> If unengaged, deal the nearest fighter within 6 spaces of this enemy 1 direct damage; if unable to, move up to 3 spaces to be within 6 spaces of the nearest fighter. If engaged, attack then retreat 3 spaces.",
        CardRef.Darius =>
            "<b>Activate:</b> Advance 4 spaces toward the nearest fighter and attack, targeting each fighter within 2 spaces of Darius. Then, if unengaged, Darius gains 2 punch defense tokens.",
        CardRef.ProjectX =>
            "<b>Activate:</b> If unengaged, advance 3 spaces toward the nearest fighter. Then, each fighter within 3 spaces of Project X must discard 1 defense token or retreat 3 spaces.",
        CardRef.ShinYokai =>
            "<b>Activate:</b> Shin Yokai advances 3 spaces to engage a many fighters as possible, and then attacks each fighter engaged with him. Shin Yokai gains each defense token spent to block this attack. Then, if unengaged, heal 1 damage and gain 1 random defense token.",
        CardRef.TigerAzules =>
            "<b>Activate:</b> Advance 3 spaces toward the nearest fighter and attack. Then, retreat the target 3 spaces.",
        CardRef.WanBo =>
            "<b>Activate:</b> Advance 1 space toward the nearest fighter and attack. Then, if unengaged, this enemy deals 2 general damage to each fighter within 2 spaces of it. If this enemy dealt no damage during this activation, it gains 1 random defense token.",
        CardRef.MaryAnn =>
            "<b>Activate:</b> If unengaged, Mary Ann moves 3 spaces toward the nearest fighter and then each fighter within 3 spaces discards 1 power. Otherwise, Mary Ann attacks and then retreats 3 spaces.",
        CardRef.Leeta =>
            "<b>Activate:</b> Attack, dealing +1 direct damage. Then, move up to 4 spaces toward the nearest crate space; if in a crate space, deal the nearest fighter 1 general damage.",
    };
}
