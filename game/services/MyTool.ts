// Small helpers for screens. Import them as a whole: import * as MyTool from '…/MyTool.ts'
// A tool box, meant to be whole: what no screen uses now stays.

import { clock } from '../../engine/clock.ts';
import { events } from '../../engine/events.ts';
import type { Point } from '../../engine/geometry.ts';
import { Mask } from '../../engine/mask.ts';
import type { Node } from '../../engine/node.ts';
import { random } from '../../engine/random.ts';
import type { Sprite } from '../../engine/sprite.ts';
import { stage } from '../../engine/stage.ts';
import { loadPicture } from '../common/bundle.ts';
import { whenLineRests } from './patience.ts';
import { retry } from './retry.ts';

// ---- data --------------------------------------------------------------------------------------

export const getJsonLength = (record: object): number => Object.keys(record).length;

export const getJsonNotNullLength = (record: object | null | undefined): number =>
  Object.values(record ?? {}).filter(Boolean).length;

/** From `min` to `max`, whole and with both ends. */
export const myRandom = (min: number, max: number): number => min + Math.floor(random() * (max - min + 1));

// ---- times -------------------------------------------------------------------------------------

/** The day of the month here. */
export const getDate = (): number => new Date(clock.now()).getDate();

/** Seconds since 1970. */
export const getTime = (): number => Math.floor(clock.now() / 1000);

/** 75 is 01:15. Hours are shown when there are some, or always on request. */
export function changeSecondToClock(seconds: number, withHours = false): string {
  const rest = Math.max(0, Math.floor(seconds));
  const parts = [Math.floor(rest / 3600), Math.floor(rest / 60) % 60, rest % 60];
  if (parts[0] === 0 && !withHours) parts.shift();
  return parts.map(part => String(part).padStart(2, '0')).join(':');
}

// ---- words -------------------------------------------------------------------------------------

const DIGITS = '零一二三四五六七八九';

/** Up to 99. */
export function numToChinese(number: number): string {
  const [tens, ones] = [Math.floor(number / 10), number % 10];
  if (tens === 0) return DIGITS[ones]!;
  return `${tens > 1 ? DIGITS[tens] : ''}十${ones > 0 ? DIGITS[ones] : ''}`;
}

/** A count where there is no room for more than `most`: 120 is 99+. */
export const upTo = (most: number, count: number): string => (count > most ? `${most}+` : `${count}`);

export const AngleToRadinas = (degrees: number): number => (degrees * Math.PI) / 180;

// ---- pictures ----------------------------------------------------------------------------------

const wanted = new WeakMap<Sprite, string>();

let hasTouched = false;
const firstTouch = () =>
  new Promise<void>(resolve => {
    events.once('touched', () => {
      hasTouched = true;
      resolve();
    });
  });
const isBeside = ({ x }: Point) => x < 0 || x > stage.width;
/** Of the line, before it brings pictures of pages beside this one. */
const REST_SECONDS = 0.2;

/**
 * Shows a picture of the bundle "local" once it has come, and asks again until then. A sprite that was given another one
 * meanwhile keeps that.
 */
export async function loadImg(path: string, sprite: Sprite): Promise<void> {
  wanted.set(sprite, path);
  const isWanted = () => wanted.get(sprite) === path && sprite.node.valid;
  const isAsked = () => !isWanted() || !isBeside(sprite.node.worldPosition);
  if (!hasTouched && !isAsked()) await firstTouch(); // until then nobody turns the page
  await whenLineRests(REST_SECONDS, isAsked);
  if (!isWanted()) return;
  try {
    const texture = await retry(() => loadPicture('local', path), isWanted);
    if (isWanted()) sprite.frame = { texture };
  } catch (error) {
    console.warn('## loadImg err： ', error);
  }
}

export function removeMask(node: Node): void {
  const mask = node.get(Mask);
  if (mask) node.remove(mask);
}

// ---- the window --------------------------------------------------------------------------------

export const isIpad = (): boolean => stage.width / stage.height <= 1.34;

export const isNative = (): boolean => true;

interface HostPage {
  wx?: { getSystemInfoSync?(): { platform?: string } };
}

/** WeChat on a computer. */
export function isWxComputer(): boolean {
  const platform = (globalThis as HostPage).wx?.getSystemInfoSync?.().platform;
  return platform === 'windows' || platform === 'mac';
}
