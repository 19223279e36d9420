import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { Way } from '../../stagecraft/gestures.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type { Change } from '../../stagecraft/ZovivLevelBase.ts';

export type Touch = 'tap' | 'double' | 'hold' | 'up' | 'down' | 'left' | 'right';
export const TOUCHES: readonly string[] = ['tap', 'double', 'hold', 'up', 'down', 'left', 'right'];

/** The secret of somebody, and how it is found. */
export interface SecretRow extends Change {
  readonly step: number;
  readonly person: number;
  readonly act: string;
  /** His hands keep still until these are found, too: they lie where he would take them away. */
  readonly keepsStill?: readonly string[];
  /** There is nothing to see but what he does. */
  readonly isDone?: boolean;
  readonly by?: string;
  readonly orTap?: boolean;
  /** Where it goes when it is taken off. */
  readonly onto?: string;
  /** Secrets that have to be found before. */
  readonly after: readonly string[];
  /** The player should not look at it. */
  readonly isPrivate?: boolean;
  /** Needn't be found. */
  readonly isSpare?: boolean;
}

/** The number of a place where something can be found. */
export const idOf = (area: Node) => area.name.slice('area'.length);

export function touchOf<Name extends string>(by: string): Use<Name> {
  if (by === 'tap') return { tap: 30 };
  if (by === 'double') return { doubleTap: 'spot' };
  if (by === 'hold') return { hold: 0.6 };
  return TOUCHES.includes(by) ? { swipe: by as Way } : { when: () => false };
}

export function dress(figure: Node, { shows = [], hides = [] }: Change): void {
  const skeleton = figure.get(Skeleton)!;
  for (const slot of hides) skeleton.setSlot(slot, 0);
  for (const slot of shows) skeleton.setSlot(slot, 1);
}
