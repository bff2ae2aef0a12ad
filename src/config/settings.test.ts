test.each([
  ['android', 'http://10.0.2.2:8080/api/'],
  ['ios', 'http://localhost:8080/api/'],
])('without settings the app on %s finds the shop of the machine that it runs on', (OS, address) => {
  jest.resetModules();
  jest.doMock('react-native', () => ({ Platform: { OS } }));
  expect(require('./settings').settings.apiDomain).toBe(address);
});
