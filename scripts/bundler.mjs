// The bundler of `npm run dev`: one serves everybody who works in this folder.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { root } from './setUp.mjs';

const FIRST_PORT = 8081;
/**
 * Holds only the address, written once the bundler answers and removed when it ends.
 */
const note = join(root, '.expo', 'bundler');

const isRunning = async (address) => {
  try {
    const reply = await fetch(`${address}/status`, { signal: AbortSignal.timeout(5000) });
    return (await reply.text()).includes('packager-status:running');
  } catch {
    return false;
  }
};

/** The address of the bundler that somebody has started for this folder. */
export const findBundler = async () => {
  // A note can outlast its bundler, so its address counts only if a bundler answers there. Without
  // a note the read throws, which also gives undefined.
  try {
    const address = readFileSync(note, 'utf8');
    return (await isRunning(address)) ? address : undefined;
  } catch {
    return undefined;
  }
};

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    // Resolves only after closing, so that the port is free again for the bundler. With 8081 and
    // 8082 taken, the search in startBundler ends at 8083.
    server.listen(port, () => server.close(() => resolve(true)));
  });

/** Starts one; its own lines and keys are those of the terminal. */
export const startBundler = async () => {
  let port = FIRST_PORT;
  while (!(await isFree(port))) port += 1;
  const address = `http://localhost:${port}`;
  const child = spawn(
    process.execPath,
    [join(root, 'node_modules', 'expo', 'bin', 'cli'), 'start', '--port', `${port}`],
    {
      cwd: root,
      stdio: 'inherit',
      env: { ...process.env, EXPO_PUBLIC_TRY_OUT: 'on', FORGIVING: '1', EXPO_NO_TELEMETRY: '1' },
    },
  );
  const ended = new Promise((resolve) => child.on('close', (code) => resolve(code ?? 0)));
  // A listener replaces Node's own exit on these signals, so this process stays until the child
  // has ended and the note is gone.
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => child.kill(signal));
  process.once('exit', () => child.kill());
  while (child.exitCode === null && !(await isRunning(address)))
    await new Promise((resolve) => setTimeout(resolve, 300));
  mkdirSync(join(root, '.expo'), { recursive: true });
  writeFileSync(note, address);
  // Attached after the note is written, so the note goes even if the child ended during the wait.
  ended.then(() => rmSync(note, { force: true }));
  return { address, ended };
};
