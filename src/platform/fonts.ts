import {Heebo_400Regular} from '@expo-google-fonts/heebo/400Regular';
import {Heebo_500Medium} from '@expo-google-fonts/heebo/500Medium';
import {Heebo_700Bold} from '@expo-google-fonts/heebo/700Bold';
import {fontFamily} from '@/constants/font-family';

// In a browser the bundler gives a font file as its address. The stand-ins are the systems'
// own fonts: they show a text until the file is here, and the letters that it lacks (Russian).
const faces = [
  {
    weight: 400,
    address: Heebo_400Regular,
    standIns: ['Roboto', 'Arial', 'Liberation Sans'],
  },
  {
    weight: 500,
    address: Heebo_500Medium,
    standIns: ['Roboto Medium', 'Arial', 'Liberation Sans'],
  },
  {
    weight: 700,
    address: Heebo_700Bold,
    standIns: ['Roboto Bold', 'Arial Bold', 'Liberation Sans Bold'],
  },
];

const rule = (weight: number, source: string) =>
  `@font-face {font-family: "${fontFamily}"; font-weight: ${weight}; font-display: swap; src: ${source}}`;

/** Makes the app's font known to the page, which shows its texts without waiting for it. */
export const loadFonts = () => {
  const style = document.createElement('style');
  // Of two rules for one weight the later is asked first.
  style.textContent = faces
    .flatMap(({weight, address, standIns}) => [
      rule(weight, standIns.map(name => `local("${name}")`).join(', ')),
      rule(weight, `url("${address}")`),
    ])
    .join('\n');
  document.head.append(style);
};
