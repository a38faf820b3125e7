import type { Page } from '@playwright/test';

/** Holds a charge point's sticker in front of the phone's camera. */
export async function openByCode(page: Page, number: string) {
  await page.getByRole('tab', { name: 'Scan QR' }).click();
  await page.getByTestId('scanner').waitFor();
  await page.evaluate(
    (link) => window.device.scan(link),
    `https://charge.demo.test/public/cs/${number}`,
  );
}
