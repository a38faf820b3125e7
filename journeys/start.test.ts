import { expect, test } from './harness';

test('the first screen shows the logo and that the backend answers', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('svg[viewBox="0 0 190 177"]')).toBeVisible();
  await expect(page.getByText('The backend answers.')).toBeVisible();
});

test('a start with a failing backend says so and can be tried again', async ({ page, backend }) => {
  const operation = 'settings.getSettingOperator';
  backend.control.answers({ operation, answers: [{ status: 503 }] });
  await page.goto('/');
  await page.getByText('Press here to try again.').click();
  await expect(page.getByText('The backend answers.')).toBeVisible();
  expect(backend.control.log()).toHaveLength(2);
});
