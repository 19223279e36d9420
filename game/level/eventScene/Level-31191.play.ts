import type { Play } from '../../../player/player.ts';
import type scene from './Level-31191.scene.ts';

type Level = Play<typeof scene>;
const OWNERS = {
  witchAt: [1, 2, 3, 4],
  mermaidAt: [5, 6, 7, 8],
  ghostAt: [9, 10, 11, 16],
  childAt: [17],
  santaAt: [12, 13, 14, 25],
  deerAt: [26, 27, 31],
  dogAt: [19, 20],
  undeadAt: [24, 30],
  vampireAt: [29],
  snowmanAt: [21, 22, 23],
  pilotAt: [15],
} as const;

const give: Level = async player => {
  for (const [owner, luggage] of Object.entries(OWNERS))
    for (const id of luggage) {
      await player.drag(`item${id}`, owner as keyof typeof OWNERS);
      await player.wait(0.3);
    }
};

export const win: Level = async player => {
  for (const door of [1, 2, 3] as const) await player.tap(`clickBox_${door}`);
  await give(player);
};

/** The vampire's door is closed, and somebody puts his bed before it ten times. */
export const lose: Level = async player => {
  for (let i = 0; i < 10; i++) {
    await player.drag('item29', 'clickBox_1');
    await player.wait(1);
  }
  await player.revive();
  await win(player);
};
