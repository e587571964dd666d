import type {Transform} from 'redux-persist';
import type {TextCipher} from '@/platform/text-cipher';

/** A transform, whatever slice it is made for. */
interface SliceTransform {
  in: (slice: never, name: never, slices: never) => unknown;
  out: (stored: never, name: never, slices: never) => unknown;
}

/**
 * Turns each slice into a sealed text, after the other transforms have had it. A slice whose
 * saved fields didn't change keeps the text it has: most actions touch fields that are never
 * saved. So does one that any transform fails on, or it would be gone from the storage:
 * `onError` hears of the first failure in a row. A text that can't be opened throws.
 */
export const createEncryptTransform = (
  cipher: TextCipher,
  transforms: readonly SliceTransform[],
  onError: (error: unknown) => void,
): Transform<unknown, unknown> => {
  const saved = new Map<string, {json: string; sealed: string}>();
  const failing = new Set<string>();
  return {
    in: (slice, name, slices) => {
      const key = String(name);
      const last = saved.get(key);
      try {
        const plain = transforms.reduce<unknown>(
          (value, transform) =>
            transform.in(value as never, name as never, slices as never),
          slice,
        );
        const json = JSON.stringify(plain);
        const sealed = json === last?.json ? last.sealed : cipher.seal(json, key);
        saved.set(key, {json, sealed});
        failing.delete(key);
        return sealed;
      } catch (error) {
        if (!failing.has(key)) {
          failing.add(key);
          onError(error);
        }
        return last?.sealed;
      }
    },
    out: (sealed, name, slices) => {
      const key = String(name);
      const json = cipher.open(String(sealed), key);
      saved.set(key, {json, sealed: String(sealed)});
      return transforms.reduceRight<unknown>(
        (value, transform) =>
          transform.out(value as never, name as never, slices as never),
        JSON.parse(json),
      );
    },
  };
};
