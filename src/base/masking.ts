import { decoded } from './decoded';
import { isRecord } from './records';

/**
 * What must never leave the app in a log line or an event: whoever reads an error report must not be able to
 * take over a session, log in or pay with what stands in it.
 */
const SECRET_NAMES = new Set(
  [
    'JSESSIONID',
    'session',
    'session_new',
    'session_old',
    'Cookie',
    'AuthenticationKey',
    'OTP',
    'authCode',
    'serverAuthCode',
    'authorizationCode',
    // The back end's short names for a login token, and for the login id and access token of a silent re-login
    'lgt',
    'uli',
    'fat',
    'ccnum',
    'cardNumber',
    'nameOnCard',
    'expiryMonth',
    'expiryYear',
    'cvv',
    'sccvv',
  ].map((name) => name.toLowerCase()),
);

const isSecretName = (name: string): boolean => {
  const lower = name.toLowerCase();
  return (
    SECRET_NAMES.has(lower) ||
    lower.includes('token') ||
    lower.includes('password') ||
    lower.startsWith('card[') ||
    // The token of a saved card follows.
    lower.startsWith('isdomestic_')
  );
};

const isJsonLike = (text: string): boolean => /^\s*[{[]/.test(text);

/**
 * Leaves the secret name=value pairs out of a query, a form, a cookie or a sentence. A secret value ends at the
 * next "&" or at the next pair, since a value that nobody encoded may hold blanks.
 */
const maskPairs = (text: string, seen: Set<object>): string => {
  let dropping = false;
  let isFirst = true;
  const kept: string[] = [];
  for (const [, separator = '', word = ''] of text.matchAll(/([?&;\s]*)([^?&;\s]*)/g)) {
    const equalsAt = word.indexOf('=');
    if (equalsAt > 0) dropping = isSecretName(decoded(word.slice(0, equalsAt)).replace(/^.*["':,]/, ''));
    else if (separator.includes('&')) dropping = false;
    if (dropping) {
      if (separator.includes('?')) {
        kept.push(separator);
        isFirst = separator.endsWith('?');
      }
      continue;
    }
    const value = equalsAt > 0 ? decoded(word.slice(equalsAt + 1)) : '';
    kept.push(isFirst ? separator.replace('&', '') : separator);
    kept.push(
      isJsonLike(value) ? `${word.slice(0, equalsAt + 1)}${encodeURIComponent(maskText(value, seen))}` : word,
    );
    isFirst = false;
  }
  return kept.join('');
};

const maskText = (text: string, seen: Set<object>): string => {
  if (isJsonLike(text)) {
    try {
      return JSON.stringify(maskValue(JSON.parse(text), seen));
    } catch {
      // Not JSON after all.
    }
  }
  return text.includes('=') ? maskPairs(text, seen) : text;
};

const maskValue = (value: unknown, seen: Set<object>): unknown => {
  if (typeof value === 'string') return maskText(value, seen);
  if (value instanceof Error) return maskText(`${value}`, seen);
  if (!Array.isArray(value) && !isRecord(value)) return value;
  if (seen.has(value)) throw new TypeError('cyclic value');
  seen.add(value);
  const masked = Array.isArray(value)
    ? value.map((entry) => maskValue(entry, seen))
    : Object.fromEntries(
        Object.entries(value)
          .filter(([name]) => !isSecretName(name))
          .map(([name, entry]) => [name, maskValue(entry, seen)]),
      );
  seen.delete(value);
  return masked;
};

/**
 * A copy of the value without its secrets, at any depth: in records and lists, in query and form texts, and in
 * JSON texts inside any of them. A cyclic value gives nothing at all.
 */
export const maskSecrets = (value: unknown): unknown => {
  try {
    return maskValue(value, new Set());
  } catch {
    return undefined;
  }
};
