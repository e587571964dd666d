/** The `process` package's stand-in for Node's own. */
declare module 'process/browser' {
  const emulation: NodeJS.Process;
  export default emulation;
}
