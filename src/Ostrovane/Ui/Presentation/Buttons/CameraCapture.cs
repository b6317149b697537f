namespace Ostrovane.Ui;

/// <summary>Saves a picture of the screen when a key is pressed.</summary>
internal class CameraCapture : Component
{
    internal string _screenshotKey = "F12";
    internal int _fileCounter;

    public override void Start() => Host.Current.Input.KeyPressed += Capture;

    public override void OnDestroy() => Host.Current.Input.KeyPressed -= Capture;

    private void Capture(string key)
    {
        if (key == _screenshotKey)
            ScreenCapture.Save(Path.Combine(Host.Current.DataFolder, "Screenshots", $"{_fileCounter}.png"));
    }
}
