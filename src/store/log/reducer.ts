/*
 * Keeps the log entries in memory and passes persisted ones on to storage. Each entry is masked
 * before it goes to either place.
 */
import {type LogAction, LogActionTypes} from '@/store/log/actions';
import {sanitizeLogMessage} from '@/store/log/sanitize-log-message';
import {appendStoredLog, trimStoredLogs} from '@/store/log/stored-logs';
import type {LogEntry, LogState} from '@/store/log/types';

const initialState: LogState = {logs: []};

/**
 * The stored log has its own key and functions, apart from this field.
 */
export const logPersistBlackList: (keyof LogState)[] = ['logs'];

const masked = ({timestamp, level, message}: LogEntry): LogEntry => ({
  timestamp,
  level,
  message: sanitizeLogMessage(message),
});

/**
 * Writes the stored log itself, so that an entry about a crash is safe before the dispatch
 * returns.
 */
export const logReducer = (state = initialState, action: LogAction): LogState => {
  switch (action.type) {
    case LogActionTypes.ADD_LOG:
      return {...state, logs: [...state.logs, masked(action.payload)]};

    case LogActionTypes.ADD_PERSISTED_LOG: {
      // One masked copy serves both places, so the raw message is never stored.
      const entry = masked(action.payload);
      appendStoredLog(entry);
      return {...state, logs: [...state.logs, entry]};
    }

    case LogActionTypes.CLEAR_LOGS:
      // Trimming drops stored entries by age, so recent ones outlive a clear.
      trimStoredLogs();
      return {...state, logs: []};

    default:
      return state;
  }
};
