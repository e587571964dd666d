/** Rising verbosity: a filter at one level keeps that level and all below it. */
export enum LogLevel {
  Error = 1,
  Warn,
  Info,
  Debug,
}

export interface LogEntry {
  /** ISO text in UTC. */
  timestamp: string;
  level: LogLevel;
  message: string;
}

export interface LogState {
  /** The entries of this launch, oldest first. */
  logs: LogEntry[];
}
