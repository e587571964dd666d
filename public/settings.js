// The servers that the app uses, by the names in src/constants/settings.ts. A name that is
// missing here keeps the value that the app was built with.
globalThis.nexoraSettings = {};
