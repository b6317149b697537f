using Ostrovane.Ui;
using static Ostrovane.Frontend.TutorialManager;

namespace Ostrovane.Frontend;

// What the panel does by itself when a step begins: it stages the introduction, and opens the card that HANZO talks about.
partial class TutorialPopup
{
    /// <summary>The boss's card is first explained, then activated. Its buttons wait for that.</summary>
    private SceneObject? _bossButtons;

    private FighterModel Fighter => _gameManager.GetFighters()[0];

    private void Present(Cue cue)
    {
        switch (cue)
        {
            case Cue.EnterFighter:
                SlideIn(_kyoryuImage);
                break;
            case Cue.EnterBoss:
                SlideIn(_dmitriImage);
                SlideOut(_kyoryuImage);
                break;
            case Cue.ExitBoss:
                SlideOut(_dmitriImage);
                break;
            case Cue.LandStage:
                LandStage();
                break;
            case Cue.OpenFighterCard:
                OpenAlone(Fighter.GetMainCard()).Forget();
                break;
            case Cue.OpenTactic:
                OpenAlone(Fighter.GetCardsInHand().First(card => card.GetCardType() == CardModel.CardType.Tactic)).Forget();
                break;
            case Cue.OpenThreat:
                OpenAlone(Fighter.GetCardsInThreatArea()[0]).Forget();
                break;
            case Cue.OpenBossCard:
                OpenBossCard().Forget();
                break;
            case Cue.OfferBossActions:
                _bossButtons?.Active = true;
                break;
            case Cue.ShowEnemy:
                _gameManager.DisplayEnemy();
                break;
            case Cue.OpenObjective:
                // In front of the stage's rules, which have just begun to activate and must stay.
                _gameManager.DisplayEnemy();
                _gameManager.ZoomCard(_gameManager.GetStage().GetCardsOfType(CardModel.CardType.Objective)[0]);
                break;
            case Cue.CloseCards:
                _gameManager.CloseCardPopups().Forget();
                break;
            case Cue.Finish:
                _nextButton.Caption = "COMPLETE";
                _gameManager.GetEnemy().GetToken()!.BlinkToRemove();
                break;
        }
    }

    private static void SlideIn(SceneObject portrait) => portrait.Get<CardReveal>()!.DoMoveIn();

    private static void SlideOut(SceneObject portrait) => portrait.Get<CardReveal>()!.DoMoveOut(() => portrait.Active = false);

    private void LandStage()
    {
        _kyoryuImage.Active = _dmitriImage.Active = false;
        _stagePreviewImage.Get<AutoScroll>()!.SetPaused(true);
        _stagePreviewImage.Get<TransformToTarget>()!
            .DoGradualTransformToTarget(_gameManager.GetBoardManager().Object, () => _stagePreviewImage.Active = false);
    }

    private async Task OpenBossCard()
    {
        _gameManager.DisplayEnemy();
        _bossButtons = (await OpenAlone(_gameManager.GetEnemy().GetMainCard()))?._allButtonPanel;
        _bossButtons?.Active = false;
    }

    /// <summary>Puts away what the player is reading, and opens this card. Null: he has gone on to the next step meanwhile.</summary>
    private async Task<CardPopup?> OpenAlone(CardModel card)
    {
        var index = Tutorial.GetCurrentStepIndex();
        await _gameManager.CloseCardPopups();
        return Tutorial.GetCurrentStepIndex() == index ? _gameManager.ZoomCard(card) : null;
    }
}
