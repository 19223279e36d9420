// The page: the game from its start, or one level alone when the address names it, as in ?level=29908.

import { assets } from '../engine/assets.ts';
import { findComponentsWith, type NodeData, Prefab } from '../engine/prefab.ts';
import { stage } from '../engine/stage.ts';
import { run } from '../engine/view/run.ts';
import { findModule } from './modules.ts';
import { startGame } from './start.ts';

const font = new FontFace('GameFont', 'url(font/GameFont.woff2)');
document.fonts.add(font);
findComponentsWith(findModule);
await Promise.all([run(document.body), font.load().catch(() => {})]); // without the font the device's own will do

const level = Number(new URLSearchParams(location.search).get('level'));
if (level) {
  const scene = await assets.json<NodeData>(`bundle/level/prefab/level/vulko_qiv_level-${level}.json`);
  stage.show((await Prefab.load(scene, 'bundle/level/')).build());
} else startGame();
