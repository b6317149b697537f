/*
 * Makes damaged JSON for tests that load it. Set puts a given value at a given place; AtRandom
 * lets Walk collect the nodes, picks one and has Spoil change it inside the tree, then returns the
 * new text with a description of the damage. The random choices are drawn from the given
 * GameRandom, and the caller's text stays as it was.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Ostrovane.Tests;

/// <summary>Ways to spoil a JSON text.</summary>
internal static class JsonDamage
{
    private static readonly int[] Numbers = [-100, -2, -1, 0, 0, 1, 2, 3, 4, 5, 7, 18, 25, 99, 100_000, int.MaxValue, int.MinValue];

    /// <summary>The text with another value at a path like "_cards/0/_id".</summary>
    public static string Set(string text, string path, string value)
    {
        var root = JsonNode.Parse(text)!;
        var keys = path.Split('/');
        // For "_cards/0/_id" this goes through "_cards" and element 0 and stops at the card, where
        // the last key is set. A part is read as an index wherever the node is an array.
        var parent = keys[..^1].Aggregate(root, (node, key) => (node is JsonArray ? node[int.Parse(key)] : node[key])!);
        if (parent is JsonArray)
            parent[int.Parse(keys[^1])] = JsonNode.Parse(value);
        else
            parent[keys[^1]] = JsonNode.Parse(value);
        return root.ToJsonString();
    }

    /// <summary>One key, value or list spoilt, or the text cut off. Every kind of key is as likely, however often it occurs.</summary>
    public static (string Text, string What) AtRandom(string text, GameRandom chance)
    {
        if (chance.Range(0, 25) == 0)
            return (text[..chance.Range(0, text.Length)], "cut off");

        var root = JsonNode.Parse(text)!;
        // Without digits, the paths of the ids in cards 0 and 12 are equal, so a long list weighs
        // no more than a single value.
        var kinds = Walk(root).GroupBy(node => string.Concat(node.GetPath().Where(letter => !char.IsDigit(letter)))).ToList();
        var kind = chance.Pick(kinds).ToList();
        var telling = kind.FindAll(node => node.ToJsonString() is not ("0" or "[]" or "false"));
        // Three times in four a value other than 0, false or an empty list is preferred, if the
        // kind has one.
        var spoilt = chance.Pick(telling.Count > 0 && chance.Range(0, 4) > 0 ? telling : kind);
        // The path is read before Spoil runs, since a removed node no longer knows its place.
        var what = $"{spoilt.GetPath()} {Spoil(spoilt, chance.Pick(kind), chance)}";
        return (root.ToJsonString(), what);
    }

    private static string Spoil(JsonNode node, JsonNode other, GameRandom chance)
    {
        // A number that does not fit the node ends in the default: 4 on a string, for example, or
        // 0 on an element of an array.
        switch (chance.Range(0, 12), node)
        {
            case (0, { Parent: JsonObject parent }):
                var key = node.GetPropertyName();
                // Removed before it is added again, because a node can have only one parent; the
                // key had to be read while it still had one.
                parent.Remove(key);
                parent[key + "x"] = node;
                return "under another key";
            case (1, { Parent: JsonObject parent }):
                parent.Remove(node.GetPropertyName());
                return "gone";
            case (2, _):
                return Replace(null);
            case (3, _):
                // Cloned for the same reason: the other node still belongs to the tree.
                return Replace(other.DeepClone());
            case (4 or 5 or 6, JsonArray { Count: > 0 } list):
                list.RemoveAt(chance.Range(0, list.Count));
                return "shorter";
            case (7 or 8 or 9, JsonArray { Count: > 0 } list):
                list.Add(list[chance.Range(0, list.Count)]?.DeepClone());
                return "longer";
            default:
                return Replace(node.GetValueKind() switch
                {
                    JsonValueKind.Number => chance.Pick(Numbers),
                    JsonValueKind.String => chance.Pick(new[] { "", "", "x", "[4,-1,-3]", "[40,0,-40]" }),
                    JsonValueKind.Array => new JsonArray(),
                    JsonValueKind.Object => new JsonObject(),
                    _ => !node.GetValue<bool>(),
                });
        }

        string Replace(JsonNode? value)
        {
            if (node.Parent is JsonArray list)
                list[node.GetElementIndex()] = value;
            else
                node.Parent![node.GetPropertyName()] = value;
            return $"= {value?.ToJsonString() ?? "null"}";
        }
    }

    /// <summary>
    /// Yields each child ahead of its own descendants, but not the root. Null values are dropped,
    /// so Spoil is never given one.
    /// </summary>
    private static IEnumerable<JsonNode> Walk(JsonNode node) =>
        (node is JsonObject record ? record.Select(pair => pair.Value) : node as JsonArray ?? []).OfType<JsonNode>()
            .SelectMany(child => Walk(child).Prepend(child));
}
