// A shop owner lives on steamed buns and patches, for customers to see. Under
// the magnifying glass he is rich, and everything that he sells is false.

import { line, path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { DOOR, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const DOORWAY = { stands: [290, -249], scale: 0.95 } as const;

const owner = person('man', {
  hair: 'messy',
  mood: 'sad',
  wears: 'nothing',
  slots: {
    before_5: { wear: 'rags' },
    after_5: { wear: 'suit', color: 'gold', hidden },
    lian: { look: 'necklace', hidden },
    kao: { look: 'rope', hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'sad' },
    at_5: { motion: 'handsOnHips', mood: 'smug', shows: ['lian'] },
    at_win: { motion: 'scared', mood: 'shocked' },
    at_win2: { motion: 'no', pose: 'tied', mood: 'cry', shows: ['kao'] },
    at_lose: { motion: 'still', mood: 'shy' },
  },
});
/** Eight red booklets, one for each of his houses. */
const deeds = drawing(
  () =>
    [0, 1, 2, 3, 4, 5, 6, 7]
      .map(i => {
        const [x, y] = [(i % 4) * 42, Math.floor(i / 4) * 62];
        return (
          rect(x, y, 38, 56, '#8f1c28', 4) +
          rect(x + 3, y, 35, 56, '#c92f3d', 4) +
          line(`${x + 10},${y + 14} ${x + 31},${y + 14}`, '#ffd76a', 4) +
          line(`${x + 12},${y + 36} ${x + 20},${y + 26} ${x + 29},${y + 36}`, '#ffd76a', 4) +
          line(`${x + 14},${y + 44} ${x + 28},${y + 44}`, '#ffd76a', 4)
        );
      })
      .join(''),
  () => ({ x: 0, y: 0, width: 164, height: 118 }),
);
/** He has kicked it in: so much of it is left in its frame. */
const brokenDoor = drawing(
  () =>
    rect(-112, -434, 224, 434, '#eecfb5', 6) +
    rect(-98, -420, 196, 420, '#463c6b') +
    path(
      'M-98 -420 H98 L70 -392 L44 -404 L12 -372 L-22 -398 L-40 -340 L-72 -300 L-50 -236 L-76 -180 L-98 -190 Z',
      '#d2854a',
    ) +
    path('M-98 0 V-96 L-74 -70 L-52 -110 L-30 -52 L4 -66 L30 -24 L62 -40 L98 -14 V0 Z', '#d2854a') +
    path('M-86 -376 H-56 L-66 -318 L-86 -292 Z', '#b9753f'),
  () => ({ x: -112, y: -434, width: 224, height: 434 }),
);
/** The rest. */
const splinters = collage(['plank', -30, 0, 90, 14], ['plank', 40, 8, 70, -38]);
const policeman = person('policeman', {
  slots: { award: { icon: 'draw:certificate', at: 'handRight', size: 120, flip: true, hidden } },
  acts: {
    at_come: { motion: 'walk', mood: 'angry' },
    at_win: { motion: 'point', mood: 'angry' },
    at_win2: { motion: 'pull', mood: 'angry' },
    at_lose: { motion: 'give', mood: 'love', shows: ['award'] },
  },
});

export default doorScene({
  id: 28687,
  name: '黑心老板现形',
  title: '照出老板的真面目再开门',
  set: { doubleTapSeconds: 0.3, swipeReach: 30 },
  loses: { at: 'end', back: 'mistake' },
  levelType: '真假',
  TimerNum: 120,
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [-10, 105], who: 'mainSk' },
    talk2: { at: [230, 105], who: ['before_open', 'guest'], tail: 'right', mood: 'angry' },
  },
  lines: {
    start: ['talk1', '小店十年没涨价，我天天吃馒头'],
    start2: ['talk2', '开门，有人举报你是奸商'],
    not_12: ['talk1', '对对，快开门，千万别再照了'],
    win: ['talk2', '装穷装得挺像，原来是个奸商'],
    win2: ['talk1', '冤枉呀，这身是借来的'],
    lose: ['talk2', '按规定算你穷，发张奖状'],
    key: ['talk1', '这钥匙没用，也别去试米缸'],
    nearly: ['talk2', '还有没照出来的，按规定算你穷'],
  },
  vain: {
    area_11: ['talk1', '米缸空的，所以才上锁嘛'],
    yaoshi: 'key',
    before_5: { mainSk: { yaoshi: 'key', brought: ['talk1', '我就一块补丁，店里你随便照'] } },
    after_5: { mainSk: { yaoshi: 'key', brought: ['talk1', '别照了，这身反光'] } },
  },
  tray: { what: 'magnifier', count: 11, size: 100 },
  room: {
    dian: picture(backdrop('shop', 'evening')),
    men: group({
      after_open: picture(brokenDoor, { ...DOORWAY, hidden }),
      before_open: picture('door', DOORWAY),
    }),
  },
  things: { yaoshi: { what: 'icon:key', at: [-190, -400], size: 90, behind: 4 } },
  scene: {
    mainSk: figure(owner, { at: [-80, -420], scale: 0.95 }),
    guest: figure(policeman, { at: [235, -420], scale: 0.95, hidden }),
    after_open: picture(splinters, { at: [250, -440], size: 130, hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动放大镜到自行车',
      says: '自行车是摆设，出门都开跑车',
      on: [105, -335],
      size: 150,
      was: 'icon:bicycle',
      now: ['icon:racing-car', 210],
      front: false,
    },
    {
      id: 2,
      tips: '拖动放大镜到秤',
      says: '秤底下粘着磁铁，一斤就八两',
      at: [-215, -42],
      size: 110,
      was: 'icon:balance-scale',
      gets: ['icon:magnet', 44, [0, -55]],
    },
    {
      id: 3,
      tips: '拖动放大镜到土鸡蛋',
      says: '鸡蛋滚过土，就是土鸡蛋',
      on: [10, -455],
      size: 90,
      was: 'icon:nest-with-eggs',
      now: 'icon:egg',
    },
    {
      id: 4,
      tips: '拖动放大镜到枕头',
      says: '枕头里有把钥匙，家里还有啥要上锁',
      at: [-190, -400],
      size: 110,
      area: [84, 120, { at: [-170, -400] }], // not the jar beside it
      was: 'pillow',
    },
    {
      id: 5,
      tips: '拖动放大镜到扇子',
      says: '吹掉了呀，我这身也挺接地气吧',
      at: [-290, 130],
      size: 130,
      was: 'icon:folding-hand-fan',
      now: 'fan',
    },
    {
      id: 6,
      tips: '拖动放大镜到馒头',
      says: '馒头里包着龙虾，皮我都不吃',
      at: [90, 300],
      size: 100,
      was: 'steamedBun',
      gets: ['icon:lobster', 70],
    },
    {
      id: 7,
      tips: '拖动放大镜到红横幅',
      says: '百年老店，上周二开的',
      at: [-60, 310],
      size: 110,
      was: drawProp('banner', { text: '百年老店' }),
      now: 'icon:party-popper',
    },
    {
      id: 8,
      tips: '拖动放大镜到矿泉水',
      says: '矿泉水就是水龙头，姓矿',
      at: [-180, 300],
      size: 110,
      was: 'waterBottle',
      now: 'faucet',
    },
    {
      id: 9,
      tips: '拖动放大镜到全家福',
      says: '全家福背面，八本房产证',
      at: [-290, 290],
      size: 110,
      was: 'photo',
      now: deeds,
    },
    {
      id: 10,
      tips: '拖动放大镜到破碗',
      says: '破碗掉了漆，底下是金的',
      at: [-180, 185],
      size: 80,
      was: 'bowl',
      now: drawProp('bowl', { color: 'gold' }),
    },
    {
      id: 11,
      tips: '拖动放大镜到枕头，|拖动钥匙到米缸',
      says: '米缸里没米，都是零花钱',
      on: [-300, -400],
      size: 150,
      was: 'wineJar',
      now: 'icon:money-bag',
      takes: 'yaoshi',
    },
    { id: 12, tips: '最后拖动放大镜到门', area: DOOR },
  ],
});
