// Where mini-games live: no page, no network of its own, no code made from text. Only the language, a clock, and the
// host's object. What the host itself needs of the browser is taken in here, before it goes.

import type { Launch, RuntimeName } from '../../game/MyPlatform/runtimes.ts';
import { miniGameHost } from './miniGame.ts';
import { Ears, type Mood, type Phone } from './phone.ts';

/**
 * Turns a worker into a mini-game host and runs a package in it. The first message goes to begin,
 * which joins the host from miniGameHost with a device of its own, strips the global scope and
 * then runs game.js. What needs a page leaves through say as a ToPage message. Replies, touches
 * and ended sounds come back to one listener, which finds whoever waits for them in answers,
 * touches and ended. Browser functions must be taken at the top, because their global names are
 * emptied before the game starts.
 */
export interface Begin {
  readonly canvas: OffscreenCanvas;
  readonly name: RuntimeName;
  readonly size: { readonly windowWidth: number; readonly windowHeight: number; readonly pixelRatio: number };
  readonly mood: Mood;
  readonly launch: Launch;
  /** Where the package lies, with a "/" at its end. */
  readonly folder: string;
  /**
   * The progress kept so far, by the game's own keys; the page has already cut its prefix off.
   */
  readonly shelf: Readonly<Record<string, string>>;
}

/** The page shows what lies over the game, plays the sounds and keeps the progress. */
export type ToPage =
  | { readonly ask: 'watch' | 'share' | 'ask'; readonly words: string; readonly id: number }
  | {
      readonly sound: number;
      readonly act: 'play' | 'pause' | 'stop';
      readonly src: string;
      readonly loop: boolean;
      readonly volume: number;
    }
  | { readonly keep: string; readonly value: string | null }
  | { readonly banner: boolean }
  | { readonly number: number; readonly result?: unknown; readonly problem?: string };

const self = globalThis as unknown as typeof globalThis & { readonly fonts: FontFaceSet };
const say = self.postMessage.bind(self) as unknown as (what: ToPage) => void;
/**
 * The rest of the code must use these names and not the global ones, which leaveOnlyTheHost sets
 * to undefined.
 */
const [get, bitmapOf, Canvas, Code, fonts, Font, wait] = [
  self.fetch.bind(self),
  self.createImageBitmap.bind(self),
  OffscreenCanvas,
  Function,
  self.fonts,
  FontFace,
  self.setTimeout.bind(self),
];

const KEPT = /^(?:console|(?:set|clear)(?:Timeout|Interval)|(?:request|cancel)AnimationFrame|GameGlobal|globalThis)$/;
/** Names that belong to the language itself. */
const LANGUAGE =
  /^(?:Object|Array|String|Number|Boolean|Symbol|BigInt|Math|JSON|Date|RegExp|Map|Set|Weak\w+|Promise|Proxy|Reflect|\w*Error|\w+Array|ArrayBuffer|DataView|Infinity|NaN|undefined|parse\w+|is(?:NaN|Finite)|(?:en|de)codeURI\w*|Intl|Iterator)$/;

const refuse = () => {
  throw new Error('hosts make no code from text');
};

function leaveOnlyTheHost(): void {
  // Walks up the prototypes as well, since much of a worker's scope is inherited. Nothing is
  // deleted there: an own property with the value undefined on self hides the inherited one.
  for (let place: object = self; place && place !== Object.prototype; place = Object.getPrototypeOf(place)) {
    for (const name of Object.getOwnPropertyNames(place)) {
      if (KEPT.test(name) || LANGUAGE.test(name) || name === 'constructor') continue;
      try {
        Object.defineProperty(self, name, { value: undefined, configurable: true, writable: true });
      } catch {} // the browser holds on to it
    }
  }
  // Must follow the loop, which empties these two names along with the others.
  Object.assign(self, { eval: refuse, Function: refuse });
  // Every ordinary function reaches Function through its constructor, so that way is closed too.
  // Code itself still works for run.
  Object.defineProperty(Code.prototype, 'constructor', { value: refuse });
}

