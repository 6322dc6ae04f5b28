namespace BrickVolley;

/// <summary>A record that can arrive as a cloud document or as a table row.</summary>
public interface ILocalDataInterface
{
    string GetHashKey();

    void FromCfg<TRow>(TRow cfg) { }

    void FromJson(string jsonStr);
}
