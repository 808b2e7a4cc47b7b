/*
 * Walks through the Papers catalogue in one long browser session: a picture, a signature, a film
 * and a visit to a partner's page, each judged by the result the page prints. Init scripts and
 * routes are put in place before openApp, since the app must start with them. Time moves by
 * page.clock, so the recording and the redirect need no real waiting.
 */
import { expect, test } from './app';
import { giveFile } from './forms';

test('a paper is photographed and cropped, signed with a finger, and filmed; a partner’s page leads back', async ({
  page,
  context,
  openApp,
}) => {
  // The route answers every partner.example address with this page, so following the link to
  // /done?state=1 loads the script again and posts the new address to the app around the frame.
  const report = `<script>parent.postMessage({ address: location.href }, '*')</script>`;
  await context.route('https://partner.example/**', (route) =>
    route.fulfill({ contentType: 'text/html', body: `${report}<a href="/done?state=1">finish</a>` }),
  );
  await page.addInitScript(() => {
    // Holds the object URLs that were created and not yet revoked. The wrappers keep calling the
    // browser's own functions, so pictures still load.
    const copies = new Set<string>();
    const { createObjectURL, revokeObjectURL } = URL;
    URL.createObjectURL = (copy) => {
      const address = createObjectURL(copy);
      copies.add(address);
      return address;
    };
    URL.revokeObjectURL = (address) => {
      copies.delete(address);
      revokeObjectURL(address);
    };
    Object.assign(globalThis, { copies });
  });
  await openApp({ catalogue: 'Papers' });
  const button = (name: string | RegExp) => page.getByRole('button', { name });

  const buffer = await page.screenshot({ type: 'jpeg' });
  await button('PAN card, add a picture').click();
  await giveFile(page, button(/Take photo/), { name: 'card.jpg', mimeType: 'image/jpeg', buffer });
  const crop = page.getByRole('dialog', { name: 'Crop the picture' });
  await crop.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByText('Kind: image/jpeg')).toBeVisible();
  // Cropping may create several object URLs, but one is left here: the others must have been
  // revoked by the time the result shows.
  expect(await page.evaluate(() => Reflect.get(globalThis, 'copies').size)).toBe(1);

  await button('Add E-Signature').click();
  await page.frameLocator('[title="Sign here"]').locator('canvas').waitFor();
  await button('Save').click();
  await expect(page.getByText('Please sign in the white field first.')).toBeVisible();
  // The box is measured in page coordinates, which the mouse uses too, even over a frame. Four
  // steps move the pointer by 35 and 15 each, so the canvas receives a stroke and not a single
  // jump.
  const { x, y } = (await page.locator('iframe').boundingBox())!;
  await page.mouse.move(x + 60, y + 80);
  await page.mouse.down();
  await page.mouse.move(x + 200, y + 140, { steps: 4 });
  await page.mouse.up();
  await button('Save').click();
  await expect(page.getByText('Kind: image/png')).toBeVisible();

  await button('Record a film').click();
  await expect(page.getByText('4821')).toBeVisible();
  // Without exact, the name would also match "Record a film".
  await page.getByRole('button', { name: 'Record', exact: true }).click();
  // It ends by itself, in the same moment as the last second.
  await page.clock.runFor(24_500);
  await expect(page.getByRole('button', { name: 'Record', exact: true })).toBeVisible();
  await button('Upload').click();
  await expect(page.getByText('Came back with: video/mp4')).toBeVisible();

  await button('Visit a partner').click();
  await button('Back').last().click();
  await expect(page.getByText('Came back with: turned back')).toBeVisible();
  await button('Visit a partner').click();
  await page.frameLocator('iframe').getByRole('link', { name: 'finish' }).click();
  const notice = page.getByText('We are redirecting in 3 seconds');
  await expect(notice).toBeVisible();
  // The notice promises 3 seconds, so 3000 ms on the clock must both deliver the result and remove
  // the notice.
  await page.clock.runFor(3000);
  await expect(page.getByText('Came back with: finished there')).toBeVisible();
  await expect(notice).toBeHidden();
});

test('a browser that has no cameras to offer says so, and the app goes on', async ({ page, openApp }) => {
  // Has to run before the app's own scripts, which then find mediaDevices undefined.
  await page.addInitScript(() => Object.defineProperty(Navigator.prototype, 'mediaDevices', { value: undefined }));
  await openApp({ catalogue: 'Papers' });
  await page.getByRole('button', { name: 'Record a film' }).click();
  await expect(page.getByText('The app needs your camera and your microphone for this.')).toBeVisible();
  await expect(page.getByText('Came back with: no film')).toBeVisible();
});
