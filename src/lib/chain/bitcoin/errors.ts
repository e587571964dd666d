/** A coin's library was loaded twice in one process. */
export class DuplicateInstanceError extends Error {
  override readonly name = 'DuplicateInstanceError';
}

/** Data from outside is not what it says it is. */
export class InvalidDataError extends Error {
  override readonly name = 'InvalidDataError';
}
