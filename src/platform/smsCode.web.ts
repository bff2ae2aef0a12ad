type CodeRequest = CredentialRequestOptions & { otp: { transport: ['sms'] } };

const canRead = typeof window !== 'undefined' && 'OTPCredential' in window;

/** Browsers on phones hand over a code once the shopper has allowed it. */
export const smsCode = {
  canRead,
  async next(signal: AbortSignal): Promise<string> {
    if (!canRead) return '';
    const request: CodeRequest = { otp: { transport: ['sms'] }, signal };
    // It ends in an error also when the shopper says no, or when the computer has no phone beside it.
    const credential = await navigator.credentials.get(request).catch(() => null);
    return (credential as { code?: string } | null)?.code ?? '';
  },
};
