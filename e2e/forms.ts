import { expect, type Locator, type Page } from '@playwright/test';

const plain = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

/** Presses the button that lies on top. A text has to be its whole name. */
export const press = (page: Page, name: string | RegExp) => button(page, name).last().click();

/** A pop-up has just opened or closed, and nothing takes a tap: jumps over that. */
export const passRest = (page: Page) => page.clock.runFor(400);

/** Before its choices have come, a drop-down has only a word for a tap. */
const hasChoices = (field: Locator) => field.and(field.page().locator(':not([aria-busy="true"])')).waitFor();

/** Opens a drop-down and takes one of its options. */
export async function choose(page: Page, field: RegExp, option: string | RegExp) {
  await hasChoices(button(page, field).last());
  await press(page, field);
  const chosen = page.getByRole('option', { name: option, exact: typeof option === 'string' }).first();
  await chosen.waitFor();
  await passRest(page);
  await chosen.click();
  await chosen.waitFor({ state: 'hidden' });
  await passRest(page);
  // The list gives the focus back once it has gone, and the browser scrolls to where it lies.
  await page.waitForFunction(() => document.activeElement !== document.body);
}

/** A screen that is covered may say the same. */
export const seen = (page: Page, text: string | RegExp) =>
  expect(
    page
      .getByText(text, { exact: typeof text === 'string' })
      .filter({ visible: true })
      .first(),
  ).toBeVisible();

/** What is wrong stands under its field, until it is mended. */
export const faultAtField = (page: Page, words: string | RegExp) =>
  expect(page.getByRole('alert').filter({ hasText: words })).toBeInViewport();

export const heading = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name, exact: true })).toBeVisible();

/** Turns the wheel until something is in sight: a long list draws no more than what is near. */
export async function scrollTo(page: Page, target: Locator, by = 500) {
  const isInSight = () =>
    expect(target)
      .toBeInViewport({ timeout: 200 })
      .then(
        () => true,
        () => false,
      );
  await page.mouse.move(195, 500);
  while (!(await isInSight())) await page.mouse.wheel(0, by);
}

/** The app comes to the front again. */
export const comeBack = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

/**
 * Answers a page's questions by their labels, in this order: a text is typed, a choice made among buttons or in a list. A
 * date takes the day on which its calendar opens.
 */
export async function answer(page: Page, answers: Record<string, string>) {
  for (const [label, value] of Object.entries(answers)) {
    const field = page.getByRole('textbox', { name: label, exact: true });
    const buttons = page.getByRole('radiogroup', { name: label, exact: true });
    const opener = page.getByRole('button', { name: new RegExp(`^${plain(label)} `) });
    await field.or(buttons).or(opener).first().waitFor();
    if (await field.count()) await field.fill(value);
    else if (await buttons.count()) await buttons.getByRole('radio', { name: value, exact: true }).click();
    else {
      await hasChoices(opener.first());
      await opener.first().click();
      await page.getByRole('dialog').waitFor();
      await passRest(page);
      if (value === 'OK') await page.getByRole('button', { name: 'OK', exact: true }).click();
      else {
        const list = page.getByRole('dialog');
        await list.getByRole('option').first().waitFor();
        // A long list draws its first rows alone.
        const search = list.getByRole('textbox', { name: 'Search' });
        if (await search.count()) await search.fill(value);
        await list.getByRole('option', { name: value, exact: true }).click();
      }
      // Once the list has gone, the focus comes back and takes the page along.
      await expect(opener.first()).toBeFocused();
      await passRest(page);
    }
  }
}

/** Behind a page of another party the app would draw nothing more. The last one may open as the journey ends. */
export const closePages = (page: Page) => page.on('popup', (popup) => void popup.close().catch(() => {}));

/** Gives a file where a tap opens the phone's own choice of them. */
export async function giveFile(page: Page, opener: Locator, file: { name: string; mimeType: string; buffer: Buffer }) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), opener.click()]);
  await chooser.setFiles(file);
}

/** What the investor does on the exchange's page that a button of the app leads to. */
export async function agree(page: Page, button: string) {
  await press(page, button);
  const opened = page.waitForEvent('popup');
  await press(page, 'Go');
  const exchange = await opened;
  await exchange.getByRole('button', { name: 'I agree' }).click();
  await expect(exchange.getByText('Thank you.')).toBeVisible();
  await exchange.close();
}
