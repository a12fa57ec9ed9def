namespace Rackmoor;

public class TableVariable : Variable<Table?>;

public class RegisterTableVariable : RegisterComponentVariable<Table, TableVariable>;
