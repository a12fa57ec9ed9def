/*
 * Shares a texture or none; a reset puts initialValue back without raising an event.
 */
namespace Korvelin.Core;

public class Texture2DVariable : Variable<Texture2D?>;
