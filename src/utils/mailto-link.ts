export interface Mail {
  subject: string;
  /** Plain text. It is never cut. */
  body: string;
  /** Lines that follow the body. Where a link can't hold them all, the oldest are left out. */
  log?: string;
}

const LONE_SURROGATES = /[\uD800-\uDFFF]/gu;

/** Lines in a mail end with both characters. Half a surrogate pair can't be encoded at all. */
const encode = (text: string) =>
  encodeURIComponent(text.replace(LONE_SURROGATES, '\uFFFD').replace(/\n/g, '\r\n'));

/** A link that opens a new mail without a recipient. */
export const mailtoLink = (
  {subject, body, log = ''}: Mail,
  maxLength: number,
): string => {
  const start = `mailto:?subject=${encode(subject)}&body=${encode(body)}`;

  let end = '';
  for (const character of Array.from(log.slice(-maxLength)).reverse()) {
    const longer = encode(character) + end;
    if (start.length + longer.length > maxLength) break;
    end = longer;
  }
  return start + end;
};
