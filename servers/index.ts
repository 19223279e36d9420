// All servers that the game speaks to, on one port: for one's own machine, for tests and for a look at the built site.

import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { gameData } from './gameData.ts';
import { operations } from './operations.ts';
import type { Replies } from './replies.ts';
import { meet, type Trouble, troubleOf } from './trouble.ts';

export type { Replies };

/** Answers a file by its path, or nothing if there is none. */
export type Source = (path: string) => Promise<Uint8Array | string | undefined>;

const TYPES: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.atlas': 'text/plain; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.plist': 'application/xml; charset=utf-8',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
  '.woff2': 'font/woff2',
};
/** Where the game's files lie; the rest is the page and its code. */
const FILES = /^(?:bundle|font|resources|wb_webview)\//;
/** Files that are named after their content. */
const NEVER_CHANGES = /^assets\//;
/** A step out of the tree, in any system's way of writing. */
const OUTSIDE = /(?:^|[/\\])\.\.(?:[/\\]|$)|\0/;
/** Longer than anything that a game says. */
const LONGEST_BODY = 1_000_000;

async function bodyOf(request: IncomingMessage): Promise<string> {
  let body = '';
  for await (const part of request.setEncoding('utf8')) {
    body += part;
    if (body.length > LONGEST_BODY) throw new Error('the request is too long');
  }
  return body;
}

function send(request: IncomingMessage, response: ServerResponse, path: string, file: Uint8Array | string): void {
  const tag = `"${createHash('sha1').update(file).digest('base64url')}"`;
  response.setHeader('ETag', tag);
  response.setHeader('Cache-Control', NEVER_CHANGES.test(path) ? 'max-age=31536000, immutable' : 'no-cache');
  if (request.headers['if-none-match'] === tag) {
    response.writeHead(304).end();
    return;
  }
  response.setHeader('Content-Type', TYPES[extname(path)] ?? 'application/octet-stream');
  response.end(request.method === 'HEAD' ? undefined : file);
}

export class GameServers {
  /** Set in tests; a page in a browser asks for trouble by its own address. */
  trouble: Trouble = {};
  readonly #replies: Replies = { ...operations, ...gameData() };
  readonly #files: Source;

  constructor(files: Source) {
    this.#files = files;
  }

  /** Answers a request. One for a page or its code is left to others: then the answer is false. */
  async answer(request: IncomingMessage, response: ServerResponse, withPages = false): Promise<boolean> {
    const { pathname, search } = new URL(request.url ?? '/', 'http://here');
    const path = decode(pathname.slice(1));
    const reply = Object.hasOwn(this.#replies, path) ? this.#replies[path] : undefined;
    if (!reply && !withPages && !FILES.test(path)) return false;

    const { seconds, fails, talksNonsense } = meet(path, [this.trouble, troubleOf(request.headers.referer)]);
    if (seconds > 0) await sleep(seconds * 1000);
    if (fails) response.writeHead(503).end('out of order');
    else if (talksNonsense) response.writeHead(200, { 'Content-Type': TYPES['.html'] }).end('<p>Lovely weather today.');
    else if (reply) {
      const values = new URLSearchParams(request.method === 'POST' ? await bodyOf(request) : search);
      response.writeHead(200, { 'Content-Type': TYPES['.json'], 'Cache-Control': 'no-store' });
      response.end(JSON.stringify({ data: reply(Object.fromEntries(values)) }));
    } else {
      const file = OUTSIDE.test(path) ? undefined : await this.#files(path || 'index.html');
      if (file === undefined) response.writeHead(404).end('there is no such file');
      else send(request, response, path || 'index.html', file);
    }
    return true;
  }
}

/** A path that cannot be read is no file's. */
function decode(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}

/** The files of a folder. */
export function folder(root: string): Source {
  return path =>
    readFile(join(root, path)).catch(error => {
      if (['ENOENT', 'ENOTDIR', 'EISDIR', 'ENAMETOOLONG'].includes(error.code)) return undefined;
      throw error;
    });
}

/** Serves on this machine only, at any free port unless one is named. */
export async function serve(files: Source, port = 0) {
  const servers = new GameServers(files);
  const server = createServer((request, response) => {
    servers.answer(request, response, true).catch(error => {
      console.error(`${request.url}:`, error);
      if (response.headersSent) response.destroy();
      else response.writeHead(500).end();
    });
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, 'localhost', resolve);
  });
  return {
    servers,
    address: `http://localhost:${(server.address() as AddressInfo).port}/`,
    close: () => {
      server.closeAllConnections();
      return new Promise<void>(resolve => server.close(() => resolve()));
    },
  };
}
