import {type LogEntry, LogLevel} from '@/store/log/types';

/** The log as text, a line for each entry, in the log's own order. */
export const logLines = (logs: LogEntry[]) =>
  logs
    .map(({level, message}) => `[${LogLevel[level].toLowerCase()}] ${message}\n`)
    .join('');
