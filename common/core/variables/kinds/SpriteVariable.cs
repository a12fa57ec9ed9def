/*
 * Shares a sprite or none; setting none is announced like any other value.
 */
namespace Korvelin.Core;

public class SpriteVariable : Variable<Sprite?>;
