using System.Reflection;

namespace Korvelin.Configuration;

/// <summary>A column of a table: a property of its row class that holds a value.</summary>
internal sealed class Column(string name, FieldInfo field)
{
    /// <summary>As in the table's file.</summary>
    public string Name { get; } = name;

    public static List<Column> AllOf(Type entityType)
    {
        var columns = new List<Column>();
        foreach (var property in entityType.GetProperties())
        {
            // Setting the property itself would compile code for each one, which a start would feel.
            if (entityType.GetField($"<{property.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic) is { } field)
            {
                var name = property.GetCustomAttribute<ColumnAttribute>()?.Name ?? char.ToLowerInvariant(property.Name[0]) + property.Name[1..];
                columns.Add(new(name, field));
            }
        }

        return columns;
    }

    public void Write(object entity, object? value)
    {
        try
        {
            field.SetValue(entity, ValueConvertor.ConvertValue(value, field.FieldType));
        }
        catch (Exception e) when (e is FormatException or InvalidCastException or OverflowException)
        {
            throw new FormatException($"Failed to convert field \"{Name}\" value! {e.Message}", e);
        }
    }
}

/// <summary>Names the column of a property that is not called like it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class ColumnAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
