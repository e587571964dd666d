/*
 * Checks on the phone's side that an icon takes the size and style it is given, and that the
 * native picture table matches the drawings.
 */
import {render, screen} from '@testing-library/react-native';
import {currencyDrawings} from '@/constants/currency-drawings';
import {iconOf} from '@/constants/currency-icons';
import {currencyPictures} from '@/constants/currency-pictures';

test('a phone draws an icon in the given size and place', () => {
  const Icon = iconOf(currencyDrawings.btc);
  render(<Icon width={20} height={20} style={{marginRight: 5}} />);
  expect(screen.root).toHaveStyle({width: 20, height: 20, marginRight: 5});
});

test('a phone has the picture of every drawing', () => {
  const names = Object.keys(currencyDrawings);
  // The whole tables are compared, so a picture without a drawing fails as well as a drawing
  // without its picture.
  expect(currencyPictures).toEqual(
    Object.fromEntries(
      names.map(name => [name, {testUri: `../../../public/currencies/${name}.png`}]),
    ),
  );
});
