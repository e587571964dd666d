/*
 * Builds the actions that the log reducer handles. The four level creators turn their arguments
 * into one text and stamp the time when called, not when the reducer runs. persistLog wraps such
 * an action and passes on the same payload, so time and level stay as they were.
 */
import {type LogEntry, LogLevel} from '@/store/log/types';
import {getErrorString} from '@/utils/error-string';

export const LogActionTypes = {
  ADD_LOG: 'LOG/ADD_LOG',
  ADD_PERSISTED_LOG: 'LOG/ADD_PERSISTED_LOG',
  CLEAR_LOGS: 'LOG/CLEAR_LOGS',
} as const;

interface AddLog {
  type: typeof LogActionTypes.ADD_LOG;
  payload: LogEntry;
}

interface AddPersistedLog {
  type: typeof LogActionTypes.ADD_PERSISTED_LOG;
  payload: LogEntry;
}

interface ClearLogs {
  type: typeof LogActionTypes.CLEAR_LOGS;
}

export type LogAction = AddLog | AddPersistedLog | ClearLogs;

/**
 * Text stays as it is and undefined becomes "undefined"; the rest goes through getErrorString. So
 * info('failed:', new Error('no network')) gives "failed: no network".
 */
const logText = (value: unknown) =>
  typeof value === 'string' || value === undefined ? `${value}` : getErrorString(value);

/** A creator of entries at one level. A detail, such as an error, follows the message. */
const addLog =
  (level: LogLevel) =>
  (message: unknown, detail?: unknown): AddLog => ({
    type: LogActionTypes.ADD_LOG,
    payload: {
      timestamp: new Date().toISOString(),
      level,
      message:
        detail === undefined
          ? logText(message)
          : `${logText(message)} ${logText(detail)}`,
    },
  });

export const LogActions = {
  debug: addLog(LogLevel.Debug),
  info: addLog(LogLevel.Info),
  warn: addLog(LogLevel.Warn),
  error: addLog(LogLevel.Error),

  /** Makes an entry outlive a restart: `persistLog(error('...'))`. */
  persistLog: ({payload}: AddLog): AddPersistedLog => ({
    type: LogActionTypes.ADD_PERSISTED_LOG,
    payload,
  }),

  // Empties the log in memory, while stored entries go only by age.
  clear: (): ClearLogs => ({type: LogActionTypes.CLEAR_LOGS}),
};
