/*
 * Holds StateIdentifier values in a list, as StateMachine does with openStates.
 */
namespace Rackmoor;

public class StateIdentifierListVariable : ListVariable<StateIdentifier>;
