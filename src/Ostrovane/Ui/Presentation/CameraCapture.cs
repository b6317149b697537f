/*
 * Keeps a file counter as the state of a component.
 */
namespace Ostrovane.Ui;

internal class CameraCapture : Component
{
    internal int _fileCounter;
}
