import {requireOptionalNativeModule} from 'expo';
import type {ScriptErrorHandler} from '@/platform/crash-hooks';

/** The app's own module; it has been watching for crashes since it was loaded. */
interface NexoraShell {
  /** Whether the run before this one ended in a native crash. Answers yes once. */
  takeCrashNote(): boolean;
}

export const setScriptErrorHandler = (handler: ScriptErrorHandler) =>
  ErrorUtils.setGlobalHandler((error: unknown, isFatal = false) =>
    handler(error, isFatal),
  );

/** A crashing process can run no script, so a crash is told at the next start. */
export const setNativeCrashHandler = (handler: () => void) => {
  if (requireOptionalNativeModule<NexoraShell>('NexoraShell')?.takeCrashNote()) handler();
};
