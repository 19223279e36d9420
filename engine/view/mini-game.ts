// A host without a page: no document, no window, only the host's own object. The stage runs there as it does on a page.

import { DOMAdapter } from 'pixi.js';
import { assets, type Files } from '../assets.ts';
import { audio, type Clip, type Speaker } from '../audio.ts';
import { clock } from '../clock.ts';
import { events } from '../events.ts';
import { PICTURE_SCALE, Texture } from '../picture.ts';
import { stage } from '../stage.ts';
import { storage } from '../storage.ts';
import { fingers } from '../touch.ts';
import { EditBox } from '../widgets/edit-box.ts';
import { playFrames } from './frames.ts';
import { View } from './view.ts';
import { typeface } from './writing.ts';

interface Finger {
  readonly identifier: number;
  readonly clientX: number;
  readonly clientY: number;
}
type Touched = (event: { readonly changedTouches: readonly Finger[] }) => void;

interface Picture {
  src: string;
  width: number;
  height: number;
  onload: (() => void) | null;
  onerror: ((error: unknown) => void) | null;
}

interface Player {
  src: string;
  loop: boolean;
  volume: number;
  duration: number;
  play(): void;
  pause(): void;
  stop(): void;
  destroy(): void;
  onEnded(ended: () => void): void;
}

interface Calls<Answer> {
  readonly success: (answer: Answer) => void;
  readonly fail: (error: unknown) => void;
}

/** The device that such a host offers to every game. */
export interface MiniGameDevice {
  /** The first one is the screen. */
  createCanvas(): HTMLCanvasElement;
  createImage(): Picture;
  createInnerAudioContext(): Player;
  getSystemInfoSync(): { readonly windowWidth: number; readonly windowHeight: number; readonly pixelRatio: number };
  getFileSystemManager(): {
    readFile(what: { readonly filePath: string; readonly encoding: 'utf8' } & Calls<{ readonly data: string }>): void;
  };
  request(
    call: {
      readonly url: string;
      readonly method?: string;
      readonly data?: unknown;
      readonly header?: object;
      readonly dataType: 'text';
    } & Calls<{ readonly statusCode: number; readonly data: string }>,
  ): void;
  getStorageSync(key: string): string;
  setStorageSync(key: string, value: string): void;
  removeStorageSync(key: string): void;
  clearStorageSync(): void;
  loadFont(path: string): string | null;
  onShow(shown: () => void): void;
  onHide(hidden: () => void): void;
  onTouchStart(touched: Touched): void;
  onTouchMove(touched: Touched): void;
  onTouchEnd(touched: Touched): void;
  onTouchCancel(touched: Touched): void;
  showKeyboard?(look: {
    readonly defaultValue: string;
    readonly maxLength: number;
    readonly confirmHold: boolean;
  }): void;
  hideKeyboard?(): void;
  onKeyboardInput?(written: (what: { readonly value: string }) => void): void;
  onKeyboardComplete?(written: (what: { readonly value: string }) => void): void;
}

/** Where the game's files are: some came with it, the others lie on a server. */
export interface Places {
  /** The path in the package, if the file is there. */
  find(address: string): string | undefined;
  readonly server: string;
}

const SHARPEST = 2;
/** The host does not tell whether a file is on its way. One that takes longer is not. */
const PATIENCE_MS = 60_000;

// ---- files ---------------------------------------------------------------------------------------

/** Asks a server for a text, as `fetch` does on a page. */
export const requestText = (
  device: MiniGameDevice,
  url: string,
  { method = 'GET', body, headers }: { method?: string; body?: unknown; headers?: object } = {},
): Promise<string> =>
  new Promise((resolve, fail) =>
    device.request({
      url,
      method,
      data: body,
      ...(headers && { header: headers }),
      dataType: 'text',
      success: ({ statusCode, data }) =>
        statusCode >= 200 && statusCode < 300 ? resolve(data) : fail(new Error(`${url}: ${statusCode}`)),
      fail,
    }),
  );

function filesOf(device: MiniGameDevice, { find, server }: Places): Files {
  const placeOf = (address: string) => find(address) ?? server + address;
  const textOf = (address: string): Promise<string> => {
    const filePath = find(address);
    if (!filePath) return requestText(device, server + address);
    return new Promise((resolve, fail) =>
      device
        .getFileSystemManager()
        .readFile({ filePath, encoding: 'utf8', success: ({ data }) => resolve(data), fail }),
    );
  };
  const textureOf = (address: string) =>
    new Promise<Texture>((resolve, fail) => {
      const picture = device.createImage();
      picture.onload = () =>
        resolve(new Texture(address, picture.width / PICTURE_SCALE, picture.height / PICTURE_SCALE, picture));
      picture.onerror = () => fail(new Error(`${address} cannot be had`));
      picture.src = placeOf(address);
    });
  return {
    text: address => clock.within(PATIENCE_MS, textOf(address)),
    texture: address => clock.within(PATIENCE_MS, textureOf(address)),
    /** It is fetched when it first plays. */
    sound: async address => ({ seconds: 1, src: placeOf(address) }) as Clip,
  };
}

