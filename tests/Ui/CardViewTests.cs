/*
 * Builds card views inside a started test game and checks what they show as the model, the
 * settings or the face changes. Most tests take a card model, hand it to Show for a live view,
 * alter one of the two and read the view again. The strip tests that use TestCard skip Show and
 * put a CardIconSummary on a bare scene object. xunit makes a new instance of the class for each
 * case, so _test is a fresh game that Dispose ends.
 */
using Ostrovane.Bench;

namespace Ostrovane.Tests;

/// <summary>What a card shows, and when it changes.</summary>
public sealed class CardViewTests : IDisposable
{
    private const int OraBakudan = 16;

    private readonly TestGame _test = TestGame.Start();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void The_strip_knows_where_each_effect_is_and_steps_back_for_the_rule_text()
    {
        var card = Show(_test.Fighter.CreateCard(OraBakudan, true, false));

        Assert.Equal(["EXHAUST", "FEINT"], card.GetEffects());
        // World Y grows upwards, so the first effect listed has to lie above the second. The
        // lower-case name also checks that the lookup ignores case, as GetEffects returns
        // capitals.
        Assert.True(card.GetEffectObject("exhaust")!.WorldPosition.Y > card.GetEffectObject("FEINT")!.WorldPosition.Y);

        // The rule text takes the place of the strip, so the effect list has to empty and the
        // lookup has to give null instead of an object left from before.
        card.SetShowRuleText(true);
        Assert.Empty(card.GetEffects());
        Assert.Null(card.GetEffectObject("FEINT"));
    }

    [Fact]
    public void A_figure_whose_health_is_hidden_still_shows_its_defense()
    {
        var objective = _test.Game.GetStage().CreateCard(1, true, false);
        // Only the middle of the three amounts, the kick, is above zero, so exactly one plate with
        // "2" may be needed; a plate for the hidden health would make a second entry.
        objective.GetCharacter()!.InitDefense(0, 2, 0);

        var plates = ((CardImageComponentized)Show(objective))._plates.Where(plate => plate.IsNeeded);

        Assert.Equal([(RuleIcon.IconType.DefenseKick, "2")], plates.Select(plate => (plate.Icon, plate.Text)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_rules_of_every_stage_lie_below_the_title_of_a_small_card(bool isFront)
    {
        var cards = KnownDeck.All.SelectMany(deck => deck.CreateCards(_test.Game)).Where(card => card.GetCardType() == CardModel.CardType.StageRules);
        foreach (var model in cards)
        {
            var card = (CardImageComponentized)Show(model);
            card.SetShownWidth(150);
            card.SetShowRuleText(true);
            // An immediate flip puts the back in place at once, so its layout can be measured
            // without advancing the clock.
            if (!isFront)
                card.FlipCard(immediate: true);

            // Position.Y counts upwards from the middle, so it is negated to compare with Bottom,
            // which counts downwards. A text at Y -50 with a height of 60 has its upper edge at 50
            // - 30 = 20.
            var top = -card._ruleText.Position.Y - card._ruleText.Height / 2;
            Assert.True(top >= card._headerText.Bottom, model.GetSourceCharacter()!.GetDisplayName());
        }
    }

    [Fact]
    public void A_strip_loses_the_icons_that_its_card_has_lost()
    {
        var card = new TestCard(_test.Game) { Icons = [new(RuleIcon.IconType.Move), new(RuleIcon.IconType.Power)] };
        var strip = new CardIconSummary();
        var area = new SceneObject { Size = (400, 0), Components = [strip] };
        strip.SetCardModel(card, true);
        Assert.Equal(2, area.Children.Count);

        card.Icons = [new(RuleIcon.IconType.Move)];
        // The icons were replaced on the model that the strip already holds, so Reset has to
        // remove the child of the lost icon too; Assert.Single fails if it stays.
        strip.Reset(true);
        Assert.Equal(RuleIcon.IconType.Move, Assert.Single(area.Children).Get<RuleIconImage>()!.GetRuleIcon().GetIconType());
    }

    [Fact]
    public void A_second_effect_gets_a_row_of_its_own_even_without_a_divider()
    {
        var card = new TestCard(_test.Game)
        {
            Icons = [new(RuleIcon.IconType.Power, RuleIcon.EffectType.Exhaust), new(RuleIcon.IconType.Move, RuleIcon.EffectType.Feint)],
        };
        var strip = new CardIconSummary();
        _ = new SceneObject { Size = (400, 0), Components = [strip] };

        strip.SetCardModel(card, true);
        strip.Arrange(isSmall: false);

        // The comparison is strict: two effects sharing one row would have the same Y and fail.
        Assert.True(strip.GetEffectObject("EXHAUST", true)!.WorldPosition.Y > strip.GetEffectObject("FEINT", true)!.WorldPosition.Y);
    }

    [Fact]
    public void The_setting_for_rule_texts_reaches_cards_that_are_shown()
    {
        var card = Show(_test.Fighter.CreateCard(OraBakudan, true, false));
        // The levels go from icons to text and back to icons, so the same view has to switch both
        // ways. It picks up the shared setting when Reset is called.
        foreach (var (level, isText) in new[] { (3, false), (1, true), (2, false) })
        {
            SettingsModel.GetInstance().SetRuleIconographyLevel(level);
            card.Reset();
            Assert.Equal(isText, card.IsShowRuleText());
        }
    }

    [Fact]
    public void A_fighter_who_is_charged_turns_his_card_over()
    {
        var card = Show(_test.Fighter.GetMainCard());
        Assert.False(card.IsFaceDown());

        _test.Fighter.AddPower(_test.Fighter.GetChargeValue()).Forget();
        card.Reset();
        // The card counts as face down as soon as it is reset, while the turn is still to be
        // played: the yaw is off zero after 0.2 seconds and back at zero a second later.
        Assert.True(card.IsFaceDown());
        _test.Advance(0.2f);
        Assert.NotEqual(0, card.Object.Yaw);
        _test.Advance(1);
        Assert.Equal(0, card.Object.Yaw);
    }

    [Fact]
    public void A_gliding_card_takes_the_short_way_round()
    {
        var card = Show(_test.Fighter.GetMainCard());
        card.GetCardModel().SetTargetTransform(Vector.One, 1, (100, 0), (100, 0), 0);
        card.Object.Rotation = 350;

        card.DoGradualTransformToTarget(1, false, null);
        _test.Advance(0.5f);
        // From 350 to 0 the short way is 10 degrees forward. 350 equals -10, so halfway the
        // rotation is about -5, where the long way would give 175. The position is then about 50
        // of 100.
        Assert.InRange(card.Object.Rotation, -6, -4);
        Assert.InRange(card.Object.LocalPosition.X, 45, 55);
        // This brings the total to 1.1 seconds, past the duration of 1, so the end values must be
        // met exactly.
        _test.Advance(0.6f);
        Assert.Equal((0, new Vector(100, 0)), (card.Object.Rotation, card.Object.LocalPosition));
    }

    /// <summary>
    /// Reveals the model before binding it, then creates the prefab that the card itself names
    /// under the scene root. Tests that need the inner parts cast the result to
    /// CardImageComponentized.
    /// </summary>
    private CardImage Show(CardModel card)
    {
        card.SetRevealed(true);
        var view = _test.Game.CreateObject(_test.Host.Scene.Root, card.GetCardPrefab()!).Get<CardImage>()!;
        view.SetCardModel(_test.Game, card, false);
        return view;
    }
}
