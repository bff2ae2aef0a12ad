import findMissingSettings from '../../phones/releaseSettings';

test.each([
  ['android', 'http://10.0.2.2:8080/api/'],
  ['ios', 'http://localhost:8080/api/'],
])('without settings the app on %s finds the shop of the machine that it runs on', (OS, address) => {
  jest.resetModules();
  jest.doMock('react-native', () => ({ Platform: { OS } }));
  expect(require('./settings').settings.apiDomain).toBe(address);
});

test('a release names the settings without which it would be an app of the local shop', () => {
  const missing = findMissingSettings({ EXPO_PUBLIC_WEB_DOMAIN: 'https://gifts.example' });
  expect(missing).toEqual(
    expect.arrayContaining(['EXPO_PUBLIC_API_DOMAIN', 'EXPO_PUBLIC_PREFERENCES_PASS_PHRASE']),
  );
  expect(missing).not.toContain('EXPO_PUBLIC_WEB_DOMAIN');

  const key = 'EXPO_PUBLIC_IDENTITY_KEY';
  expect(missing).not.toContain(key);
  expect(findMissingSettings({ EXPO_PUBLIC_WEB_ANALYTICS_APP_ID: 'adobe' })).toContain(key);
});
