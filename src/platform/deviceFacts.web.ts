import type { deviceFacts as phoneFacts } from './deviceFacts';

const ANDROID = /Android ([\d.]+); ([^;)]+)/;
const APPLE = /\((iPhone|iPad|Macintosh).*? OS (?:X )?([\d._]+)/;
const WINDOWS = /Windows NT ([\d.]+)/;

/** A browser tells little about its device, and packages that guess the rest take long to load. */
export const readUserAgent = (userAgent: string): typeof phoneFacts => {
  const [, androidVersion, androidModel] = userAgent.match(ANDROID) ?? [];
  const [, appleModel, appleVersion] = userAgent.match(APPLE) ?? [];
  const [, windowsVersion] = userAgent.match(WINDOWS) ?? [];
  return {
    brand: '',
    manufacturer: appleModel ? 'Apple' : '',
    model: androidModel ?? appleModel ?? '',
    osVersion: androidVersion ?? appleVersion?.replaceAll('_', '.') ?? windowsVersion ?? '',
    apiLevel: 0,
  };
};

export const deviceFacts = readUserAgent(navigator.userAgent);
