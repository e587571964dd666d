import {ownValue} from '@/utils/own-value';

/** What a text's placeholders stand for, by their names. */
export type TextValues = Readonly<Record<string, string | number | bigint | undefined>>;

/**
 * Puts the values in place of "{{name}}", each unchanged and none read for placeholders
 * again. A value that is missing leaves nothing.
 */
export const fillText = (text: string, values: TextValues = {}): string =>
  text.replace(/\{\{(\w+)\}\}/g, (_placeholder, name: string) =>
    String(ownValue(values, name) ?? ''),
  );
