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

/**
 * What the forms of addresses, senders, logins and payments, and the replies to them, tell of a person. The names hold
 * within a request and its answer only: elsewhere an "address" may be that of a page.
 */
const PERSONAL_NAMES = new Set([
  // Receivers
  'toName',
  'rname',
  'attnName',
  'recipientEmail',
  'phone',
  'rTel',
  'altPhone',
  'aRTel',
  'contactNumber',
  'address',
  'address1',
  'address2',
  'address_line_1',
  'address_line_2',
  'address_line_3',
  'houseNo',
  'flatHouseNo',
  'doorBell',
  'doorBellName',
  'landmark',
  'directions',
  'areaLocality',
  'latitude',
  'longitude',
  'recipientName',
  'recipientNumber',
  'recipientContactNumber',
  'recipientAttnName',
  'recipientname_card',
  // Senders
  'senderName',
  'sname',
  'sendername_card',
  'cardMsg',
  'primaryContactNumber',
  'sTel',
  'senderEmail',
  // What stands on gifts
  'attrValue',
  'itemMessage',
  'cakeMsg',
  'cakeMessage',
  'wish_card',
  'personalizedText',
  'personalizedImage',
  'personalizedOptions',
  // What shoppers write of reminders, and to customer care
  'note',
  'commMsg',
  'comMsg',
  'comment',
  'deletion_reason_comment',
  'attachments',
  'userName',
  'emailId',
  'customerEmailId',
  'phoneNo',
  // Payers
  'upiId',
  'vpa',
  'mobile_number',
  'first_name',
  'last_name',
  // What is looked up at the address service
  'searchText',
  // Accounts
  'un',
  'USERNAME',
  'USER_FIRST_NAME',
  'CUSTOMER_MOBILE_CONTACT',
  'MOBILENUMBER',
  'firstName',
  'lastName',
  'customerName',
  'emailAddress',
  'email',
  'phoneNum',
]);

/** At checkout the number of the gift follows the name: "rname_0". */
const isPersonalName = (name: string): boolean => PERSONAL_NAMES.has(name.replace(/_\d+$/, ''));

/** Beside one of these, a "name" is that of a person; any other may be that of a gift. */
const isAboutPerson = (names: string[]): boolean => names.includes('relation') || names.includes('commMsg');

/** How a report names what was sent, and what came back. An address counts for its query. */
const PARTS_OF_REQUEST = new Set(['url', 'headers', 'params', 'body', 'response']);

interface Place {
  /** The records and lists around it. */
  seen: Set<object>;
  isInRequest: boolean;
}

/** `names` are all that stand beside it. */
const isHidden = (name: string, names: string[], { isInRequest }: Place): boolean =>
  isSecretName(name) || (isInRequest && (isPersonalName(name) || (name === 'name' && isAboutPerson(names))));

const isJsonLike = (text: string): boolean => /^\s*[{[]/.test(text);

/**
 * Leaves the secret name=value pairs out of a query, a form, a cookie or a sentence. A secret value ends at the
 * next "&" or at the next pair, since a value that nobody encoded may hold blanks.
 */
const maskPairs = (text: string, place: Place): string => {
  let dropping = false;
  let isFirst = true;
  const kept: string[] = [];
  const names = [...text.matchAll(/(?:^|[?&;\s])([^?&;\s=]+)=/g)].map(([, name = '']) => name);
  for (const [, separator = '', word = ''] of text.matchAll(/([?&;\s]*)([^?&;\s]*)/g)) {
    const equalsAt = word.indexOf('=');
    if (equalsAt > 0)
      dropping = isHidden(decoded(word.slice(0, equalsAt)).replace(/^.*["':,]/, ''), names, place);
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
      isJsonLike(value)
        ? `${word.slice(0, equalsAt + 1)}${encodeURIComponent(maskText(value, place))}`
        : word,
    );
    isFirst = false;
  }
  return kept.join('');
};

const maskText = (text: string, place: Place): string => {
  if (isJsonLike(text)) {
    try {
      return JSON.stringify(maskValue(JSON.parse(text), place));
    } catch {
      // Not JSON after all.
    }
  }
  return text.includes('=') ? maskPairs(text, place) : text;
};

const maskValue = (value: unknown, place: Place): unknown => {
  if (typeof value === 'string') return maskText(value, place);
  if (value instanceof Error) return maskText(`${value}`, place);
  if (!Array.isArray(value) && !isRecord(value)) return value;
  const { seen, isInRequest } = place;
  if (seen.has(value)) throw new TypeError('cyclic value');
  seen.add(value);
  const names = Object.keys(value);
  const masked = Array.isArray(value)
    ? value.map((entry) => maskValue(entry, place))
    : Object.fromEntries(
        Object.entries(value)
          .filter(([name]) => !isHidden(name, names, place))
          .map(([name, entry]) => [
            name,
            maskValue(entry, { seen, isInRequest: isInRequest || PARTS_OF_REQUEST.has(name) }),
          ]),
      );
  seen.delete(value);
  return masked;
};

/**
 * A copy of the value without its secrets, and without the persons in a request and its answer. It finds them at any
 * depth: in records and lists, in query and form texts, and in JSON texts inside any of them. A cyclic value gives
 * nothing at all.
 */
export const maskSecrets = (value: unknown): unknown => {
  try {
    return maskValue(value, { seen: new Set(), isInRequest: false });
  } catch {
    return undefined;
  }
};
