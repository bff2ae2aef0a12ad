/** A page is sent no pushes: it asks for nothing, and there is no other part of the app to tell. */
export const notifications = {
  areAllowed: async (): Promise<boolean> =>
    typeof Notification !== 'undefined' && Notification.permission === 'granted',
  async ask(): Promise<void> {},
  setEmailForExtension: (_email: string): void => {},
};
