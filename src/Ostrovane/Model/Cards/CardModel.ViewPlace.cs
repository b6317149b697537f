/*
 * Keeps the scale, position and rotation that the card's view should take up, written together by
 * SetTargetTransform and read back value by value. A lock decides whether a new target is accepted
 * at all.
 */
namespace Ostrovane.Model;

/// <summary>Where the card's view is to go.</summary>
internal partial class CardModel
{
    private Vector _targetScale;
    private float _targetScaleFactor;
    private Vector _targetPosition;
    private Vector _targetGlobalPosition;
    private float _targetRotation;
    private bool _isTargetTransformLocked;

    public void SetTargetTransform(Vector scale, float scaleFactor, Vector position, Vector globalPosition, float rotation)
    {
        // A locked card drops the new target instead of keeping it for later, so after unlocking
        // the old values stand until the next call.
        if (_isTargetTransformLocked)
            return;

        _targetScale = scale;
        _targetScaleFactor = scaleFactor;
        _targetPosition = position;
        _targetGlobalPosition = globalPosition;
        _targetRotation = rotation;
    }

    public void SetTargetTransformLocked(bool locked) => _isTargetTransformLocked = locked;
    public Vector GetTargetScale() => _targetScale;
    public float GetTargetScaleFactor() => _targetScaleFactor;
    public Vector GetTargetPosition() => _targetPosition;
    public Vector GetTargetGlobalPosition() => _targetGlobalPosition;
    public float GetTargetRotation() => _targetRotation;
}
