namespace BrickVolley;

/// <summary>The cloud's store of files. Answers come later as messages, or never.</summary>
public interface iFireBaseInterFace
{
    void DowLoadFrom(string urlPath, string prefix, string suffix) { }

    void GetBaseDownLoadUrl(string baseUrl) { }
}
