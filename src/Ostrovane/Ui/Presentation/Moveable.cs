/*
 * An empty component that adds nothing to what it inherits from Component.
 */
namespace Ostrovane.Ui;

internal class Moveable : Component;
