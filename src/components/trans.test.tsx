/*
 * Renders a text with two marked spans in English, then in French, where the spans stand in the
 * opposite order. It shows that the number in the tag picks the element, not the position in the
 * sentence.
 */
import {act, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Trans} from '@/components/trans';
import i18n from '@/platform/i18n';

// Jest lifts this above the imports, so the language files are already replaced when i18n loads.
jest.mock('@locales/fr.json', () => ({
  IAgreeToTheArgAndArg: "J'accepte la <1>{{1}}</1> et les <0>{{0}}</0>.",
}));

test('each span is drawn by its own element, also after a change of language', () => {
  render(
    <Text testID="text">
      <Trans
        textKey="IAgreeToTheArgAndArg"
        values={{0: 'Terms', 1: 'Policy'}}
        elements={[<Text testID="terms" />, <Text testID="policy" />]}
      />
    </Text>,
  );
  expect(screen.getByTestId('text')).toHaveTextContent(
    'I agree to the Terms and Policy.',
  );

  // Inside act the redraw that the change of language sets off is finished before the next check.
  act(() => i18n.changeLanguage('fr'));

  expect(screen.getByTestId('text')).toHaveTextContent(
    "J'accepte la Policy et les Terms.",
  );
  expect(screen.getByTestId('terms')).toHaveTextContent('Terms');
  expect(screen.getByTestId('policy')).toHaveTextContent('Policy');
});
