import type { Play } from '../../../player/player.ts';
import type scene from './Level-31191.scene.ts';

type Level = Play<typeof scene>;
const TO = ['witch', 'mermaid', 'vampire', 'santa', 'ghost', 'snowman', 'dog', 'pilot'] as const;

export const win: Level = async player => {
  for (const door of ['darkDoor', 'coldDoor', 'crewDoor'] as const) await player.tap(door);
  for (const [i, owner] of TO.entries()) await player.drag(`come${i + 1}` as 'come1', owner);
};

export const lose: Level = async player => {
  for (let i = 0; i < 10; i++) await player.tap('mermaid');
  await player.revive();
  await win(player);
};
