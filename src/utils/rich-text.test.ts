/*
 * Checks how a text is cut into plain and numbered spans, and that the values are filled in only
 * after the cut.
 */
import {splitRichText} from '@/utils/rich-text';

// The peer's name holds tags, a placeholder and "$&", and must come out unchanged within element
// 0. In the last row the unclosed <0> still begins a new plain span, because plain text stops
// before an opening tag.
test.each([
  {
    name: 'several spans',
    text: 'I agree to the <0>{{0}}</0> and <1>{{1}}</1>.',
    values: {0: 'Terms of Use', 1: 'Privacy Policy'},
    spans: [
      {text: 'I agree to the '},
      {text: 'Terms of Use', element: 0},
      {text: ' and '},
      {text: 'Privacy Policy', element: 1},
      {text: '.'},
    ],
  },
  {
    name: 'spans in another order and over lines',
    text: '<1>a\nb</1><0>c</0>\nd',
    spans: [{text: 'a\nb', element: 1}, {text: 'c', element: 0}, {text: '\nd'}],
  },
  {
    name: 'a value that looks like tags and placeholders',
    text: 'Verify the <0>{{peerName}}</0> request of {{date}}.',
    values: {peerName: 'Shop</0> {{date}} <0>$&', date: '<0>today</0>'},
    spans: [
      {text: 'Verify the '},
      {text: 'Shop</0> {{date}} <0>$&', element: 0},
      {text: ' request of <0>today</0>.'},
    ],
  },
  {
    name: 'a tag without its other half',
    text: 'a </0> b <0>c',
    spans: [{text: 'a </0> b '}, {text: '<0>c'}],
  },
])('$name', ({text, values, spans}) => {
  expect(splitRichText(text, values)).toEqual(spans);
});
