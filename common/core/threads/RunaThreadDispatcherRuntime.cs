namespace Korvelin.Core;

/// <summary>The dispatcher of a running game. Its queue is the engine's, which each frame empties first.</summary>
public sealed class RunaThreadDispatcherRuntime : SingletonSceneComponent<RunaThreadDispatcherRuntime>, IRunaThreadDispatcher
{
    public bool IsMainThread => Application.MainThread.IsCurrent;

    public bool IsMainThreadKnown => Application.IsPlaying;

    public void Invoke(Action action, bool runImmediately)
    {
        if (runImmediately && IsMainThread)
        {
            action();
        }
        else
        {
            Application.MainThread.Post(action);
        }
    }

    public void InvokeAndWait(Action action) => Application.MainThread.InvokeAndWait(action);

    /// <summary>The task ends when the action has run, and fails with what it throws.</summary>
    public Task InvokeAsync(Action action)
    {
        var run = new Task(action);
        Invoke(() => run.RunSynchronously(TaskScheduler.Default), true);
        return run;
    }

    /// <summary>It is part of the persistent object itself.</summary>
    protected override bool AddToKeepAcrossLoads() => false;
}
