import {dispatchAll, exposeStore} from './app-store';
import {expect, test} from './journey';

test('a message fits a small page, and the keyboard alone closes it', async ({page}) => {
  await page.setViewportSize({width: 320, height: 568});
  await page.goto('/');
  await expect(page.getByText('OnboardingStart')).toBeVisible();
  await exposeStore(page);
  // A screen reader would stop at a heading that says nothing.
  await expect(page.getByRole('heading', {name: /^$/})).toHaveCount(0);

  const payload = {
    title: 'A title that needs more than the one line it has',
    enableBackdropDismiss: true,
  };
  await dispatchAll(page, [{type: 'APP/SHOW_BOTTOM_NOTIFICATION_MODAL', payload}]);
  const sheet = page.getByRole('dialog', {name: payload.title});
  await expect(sheet).toBeVisible();
  expect(await sheet.locator('svg').boundingBox()).toMatchObject({width: 25, height: 25});

  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
});