// ---- sounds --------------------------------------------------------------------------------------

const speakerOf = (device: MiniGameDevice): Speaker => ({
  decode: async () => ({ seconds: 1 }),
  play(clip, { loop, volume, onEnd }) {
    const player = device.createInnerAudioContext();
    let isOver = false;
    const end = () => {
      if (isOver) return;
      isOver = true;
      player.destroy();
    };
    Object.assign(player, { src: (clip as Clip & { src?: string }).src ?? '', loop, volume });
    player.onEnded(() => {
      if (loop || isOver) return;
      end();
      onEnd?.();
    });
    player.play();
    return {
      setVolume: volume => void (isOver || (player.volume = volume)),
      stop: end,
      pause: () => isOver || player.pause(),
      resume: () => isOver || player.play(),
    };
  },
});

// ---- fingers and writing -------------------------------------------------------------------------

function listen(device: MiniGameDevice): void {
  const { windowWidth, windowHeight } = device.getSystemInfoSync();
  const each =
    (act: (id: number, at: { x: number; y: number }) => void): Touched =>
    ({ changedTouches }) => {
      for (const { identifier, clientX, clientY } of changedTouches)
        act(identifier, {
          x: (clientX / windowWidth) * stage.width,
          y: (1 - clientY / windowHeight) * stage.height,
        });
    };
  device.onTouchStart(each((id, at) => fingers.start(stage.root, id, at)));
  device.onTouchMove(each((id, at) => fingers.move(id, at)));
  device.onTouchEnd(each((id, at) => fingers.end(id, at)));
  device.onTouchCancel(each(id => fingers.cancel(id)));
}

function writeWith(device: MiniGameDevice): void {
  let writing: EditBox | undefined;
  device.onKeyboardInput?.(({ value }) => writing?.type(value));
  device.onKeyboardComplete?.(({ value }) => {
    writing?.type(value);
    writing?.close();
  });
  EditBox.field = {
    open(box) {
      writing = box;
      const maxLength = Math.min(box.maxLength, 100);
      device.showKeyboard?.({ defaultValue: box.text, maxLength, confirmHold: false });
    },
    close() {
      writing = undefined;
      device.hideKeyboard?.();
    },
  };
}

// ---- the stage -----------------------------------------------------------------------------------

/** Shows the stage on the host's screen, and keeps it running as long as the host does. */
export async function runMiniGame(device: MiniGameDevice, places: Places, font: string): Promise<View> {
  const canvas = device.createCanvas();
  const { windowWidth, windowHeight, pixelRatio } = device.getSystemInfoSync();
  const contextOf = (kind: string) => device.createCanvas().getContext(kind as '2d')?.constructor;
  DOMAdapter.set({
    createCanvas: (width = 1, height = 1) => Object.assign(device.createCanvas(), { width, height }) as never,
    createImage: () => device.createImage() as never,
    getCanvasRenderingContext2D: () => contextOf('2d') as never,
    getWebGLRenderingContext: () => contextOf('webgl') as never,
    getNavigator: () => ({ userAgent: '', gpu: null }),
    getBaseUrl: () => '',
    getFontFaceSet: () => null,
    fetch: () => Promise.reject(new Error('the game fetches its files itself')),
    parseXML: () => {
      throw new Error('there is no document here');
    },
  });
  typeface.name = device.loadFont(font) ?? typeface.name;
  assets.files = filesOf(device, places);
  audio.speaker = speakerOf(device);
  storage.store = {
    getItem: key => device.getStorageSync(key) || null,
    setItem: (key, value) => device.setStorageSync(key, String(value)),
    removeItem: key => device.removeStorageSync(key),
    clear: () => device.clearStorageSync(),
  };

  const sharpness = Math.min(SHARPEST, pixelRatio);
  canvas.width = Math.round(windowWidth * sharpness);
  canvas.height = Math.round(windowHeight * sharpness);
  const view = await View.on(canvas, '#ffffff', sharpness);
  stage.fit(windowWidth, windowHeight);
  view.resize(canvas.width, canvas.height);
  listen(device);
  writeWith(device);
  clock.device = Date.now;
  playFrames(view);
  /** Sounds are only heard while the game can be seen. */
  let isHidden = false;
  const turn = (hides: boolean) => () => {
    if (isHidden === hides) return;
    isHidden = hides;
    if (hides) audio.pause();
    else audio.resume();
    events.emit(hides ? 'hidden' : 'shown');
  };
  device.onHide(turn(true));
  device.onShow(turn(false));
  return view;
}
