using System.Globalization;
using System.Reflection;

namespace Korvelin.Configuration;

/// <summary>A column of a table: a property of its row class that holds a value.</summary>
internal sealed class Column(string name, FieldInfo field, PropertyInfo property)
{
    private readonly AtLeastAttribute? range = IsNumber(field.FieldType) ? property.GetCustomAttribute<AtLeastAttribute>() ?? new(0) : null;

    /// <summary>As in the table's file.</summary>
    public string Name { get; } = name;

    /// <summary>Null when it names nothing.</summary>
    public NamesAttribute? Names => property.GetCustomAttribute<NamesAttribute>();

    public bool IsWeight { get; } = property.IsDefined(typeof(WeightAttribute));

    public static List<Column> AllOf(Type entityType)
    {
        var columns = new List<Column>();
        foreach (var property in entityType.GetProperties())
        {
            // Setting the property itself would compile code for each one, which a start would feel.
            if (entityType.GetField($"<{property.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic) is { } field)
            {
                var name = property.GetCustomAttribute<ColumnAttribute>()?.Name ?? GetName(property.Name);
                columns.Add(new(name, field, property));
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

    public object? Read(object entity) => field.GetValue(entity);

    public double ReadNumber(object entity) => Convert.ToDouble(Read(entity), CultureInfo.InvariantCulture);

    public bool IsUpperEndOf(Column lower) => range?.NotBelow is { } property && GetName(property) == lower.Name;

    /// <returns>Why the column forbids what it holds. Null: it doesn't.</returns>
    public string? FindFault(object entity)
    {
        if (range is null)
        {
            return null;
        }

        var number = ReadNumber(entity);
        if (number >= range.Least && number <= range.AtMost)
        {
            return range.NotBelow is { } lower && number < Convert.ToDouble(entity.GetType().GetProperty(lower)!.GetValue(entity), CultureInfo.InvariantCulture)
                ? $"\"{Name}\" is below \"{GetName(lower)}\"."
                : null;
        }

        var limits = double.IsFinite(range.AtMost) ? $"from {range.Least} to {range.AtMost}" : $"at least {range.Least}";
        return string.Create(CultureInfo.InvariantCulture, $"\"{Name}\" is {number}, and must be {limits}.");
    }

    private static string GetName(string property) => char.ToLowerInvariant(property[0]) + property[1..];

    private static bool IsNumber(Type type) => Type.GetTypeCode(type) is TypeCode.Int32 or TypeCode.Int64 or TypeCode.Single or TypeCode.Double;
}

/// <summary>Names the column of a property that is not called like it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class ColumnAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
