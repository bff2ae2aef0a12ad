import { createCipheriv, createDecipheriv } from 'node:crypto';

/** 16 bytes each, as Base64 text. */
interface Keys {
  key: string;
  vector: string;
}

/** The keys that are built into the app; they open the session keys. */
const BUILT_IN: Keys = { key: 'dW53cmFwLWtleS0wMDAwMQ==', vector: 'dW53cmFwLWl2LTAwMDAwMQ==' };

/** Always the same ones, so that a request can be read again in a test. */
const SESSION: Keys = { key: 'MDEyMzQ1Njc4OWFiY2RlZg==', vector: 'ZmVkY2JhOTg3NjU0MzIxMA==' };

const bytesOf = ({ key, vector }: Keys): [Buffer, Buffer] => [
  Buffer.from(key, 'base64'),
  Buffer.from(vector, 'base64'),
];

const seal = (text: string): string => {
  const cipher = createCipheriv('aes-128-cbc', ...bytesOf(BUILT_IN));
  return Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]).toString('base64');
};

/** The session keys as the app is sent them. */
export const sealedSessionKeys = { sk: seal(SESSION.key), ik: seal(SESSION.vector) };

/** Reads a value that the app has enciphered with the session keys, as the hexadecimal text of its bytes; "" when
 *  it cannot be read. */
export const openSessionText = (sealed: string): string => {
  try {
    const decipher = createDecipheriv('aes-128-cbc', ...bytesOf(SESSION));
    const hexadecimal = decipher.update(sealed, 'base64', 'utf8') + decipher.final('utf8');
    return Buffer.from(hexadecimal, 'hex').toString('utf8');
  } catch {
    return '';
  }
};
