namespace Korvelin.Holdry;

/// <summary>Takes the answer to a conflict, once.</summary>
public delegate void ConflictResolutionResultCallback(ResolveConflictResult result);

/// <summary>Decides between this device's game and the online one, and must answer in any case.</summary>
public delegate void ConflictResolutionCallback(DataInfo localSnapshot, DataInfo remoteSnapshot, ConflictResolutionResultCallback resultCallback);

/// <summary>Decides what becomes of a login that belongs to another account, and must answer in any case.</summary>
public delegate void LoginLinkConflictResolutionCallback(DataInfo localSnapshot, DataInfo remoteSnapshot, string[] linkedProviders, ConflictResolutionResultCallback resultCallback);
