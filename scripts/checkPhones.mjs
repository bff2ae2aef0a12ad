// Generates the projects of both phones, as a build does, and looks for what the app relies on there.
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { root, run } from './setUp.mjs';

const HOST = 'shop.example';
const VIEW = '<intent><action android:name="android.intent.action.VIEW"/>';
const BROWSABLE = '<category android:name="android.intent.category.BROWSABLE"/>';
const reason = (what) => `<key>NS${what}UsageDescription</key><string>`;

const NEEDS = {
  'android/app/src/main/AndroidManifest.xml': [
    '<uses-permission android:name="android.permission.POST_NOTIFICATIONS"/>',
    '<uses-permission android:name="android.permission.ACCESS_FINE_LOCATION"/>',
    // Other apps that it can open: for calls, mails and web pages
    `${VIEW}<data android:scheme="tel"/>`,
    `${VIEW}<data android:scheme="mailto"/>`,
    `${VIEW}${BROWSABLE}<data android:scheme="https"/>`,
    // Links that open it
    '<data android:scheme="velora"/>',
    'android:autoVerify="true"',
    `<data android:scheme="https" android:host="${HOST}"/>`,
    // No backup holds the login.
    'android:allowBackup="false"',
  ],
  'ios/Velora/Info.plist': [
    '<string>tel</string><string>telprompt</string><string>mailto</string>',
    '<string>velora</string>',
    ...['UserTracking', 'LocationWhenInUse', 'Camera', 'PhotoLibrary', 'Contacts'].map(reason),
  ],
  'ios/Velora/Velora.entitlements': [`<string>applinks:${HOST}</string>`],
};

const findMissing = (folder) =>
  Object.entries(NEEDS).flatMap(([file, needs]) => {
    const text = readFileSync(join(folder, file), 'utf8').replace(/>\s+</g, '><');
    return needs.filter((need) => !text.includes(need)).map((need) => `${file} lacks ${need}`);
  });

/** Resolves like a command: to an exit code, and what there is to say. */
export const checkPhones = async () => {
  const folder = mkdtempSync(join(tmpdir(), 'velora-phones-'));
  try {
    for (const name of ['app.json', 'app.config.js', 'package.json', 'src/assets'])
      cpSync(join(root, name), join(folder, name), { recursive: true });
    symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction');
    const generated = await run('expo', ['prebuild', folder, '--no-install'], {
      env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_PUBLIC_OWN_HOSTS: HOST },
    });
    if (generated.code !== 0) return generated;
    const missing = findMissing(folder);
    return { code: missing.length ? 1 : 0, output: missing.join('\n') };
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
};
