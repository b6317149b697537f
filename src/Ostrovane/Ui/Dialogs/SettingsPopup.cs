/*
 * Shows nothing: ShowSettings returns a completed task, so an awaiting caller goes straight on.
 */
namespace Ostrovane.Ui;

internal sealed class SettingsPopup : Component
{
    public Task ShowSettings(GameManager gameManager) => Task.CompletedTask;
}