/** The graphics card takes the browser's pictures only. */
class Picture {
  bitmap: ImageBitmap | undefined;
  width = 0;
  height = 0;
  onload: (() => void) | null = null;
  onerror: ((error: unknown) => void) | null = null;
  #src = '';
  get src(): string {
    return this.#src;
  }
  set src(src: string) {
    this.#src = src;
    // The handlers are looked up when the load settles, so a game may set them after src. An error
    // thrown by onload does not go to onerror, because both stand in the same then.
    this.#load().then(
      () => this.onload?.(),
      error => this.onerror?.(error),
    );
  }
  async #load(): Promise<void> {
    const answer = await get(addressOf(this.#src));
    if (!answer.ok) throw new Error(`${this.#src}: ${answer.status}`);
    // WebGL ignores its own premultiply setting for an ImageBitmap, so the alpha is settled here.
    // Width and height stay 0 until this is done.
    const bitmap = await bitmapOf(await answer.blob(), { premultiplyAlpha: 'premultiply' });
    Object.assign(this, { bitmap, width: bitmap.width, height: bitmap.height });
  }
}
// Games pass a Picture where WebGL wants an image source. The wrappers swap it for its bitmap and
// hand all other arguments on as they came. They are put on the prototypes, so every context made
// later has them.
for (const { prototype } of [WebGL2RenderingContext, WebGLRenderingContext]) {
  for (const name of ['texImage2D', 'texSubImage2D'] as const) {
    const draw = prototype[name] as (...words: unknown[]) => void;
    Object.assign(prototype, {
      [name](...words: unknown[]) {
        draw.apply(
          this,
          words.map(word => (word instanceof Picture ? word.bitmap : word)),
        );
      },
    });
  }
}

let folder = '';
/** Paths without a scheme lie in the package. */
const addressOf = (path: string) => (/^https?:/.test(path) ? path : folder + path);

const answers = new Map<number, (yes: boolean) => void>();
const ask = (what: 'watch' | 'share' | 'ask', words = '') =>
  new Promise<boolean>(resolve => {
    // Entries are never removed, so the size is a fresh id each time: 0, 1, 2. Removing answered
    // ones would give an id out twice.
    const id = answers.size;
    answers.set(id, resolve);
    say({ ask: what, words, id });
  });
const phone: Phone = {
  watch: () => ask('watch'),
  share: title => ask('share', title),
  ask: question => ask('ask', question),
  banner: () => {
    say({ banner: true });
    return () => say({ banner: false });
  },
  wait: milliseconds => new Promise(resolve => void wait(resolve, milliseconds)),
};

const touches = {
  start: new Ears<[object]>(),
  move: new Ears<[object]>(),
  end: new Ears<[object]>(),
  cancel: new Ears<[object]>(),
};
const ended = new Map<number, () => void>();

function soundPlayer() {
  // Here too the size serves as the id, and the empty act below takes the place at once, so that
  // two players made before any onEnded still differ.
  const id = ended.size;
  ended.set(id, () => {});
  const player = { src: '', loop: false, volume: 1, duration: 0 };
  // Reads the player when it is called, not when it is made: a volume set between two calls
  // travels with the second.
  const tell = (act: 'play' | 'pause' | 'stop') => () =>
    say({ sound: id, act, src: addressOf(player.src), loop: player.loop, volume: player.volume });
  const stop = tell('stop');
  return Object.assign(player, {
    play: tell('play'),
    pause: tell('pause'),
    stop,
    destroy: stop,
    onEnded: (act: () => void) => void ended.set(id, act),
  });
}

async function run(path: string): Promise<void> {
  const code = await (await get(addressOf(path))).text();
  new Code(`${code}\n//# sourceURL=${path}`)();
}

/** For the road's walk: whoever guides it comes as a subpackage, once the game has all that he needs. */
async function guided({ call, words, number }: { call: string; words: unknown[]; number: number }): Promise<void> {
  const place = self as unknown as { guide?: Record<string, (...words: unknown[]) => unknown> };
  try {
    // Fetched at the first call only; later calls find the guide on self.
    if (!place.guide) await run('guide/game.js');
    const own = {
      // Gives back those of the names that still have a value in the global scope, so an emptied
      // one is left out.
      has: (...names: string[]) => names.filter(name => (self as Record<string, unknown>)[name] !== undefined),
    };
    const act = call === 'has' ? own.has : place.guide![call]!;
    say({ number, result: await act(...(words as string[])) });
  } catch (error) {
    // An unknown call or a failing guide ends here too, so the asker gets an answer under his
    // number either way.
    say({ number, problem: String(error) });
  }
}

