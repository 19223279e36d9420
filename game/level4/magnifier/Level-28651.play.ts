import type { Play } from '../../../player/player.ts';
import type scene from './Level-28651.scene.ts';
import { look } from './underGlass.play.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** Looks at somebody, and hears whether it is a consort. */
async function isReal(player: Player, step: number, side: 'left' | 'right'): Promise<boolean> {
  await look(player, `area${step}_${side}`);
  await player.wait(0.5);
  return player.reads(side === 'left' ? 'talk2' : 'talk3').includes('臣妾');
}

async function judge(player: Player, step: number, well = true): Promise<void> {
  const isLeft = await isReal(player, step, 'left');
  await isReal(player, step, 'right');
  await player.tap(isLeft === well ? 'choose1' : 'choose2');
}

const STEPS = [1, 2, 3, 4, 5, 6, 7];

async function takeBoth(player: Player): Promise<void> {
  for (const side of ['left', 'right'] as const) await isReal(player, 8, side);
  await player.drag('choose1', 'choose2');
  await player.tap('choose3');
}

export const win: Level = async player => {
  for (const step of STEPS) await judge(player, step);
  await takeBoth(player);
};

export const lose: Level = async player => {
  for (const step of STEPS) await judge(player, step, step !== 3);
  await takeBoth(player);
};

/** Of the last two only one is taken. */
export const loseHalf: Level = async player => {
  for (const step of STEPS) await judge(player, step);
  for (const side of ['left', 'right'] as const) await isReal(player, 8, side);
  await player.tap('choose1');
};

/** The emperor has only seen one of two. */
export const loseEarly: Level = async player => {
  await player.tap((await isReal(player, 1, 'left')) ? 'choose1' : 'choose2');
  for (const step of STEPS.slice(1)) await judge(player, step);
  await takeBoth(player);
};
