import {cloneElement, type ReactElement} from 'react';
import {findText, useTranslation} from '@/platform/i18n';
import type {TextValues} from '@/utils/fill-text';
import {splitRichText} from '@/utils/rich-text';

interface TransProps {
  textKey: string;
  values?: TextValues;
  /** The first draws the text between "<0>" and "</0>", the second that of "<1>", and so on. */
  elements: ReactElement[];
}

/** A translated text with links or bold words in it. Belongs inside a text component. */
export const Trans = ({textKey, values, elements}: TransProps) => {
  const {language} = useTranslation();
  const spans = splitRichText(findText(textKey, language), values);

  return spans.map(({text, element}) => {
    const display = element === undefined ? undefined : elements[element];
    return display ? cloneElement(display, {key: element}, text) : text;
  });
};
