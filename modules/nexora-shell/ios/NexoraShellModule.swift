import ExpoModulesCore

// These stand outside the class because the system calls a plain C function on a crash, which
// can carry no values of its own.
private let notePath = NSHomeDirectory() + "/Library/crash-note"
private var handlerBefore: (@convention(c) (NSException) -> Void)?

/// Runs once in a process, however often the script is loaded again.
private let watchForCrashes: Void = {
  handlerBefore = NSGetUncaughtExceptionHandler()
  NSSetUncaughtExceptionHandler { exception in
    _ = FileManager.default.createFile(atPath: notePath, contents: nil)
    handlerBefore?(exception)
  }
}()

/// Leaves a note when the app crashes outside its script, for the next start to find.
public class NexoraShellModule: Module {
  public func definition() -> ModuleDefinition {
    Name("NexoraShell")

    OnCreate {
      _ = watchForCrashes
    }

    // True when there was a note to delete.
    Function("takeCrashNote") { () -> Bool in
      (try? FileManager.default.removeItem(atPath: notePath)) != nil
    }
  }
}
