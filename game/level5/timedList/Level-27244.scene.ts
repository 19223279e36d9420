// The sounds of a palace drama come out of a kitchen: hooves are coconuts, bones are cucumbers. Afterwards all of it is dinner.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, picture, type Thing, window } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { placing } from './placing.scene.ts';

const SCREEN = [690, 390] as const;
/** What runs on the screen, in front of a wall of some place. */
const film = (where: Art, down: number, parts: Items): Items => ({
  film: window(SCREEN, { wall: picture(where, { at: [0, down] }), ...parts }, { at: [0, 92] }) as Thing,
});
const stage = drawing(
  () => rect(0, 0, 730, 430, '#2a2440', 24) + rect(260, 426, 210, 16, '#4a3558', 8),
  () => ({ x: 0, y: 0, width: 730, height: 442 }),
);
const desk = drawing(
  () => rect(0, 0, 770, 20, '#c98a52', 6) + rect(0, 18, 770, 120, '#a8683a'),
  () => ({ x: 0, y: 0, width: 770, height: 138 }),
);

const noise = <const Id extends number>(
  id: Id,
  scene: number,
  name: string,
  icon: PropName,
  sound: string,
  x: number,
  says: string,
) => ({
  id,
  scene,
  name,
  icon,
  at: [x, -260] as const,
  size: 104,
  hint: sound,
  says: ['artist', says] as const,
  tip: `拖动${name}到${sound}`,
});

export default placing({
  id: 27244,
  name: '后宫配音间',
  title: '用厨房给戏配音',
  levelType: '动脑',
  view: { at: [0, 60], width: 740 },
  bubbles: {
    artist: { at: [-190, -196], voice: 'man' },
    director: { at: [215, -196], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['director', '画面有了，声音全靠厨房'],
    win: ['director', '收工，晚上吃啥'],
    win2: ['artist', '雷声炒刀剑，骨头凉拌'],
  },
  hints: { letters: 26, color: '#ffffff', rim: '#4a3558' },
  vain: { else: ['director', '这声一出，观众该笑了'] },
  behind: {
    room: picture(backdrop('room', 'night')),
    stage: picture(stage, { at: [0, 86] }),
    artistSk: figure(person('chef', { slots: { hat: { look: 'headphones' } } }), { at: [-275, -484], scale: 0.56 }),
    directorSk: figure(person('woman', { hair: 'ponytail', wears: 'hoodie' }), { at: [280, -484], scale: 0.54 }),
    desk: picture(desk, { at: [0, -392] }),
  },
  scenes: [
    film(backdrop('ancientStreet'), 120, {
      horse: figure(animal('horse', { acts: { animation: 'run' } }), { at: [30, -190], scale: 0.8 }),
      rider: figure(person('emperor', { acts: { animation: 'happy' } }), { at: [-170, -190], scale: 0.6 }),
    }),
    film(backdrop('palace', 'night'), 100, {
      consort: figure(person('consort', { mood: 'cry', acts: { animation: 'cry' } }), { at: [0, -260], scale: 0.8 }),
      rain: picture('rain', { at: [-180, 60], size: 260 }),
      rain2: picture('rain', { at: [190, 60], size: 260 }),
    }),
    film(backdrop('palace', 'evening'), 100, {
      one: figure(
        person('official', {
          acts: { animation: 'attack' },
          slots: { s: { icon: 'draw:sword', at: 'handRight', size: 150 } },
        }),
        { at: [-140, -240], scale: 0.74 },
      ),
      other: figure(person('thief', { acts: { animation: 'scared' } }), { at: [150, -240], scale: 0.74 }),
    }),
    film(backdrop('ancientStreet', 'night'), 120, {
      fire: picture('fire', { at: [-160, -40], size: 200 }),
      fire2: picture('fire', { at: [190, -50], size: 170 }),
      maid: figure(person('servant', { acts: { animation: 'scared' } }), { at: [10, -230], scale: 0.7 }),
    }),
    film(backdrop('weddingRoom'), 120, {
      emperor: figure(person('emperor', { mood: 'kiss', acts: { animation: 'kiss' } }), {
        at: [-95, -260],
        scale: 0.8,
      }),
      consort: figure(person('consort', { mood: 'shy' }), { at: [95, -260], scale: 0.8 }),
    }),
    film(backdrop('hauntedHouse', 'creepy'), 120, {
      ghost: figure(person('ghost', { acts: { animation: 'haunt' } }), { at: [0, -230], scale: 0.8 }),
    }),
  ],
  cards: [
    noise(1, 1, '椰子壳', 'icon:coconut', '马蹄声', 0, '哒哒哒，两半椰子一匹马'),
    noise(2, 2, '豆子', 'icon:beans', '雨声', -72, '哗啦啦，一斤黄豆的雨'),
    noise(3, 2, '锅盖', 'lid', '雷声', 72, '轰隆，我妈就这么叫我吃饭'),
    noise(4, 3, '黄瓜', 'icon:cucumber', '骨头响', -72, '咔嚓，人没事，黄瓜没了'),
    noise(5, 3, '锅铲', 'spatula', '刀剑声', 72, '铛铛铛，高手都会炒菜'),
    noise(6, 4, '塑料袋', 'plasticBag', '着火声', 0, '噼里啪啦，别真点着了'),
    noise(7, 5, '马桶塞', 'icon:plunger', '亲嘴声', 0, '啵，皇上千万别睁眼'),
    noise(8, 6, '空瓶子', 'wineBottle', '鬼叫声', 0, '呜呜，吹得我自己先怕了'),
  ],
});
