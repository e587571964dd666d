// Makes the pictures in public/currencies/ from the drawings of the icons. Run it after a
// change to src/constants/currency-drawings.ts: npx tsx scripts/draw-currency-pictures.mjs
import {join} from 'node:path';
import {chromium} from '@playwright/test';
import {createElement} from 'react';
import {renderToStaticMarkup} from 'react-dom/server';
import {currencyDrawings} from '../src/constants/currency-drawings.ts';
import {iconOf} from '../src/constants/currency-icons.tsx';
import {ensureChromium} from './lib/chromium.mjs';
import {root} from './lib/root.mjs';

/** The usual size is 40, and the finest screens have three pixels for one. */
const SIZE = 120;

const browser = await chromium.launch({executablePath: await ensureChromium()});
const page = await browser.newPage({viewport: {width: SIZE, height: SIZE}});
for (const [name, drawing] of Object.entries(currencyDrawings)) {
  const icon = createElement(iconOf(drawing), {width: SIZE, height: SIZE});
  await page.setContent(`<body style="margin: 0">${renderToStaticMarkup(icon)}</body>`);
  await page.screenshot({
    path: join(root, 'public', 'currencies', `${name}.png`),
    omitBackground: true,
  });
}
await browser.close();
