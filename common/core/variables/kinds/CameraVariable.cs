/*
 * Shares a camera; when several objects register one, the last to do so is held.
 */
namespace Korvelin.Core;

public class CameraVariable : Variable<Camera?>;

public class RegisterCameraVariable : RegisterComponentVariable<Camera, CameraVariable>;
