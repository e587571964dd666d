package com.nexora.shell

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

/** Leaves a note when the app crashes outside its script, for the next start to find. */
class NexoraShellModule : Module() {
  private fun note() = File(requireNotNull(appContext.reactContext).filesDir, "crash-note")

  override fun definition() = ModuleDefinition {
    Name("NexoraShell")

    OnCreate {
      val note = note()
      val handlerBefore = Thread.getDefaultUncaughtExceptionHandler()
      Thread.setDefaultUncaughtExceptionHandler { thread, error ->
        runCatching { note.createNewFile() }
        handlerBefore?.uncaughtException(thread, error)
      }
    }

    // True when there was a note to delete.
    Function("takeCrashNote") { note().delete() }
  }
}
