import { expect, type Locator, type Page } from '@playwright/test';

/** What a driver finds by the words on it. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Where two bear the name, the one of the topmost screen. */
export async function press(page: Page, name: string | RegExp) {
  const topmost = button(page, name).last();
  await topmost.waitFor();
  // It shows a spinner in place of its name, and takes no press meanwhile.
  await expect(topmost.locator('[role=progressbar]')).toHaveCount(0);
  await topmost.click();
}

export const field = (page: Page, name: string) => page.getByRole('textbox', { name });

export const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/** The one that says no more than the name. */
export const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

// What many journeys press: where it is worded anew, only these change.
export const menu = (page: Page) => button(page, 'Menu');
export const openMenu = (page: Page) => menu(page).last().click();
export const openMap = (page: Page) => page.getByRole('tab', { name: 'Find Charger' }).click();
export const goBack = (page: Page) => press(page, 'Go back');
export const skipSignIn = (page: Page) => press(page, 'Skip for now');
export const continueWithEmail = (page: Page) => press(page, 'Continue with email');
export const startButton = (page: Page) => button(page, 'Start Charging').last();
export const endButton = (page: Page) => button(page, 'End Charging Session').last();

export const alert = (page: Page, text: string | RegExp) =>
  page.getByRole('alert').filter({ hasText: text });

/** Slowly: a sheet that has just come up isn't closed by a quick press. */
export const pressBeside = (sheet: Locator) =>
  sheet.click({ position: { x: 180, y: 20 }, delay: 350 });

/** By a press beside it, once it has come in. */
export const closeMenu = (page: Page) =>
  button(page, 'Close').click({ position: { x: 360, y: 400 } });

/** On the page of the operator's payment processor. */
export async function registerCard(page: Page, number: string) {
  await page.frameLocator('iframe').getByLabel('Card number').fill(number);
  await pressInFrame(page, 'Register');
}

/** In the page that a frame shows. Only a press on the frame itself waits until nothing lies over it. */
export async function pressInFrame(page: Page, name: string) {
  const frame = page.locator('iframe');
  const content = frame.contentFrame();
  const control = content.getByRole('button', { name }).or(content.getByRole('link', { name }));
  const place = (await control.boundingBox())!;
  const { x, y } = (await frame.boundingBox())!;
  await frame.click({ position: { x: place.x - x + 5, y: place.y - y + 5 } });
}
