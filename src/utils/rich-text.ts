import {fillText, type TextValues} from '@/utils/fill-text';

/** A piece of a text: plain, or drawn by the display element of that index. */
export interface TextSpan {
  text: string;
  element?: number;
}

// A numbered span, or the plain text up to the next one.
const SPANS = /<(\d)>(.*?)<\/\1>|.+?(?=<\d>|$)/gs;

/**
 * Parts a text at its numbered spans ("<0>...</0>") and fills in the values. They come in
 * last, so what another app calls itself can't add or end a span.
 */
export const splitRichText = (text: string, values?: TextValues): TextSpan[] =>
  Array.from(text.matchAll(SPANS), ([plain, digit, enclosed = '']) =>
    digit === undefined
      ? {text: fillText(plain, values)}
      : {text: fillText(enclosed, values), element: Number(digit)},
  );