async function begin({ canvas, name, size, mood, launch, folder: place, shelf }: Begin): Promise<void> {
  folder = place;
  // Storage is synchronous for the game, but a worker has no localStorage. Reads are therefore
  // served from this copy, and keep changes it before it tells the page.
  const kept = new Map(Object.entries(shelf));
  const keep = (key: string, value: string | null) => {
    if (value === null) kept.delete(key);
    else kept.set(key, value);
    say({ keep: key, value });
  };
  const host = miniGameHost(name, phone, mood, launch);
  const common = host.globals[name] as { getSystemInfoSync(): object };
  // The size comes last, so the real window wins over what the host says of itself.
  const info = { ...common.getSystemInfoSync(), ...size };
  let screen: OffscreenCanvas | undefined = canvas;
  const device = {
    getSystemInfoSync: () => info,
    createCanvas() {
      // The first canvas asked for is the one on the page; each later one is a new canvas off the
      // screen, 1 by 1 until the game sizes it.
      const next = screen ?? new Canvas(1, 1);
      screen = undefined;
      return next;
    },
    createImage: () => new Picture(),
    createInnerAudioContext: soundPlayer,
    getFileSystemManager: () => ({
      readFile({
        filePath,
        success,
        fail,
      }: {
        filePath: string;
        success(file: object): void;
        fail(error: unknown): void;
      }) {
        // A bad status goes to fail here, whereas request below hands any status to success as
        // statusCode.
        get(addressOf(filePath))
          .then(async answer => (answer.ok ? success({ data: await answer.text() }) : fail(answer.status)))
          .catch(fail);
      },
    }),
    request({
      url,
      method,
      data,
      header,
      success,
      fail,
    }: {
      url: string;
      method?: string;
      data?: string;
      header?: HeadersInit;
      success(answer: object): void;
      fail(error: unknown): void;
    }) {
      get(addressOf(url), { method: method ?? 'GET', ...(data && { body: data }), ...(header && { headers: header }) })
        .then(async answer => success({ statusCode: answer.status, data: await answer.text() }))
        .catch(fail);
    },
    getStorageSync: (key: string) => kept.get(key) ?? '',
    setStorageSync: keep,
    removeStorageSync: (key: string) => keep(key, null),
    // The keys are copied first, since keep deletes from the map during the walk.
    clearStorageSync: () => [...kept.keys()].forEach(key => void keep(key, null)),
    // Gives the family name at once, before the font has loaded; a failure is only a warning.
    loadFont(path: string) {
      const font = new Font('HostFont', `url(${addressOf(path)})`);
      fonts.add(font);
      font.load().catch(error => console.warn('no font:', error));
      return 'HostFont';
    },
    onTouchStart: touches.start.on,
    onTouchMove: touches.move.on,
    onTouchEnd: touches.end.on,
    onTouchCancel: touches.cancel.on,
    loadSubpackage({ name, success, fail }: { name: string; success(): void; fail(error: unknown): void }) {
      run(`${name}/game.js`).then(success, fail);
    },
  };
  // Must be added before leaveOnlyTheHost, which empties addEventListener. Ids begin at 0 and
  // hidden may be false, so these are compared with undefined and not tested for truth.
  self.addEventListener('message', ({ data }: MessageEvent) => {
    if (data.touch) touches[data.touch as keyof typeof touches].tell({ changedTouches: data.fingers });
    else if (data.ended !== undefined) ended.get(data.ended)?.();
    else if (data.hidden !== undefined) data.hidden ? host.leave() : host.comeBack();
    else if (data.id !== undefined) answers.get(data.id)?.(data.yes);
    else if (data.call) guided(data);
  });
  leaveOnlyTheHost();
  let last = { clientX: 0, clientY: 0 };
  /** For players who sit in the worker themselves. */
  const finger = async (act: 'down' | 'move' | 'up', x: number, y: number) => {
    // x and y are shares of the window: 0.5 in a window 400 wide gives clientX 200. An up ignores
    // its own x and y and ends at the last place.
    if (act !== 'up') last = { clientX: x * size.windowWidth, clientY: y * size.windowHeight };
    const kind = ({ down: 'start', move: 'move', up: 'end' } as const)[act];
    touches[kind].tell({ changedTouches: [{ identifier: 1, ...last }] });
  };
  // Comes after the stripping, which would otherwise empty these names as well. The device is
  // spread over the common object and replaces what both have.
  Object.assign(self, host.globals, {
    finger,
    GameGlobal: self,
    [name]: { ...common, ...device },
  });
  await run('game.js');
}

// Listens once, so later messages never start a second game. The listener that begin adds is in
// place before it first waits, so no message falls between the two.
self.addEventListener('message', ({ data }: MessageEvent<Begin>) => void begin(data), { once: true });
