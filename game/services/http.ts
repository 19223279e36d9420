// Requests to the game's own servers. Nothing in the game waits for them: a request that fails is one without an answer.

import { clock } from '../../engine/clock.ts';
import { serverAt } from '../SdkConfig.ts';

/** Tells the launch configuration and the time. It may stand elsewhere: set VITE_OPERATIONS_SERVER. */
export const OPERATIONS_SERVER = serverAt(import.meta.env?.VITE_OPERATIONS_SERVER);
/** Keeps progress and invitations, VITE_GAME_DATA_SERVER. */
export const GAME_DATA_SERVER = serverAt(import.meta.env?.VITE_GAME_DATA_SERVER);

/** A server that is silent for this long is taken for dead. */
const PATIENCE_SECONDS = 15;

export type Fields = Readonly<Record<string, string | number>>;

/** How requests leave the device. Tests answer them themselves. */
export const network: {
  send(address: string, request: RequestInit): Promise<Pick<Response, 'ok' | 'status' | 'text'>>;
} = {
  send: (address, request) => fetch(address, request),
};

/** The servers take values as they are; only what would end a value early is escaped. */
function formOf(fields: Fields): string {
  const escaped = (value: string | number) => String(value).replace(/[%&+#\s]/g, sign => encodeURIComponent(sign));
  return Object.entries(fields)
    .map(([name, value]) => `${name}=${escaped(value)}&`)
    .join('');
}

function ask(address: string, request: RequestInit): Promise<string> {
  const talk = async () => {
    const response = await network.send(address, request);
    if (!response.ok) throw new Error(`status ${response.status}`);
    return response.text();
  };
  return clock.within(PATIENCE_SECONDS * 1000, talk());
}

/** The server's reply, read from JSON. No reply, a refusal and nonsense all fail the promise. */
export const get = async (address: string, fields: Fields): Promise<unknown> =>
  JSON.parse(await ask(`${address}?${formOf(fields)}`, {}));

const send = (address: string, type: string, body: string) =>
  ask(address, { method: 'POST', headers: { 'Content-Type': type }, body });

/** The same for what the server is told. It may have nothing to say to that. */
export const post = async (address: string, fields: Fields): Promise<unknown> =>
  JSON.parse((await send(address, 'application/x-www-form-urlencoded', formOf(fields).slice(0, -1))) || 'null');

/** For collectors, which have nothing to say. */
export const postRecord = (address: string, record: unknown): Promise<unknown> =>
  send(address, 'application/json', JSON.stringify(record));
