/**
 * Opens the profile editor as Asha, saves without typing anything, then logs eight times, 300 ms
 * apart, how often two texts occur, and takes a screenshot.
 */
const { startVisit } = await import('/work/main/journeys/visit.ts');
const visit = await startVisit();
const page = await visit.openApp({ as: 'asha', screen: ['EditProfile'] });
page.on('console', (m) => console.log(m.text().slice(0, 300)));
await page.getByRole('button', { name: 'Save & Continue' }).click();
for (let i = 0; i < 8; i++) { await page.waitForTimeout(300); console.log(i, await page.getByText('Profile edited').count(), await page.getByText('Edit Profile').count()); }
await page.screenshot({ path: '/tmp/prof/toast.png' });
await visit.close();
