/** Tells the user one thing. */
export const say = text => process.stdout.write(`${text}\n`);

/** Something that went wrong and that its message explains: it needs no stack. */
export class Failure extends Error {}

/** Says what went wrong. */
export const report = error =>
  process.stderr.write(`\n${error instanceof Failure ? error.message : error.stack}\n`);
