// Newer engines bring their own, many times faster than any loop.
interface NativeBase64 {
  toBase64?(): string;
}
interface NativeBase64Constructor {
  fromBase64?(text: string): Uint8Array;
}

/**
 * Each byte becomes one argument of `String.fromCharCode`, and engines limit the arguments of a
 * call. So 70000 bytes go in pieces of 32768, 32768 and 4464.
 */
const CHUNK = 0x8000;

export const bytesToBase64 = (bytes: Uint8Array): string => {
  const native = bytes as Uint8Array & NativeBase64;
  if (native.toBase64) {
    return native.toBase64();
  }
  let binary = '';
  for (let at = 0; at < bytes.length; at += CHUNK) {
    binary += String.fromCharCode(...bytes.subarray(at, at + CHUNK));
  }
  // `btoa` accepts only character codes up to 255, which holds here because each character stands
  // for one byte.
  return btoa(binary);
};

/** Throws when the text is no base64. */
export const base64ToBytes = (text: string): Uint8Array => {
  const native = Uint8Array as typeof Uint8Array & NativeBase64Constructor;
  if (native.fromBase64) {
    return native.fromBase64(text);
  }
  const binary = atob(text);
  // `atob` gives one character per byte, so the text's length is the array's.
  const bytes = new Uint8Array(binary.length);
  for (let at = 0; at < binary.length; at += 1) {
    bytes[at] = binary.charCodeAt(at);
  }
  return bytes;
};
